// Lines of our own in files that Expo generates. One that finds its place no more ends the build.
const { CodeGenerator, withAppBuildGradle, withAppDelegate, withMainActivity } = require('expo/config-plugins');

// The picture for the list of recent apps is taken before the script can draw the lock's cover.
const hideFromRecents = `
  override fun onPause() {
    if (Build.VERSION.SDK_INT < 33) window.addFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
    super.onPause()
  }

  override fun onResume() {
    super.onResume()
    if (Build.VERSION.SDK_INT < 33) window.clearFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
    else setRecentsScreenshotEnabled(false)
  }
`;

// When Android makes the window anew, Expo would tell of the old one's end only after the new one has begun. Nobody heeds it
// then, and the photo library and the calendar stay shut until the app is closed.
const endInTime = `
  override fun onDestroy() {
    super.onDestroy()
    (application as com.facebook.react.ReactApplication).reactHost?.onHostDestroy(this)
  }
`;

// Answers hold health data, and an iPhone would keep them on disk. The cookies are as Expo has them.
const keepNoAnswers = `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.httpCookieAcceptPolicy = .always
      configuration.urlCache = nil
      return configuration
    }`;

// Without a keystore of its own a release carries the debug key, which runs on any phone and in no store.
const signRelease = `    if (System.getenv('HALBO_ANDROID_KEYSTORE')) {
        signingConfigs {
            release {
                storeFile file(System.getenv('HALBO_ANDROID_KEYSTORE'))
                storePassword System.getenv('HALBO_ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('HALBO_ANDROID_KEY_ALIAS')
                keyPassword System.getenv('HALBO_ANDROID_KEY_PASSWORD')
            }
        }
        buildTypes.release.signingConfig = signingConfigs.release
    }`;

const insert = (withFile, tag, newSrc, anchor, offset) => (config) =>
  withFile(config, (project) => {
    const file = project.modResults;
    const place = { tag, newSrc, anchor, offset, comment: '//' };
    file.contents = CodeGenerator.mergeContents({ src: file.contents, ...place }).contents;
    return project;
  });

module.exports = (config) =>
  [
    insert(withMainActivity, 'halbo-recents', hideFromRecents, /^class MainActivity/, 1),
    insert(withMainActivity, 'halbo-end', endInTime, /^class MainActivity/, 1),
    insert(withAppDelegate, 'halbo-answers', keepNoAnswers, /return super.application\(application, didFinish/, 0),
    insert(withAppBuildGradle, 'halbo-signing', signRelease, /^ {4}packagingOptions/, 0),
  ].reduce((changed, change) => change(changed), config);
