const withWindowMethods = require('./withWindowMethods');

/**
 * Lets the camera on Android save the photo that the application asks it for, such as that of an identity card.
 * Until Android 17, the system itself gives the camera this right. The libraries that open the camera don't.
 */
module.exports = (config) => withWindowMethods(config, START);

/** A page of the bank can offer the camera beside the files. The camera is then one of the initial intents. */
const START = `override fun startActivityForResult(intent: android.content.Intent, requestCode: Int, options: Bundle?) {
        val choices = intent.getParcelableArrayExtra(android.content.Intent.EXTRA_INITIAL_INTENTS).orEmpty()
        (choices.filterIsInstance<android.content.Intent>() + intent).forEach { letSavePhoto(it) }
        super.startActivityForResult(intent, requestCode, options)
    }

    private fun letSavePhoto(intent: android.content.Intent) {
        val photo: android.net.Uri = intent.getParcelableExtra(android.provider.MediaStore.EXTRA_OUTPUT) ?: return
        // The flags only count for addresses in here.
        intent.clipData = android.content.ClipData.newRawUri("", photo)
        intent.addFlags(android.content.Intent.FLAG_GRANT_READ_URI_PERMISSION)
        intent.addFlags(android.content.Intent.FLAG_GRANT_WRITE_URI_PERMISSION)
    }
`;
