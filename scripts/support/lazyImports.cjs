// Metro's transformer, set so that in a browser each import is loaded where it is first used.
//
// The bundler has two ways to write imports. One loads default imports at once, such as all that react-native stands
// for in a browser; the other loads at once what a file passes on with `export … from`. Each file gets the one that
// suits it.
const { unstable_transformerPath } = require("expo/metro-config");
const transformer = require(unstable_transformerPath);

const passesOn = (code) => /^export\b[^;]*?\bfrom\s*["']/m.test(code);

module.exports = {
  ...transformer,
  transform(config, root, file, code, options) {
    if (options.platform !== "web" || passesOn(code)) return transformer.transform(config, root, file, code, options);
    const customTransformOptions = { ...options.customTransformOptions, liveBindings: "false" };
    return transformer.transform(config, root, file, code, { ...options, customTransformOptions });
  },
};
