const withWindowMethods = require('./withWindowMethods');

/**
 * Keeps the application running on Android when a customer touches a page with two fingers and lifts one. React
 * Native can then ask Android for the finger that is gone, which ends the application. React Native 0.87 no
 * longer needs this.
 */
module.exports = (config) => withWindowMethods(config, DISPATCH);

/** Newer versions of Android word the error in the second way. */
const DISPATCH = `override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
        try {
            super.dispatchTouchEvent(event)
        } catch (error: IllegalArgumentException) {
            val wordings = listOf("pointerIndex out of range", "invalid pointerIndex -1 for MotionEvent")
            if (wordings.none { error.message.orEmpty().startsWith(it) }) throw error
            true
        }
`;
