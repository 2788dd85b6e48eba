const { withMainApplication } = require('expo/config-plugins');
const insertLine = require('./insertLine');
const withWindowMethods = require('./withWindowMethods');

/**
 * Keeps the application running on Android when a customer touches a page with two fingers and lifts one. React
 * Native can then ask Android for the finger that is gone, which ends the application. React Native 0.87 no
 * longer needs this.
 */
module.exports = (config) => withMainApplication(withWindowMethods(config, DISPATCH), inMessages);

const DISPATCH = `override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
        MainApplication.withoutLostFinger { super.dispatchTouchEvent(event) }
`;

/**
 * Messages and panels have windows of their own, which pass no touch on to the main one. One of them is the keypad
 * on which customers sign an order, often with two thumbs.
 */
const inMessages = (file) => insertLine(insertLine(file, HOST, FOLLOW_WINDOWS), CLASS, METHODS);

const HOST = /(?<=ExpoReactHostFactory\.getDefaultReactHost\($[^]*?^ {4}\))$/m;
const CLASS = /(?<=^class MainApplication : Application\(\), ReactApplication \{)$/m;

const FOLLOW_WINDOWS = `.also { host ->
      host.addReactInstanceEventListener(object : com.facebook.react.ReactInstanceEventListener {
        override fun onReactContextInitialized(context: com.facebook.react.bridge.ReactContext) =
          context.addExtraWindowEventListener(messages)
      })
    }`;

/** Newer versions of Android word the error in the second way. */
const METHODS = `companion object {
        fun withoutLostFinger(dispatch: () -> Boolean): Boolean =
            try {
                dispatch()
            } catch (error: IllegalArgumentException) {
                val wordings = listOf("pointerIndex out of range", "invalid pointerIndex -1 for MotionEvent")
                if (wordings.none { error.message.orEmpty().startsWith(it) }) throw error
                true
            }
    }

    private val messages = object : com.facebook.react.interfaces.ExtraWindowEventListener {
        override fun onExtraWindowCreate(window: android.view.Window) {
            val former = window.callback ?: return
            window.callback = object : android.view.Window.Callback by former {
                override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
                    withoutLostFinger { former.dispatchTouchEvent(event) }
            }
        }

        override fun onExtraWindowDestroy(window: android.view.Window) {}
    }
`;
