const { keepSharedCodeLate } = require("./keepSharedCodeLate.cjs");

/** Sets the bundler so that a module runs when it is first used, not when the app starts. */
function loadLazily(config) {
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });
  config.transformerPath = require.resolve("./lazyImports.cjs");
  config.serializer.customSerializer = keepSharedCodeLate(config.serializer.customSerializer);
}

module.exports = { loadLazily };
