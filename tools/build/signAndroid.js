const { withAppBuildGradle } = require('expo/config-plugins');

/** The template signs what goes to the store with the key that everybody has. */
const RELEASE_WITH_DEBUG_KEY = /(\n\s+release \{[^}]*?)(signingConfig signingConfigs)\.debug/;

/**
 * Read while the app is built, so that no file holds a password. Without a keystore the app stays unsigned. Its path may
 * begin at the project's folder, where the settings are given.
 */
const COMPANYS_KEY = `signingConfigs {
        release {
            def keystore = System.getenv('YELTO_ANDROID_KEYSTORE')
            if (keystore) {
                storeFile rootDir.toPath().resolveSibling(keystore).toFile()
                storePassword System.getenv('YELTO_ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('YELTO_ANDROID_KEY')
                keyPassword System.getenv('YELTO_ANDROID_KEY_PASSWORD') ?: storePassword
            }
        }`;

/** Lets the settings of a build say with which key the app for Android is signed. */
module.exports = (config) =>
  withAppBuildGradle(config, (project) => {
    const { contents } = project.modResults;
    if (!RELEASE_WITH_DEBUG_KEY.test(contents)) {
      throw new Error('The project for Android is signed in another way than before.');
    }
    project.modResults.contents = contents
      .replace(RELEASE_WITH_DEBUG_KEY, "$1if (System.getenv('YELTO_ANDROID_KEYSTORE')) $2.release")
      .replace('signingConfigs {', COMPANYS_KEY);
    return project;
  });
