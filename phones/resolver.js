/** Finds the file that a library has for phones. */
module.exports = (path, options) =>
  options.defaultResolver(path, {
    ...options,
    packageFilter: (library) => {
      const main = library['react-native'];
      return typeof main === 'string' ? { ...library, main } : library;
    },
  });
