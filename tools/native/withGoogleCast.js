// The library's own plugin also readies iPhones, which would then ask to search the local network.
const {
  withAndroidGoogleCast,
} = require('react-native-google-cast/lib/commonjs/plugin/withAndroidGoogleCast');

/** Lets Android phones play videos on Google Cast devices. */
module.exports = (config) =>
  withAndroidGoogleCast(config, {
    expandedController: true,
    // Later ones may be made with a newer Kotlin than React Native's, which cannot read them.
    androidPlayServicesCastFrameworkVersion: '22.1.0',
  });
