// Metro's transformer, marking the modules that settings are written into.
const transformer = require("./lazyImports.cjs");

module.exports = {
  ...transformer,
  async transform(config, root, file, code, options) {
    const result = await transformer.transform(config, root, file, code, options);
    return code.includes("EXPO_PUBLIC_") ? { ...result, holdsSettings: true } : result;
  },
};
