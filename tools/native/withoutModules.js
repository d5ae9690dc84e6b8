const { withPodfile, withSettingsGradle } = require('expo/config-plugins');

/** Keeps these Expo modules out of the native projects. `react-native.config.js` does it for all others. */
module.exports = (config, names) => {
  // The same in Ruby and in Groovy.
  const list = `[${names.map((name) => `'${name}'`).join(', ')}]`;
  const android = replace(
    /^(expoAutolinking\.exclude = .*\n)?(?=expoAutolinking\.useExpoModules)/m,
    `expoAutolinking.exclude = ${list}\n`,
  );
  const ios = replace(/(?<=use_expo_modules!)(\(.*\))?/, `(exclude: ${list})`);
  return withPodfile(withSettingsGradle(config, android), ios);
};

const replace = (place, text) => (file) => {
  const { contents } = file.modResults;
  if (!place.test(contents)) throw new Error('The native project asks for no Expo modules');
  file.modResults.contents = contents.replace(place, text);
  return file;
};
