// The library's own plugin also readies iPhones, which would then ask to search the local network.
const {
  withAndroidGoogleCast,
} = require('react-native-google-cast/lib/commonjs/plugin/withAndroidGoogleCast');

/** Lets Android phones play videos on Google Cast devices. */
module.exports = (config) =>
  withAndroidGoogleCast(config, {
    expandedController: true,
    androidPlayServicesCastFrameworkVersion: '22.3.0',
  });
