const { withGradleProperties } = require('expo/config-plugins');

const NAME = 'AsyncStorage_db_size_in_MB';

/** Android gives the app's own storage 6 MB, which a few saved workouts fill. */
module.exports = (config) =>
  withGradleProperties(config, (file) => {
    const others = file.modResults.filter(({ key }) => key !== NAME);
    file.modResults = [...others, { type: 'property', key: NAME, value: '64' }];
    return file;
  });
