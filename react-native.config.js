// Gradle reads this file on its own, without the settings that the other build steps take from .env.
require('@expo/env').loadProjectEnv(__dirname, { silent: true });

const vendors = ['app', 'crashlytics', 'perf'].map((name) => `@react-native-firebase/${name}`);

// Their native halves stop the build, or the app, when there is no Google services file to read.
module.exports = {
  dependencies: process.env.GOOGLE_SERVICES_FILE
    ? {}
    : Object.fromEntries(vendors.map((name) => [name, { platforms: { android: null, ios: null } }])),
};
