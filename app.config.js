const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins');

/** Completes app.json with what a command chooses or the version tells. */
module.exports = ({config}) => ({
  ...config,
  ios: {...config.ios, buildNumber: config.version},
  android: {...config.android, versionCode: toVersionCode(config.version)},
  plugins: [...config.plugins, withLastingActivity],
  // "." lets the browser build work at any address. Phones need none.
  experiments: {baseUrl: process.env.WEB_BASE_URL},
  // There is no Expo Router: src/app is a room like the others.
  extra: {router: {root: 'none'}},
});

/** 1.4.1 is 10401, and 2.0 is 20000. The store takes no number twice, and none that is lower than the last. */
function toVersionCode(version) {
  const [major, minor = 0, patch = 0] = version.split('.').map(Number);
  return 10000 * major + 100 * minor + patch;
}

/** Android would start the app anew, and lose what was typed, when one of these changes. */
function withLastingActivity(config) {
  return withAndroidManifest(config, (project) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    activity.$['android:configChanges'] += '|fontScale|density|navigation';
    return project;
  });
}
