const { resolver } = require("jest-expo/android/jest-preset.js");
const resolve = require(resolver);

// Tests run our own browser files in place of the phones' ones, which need native modules.
const ours = [".web.ts", ".web.tsx", ".ts", ".tsx", ".js", ".json"];

module.exports = (request, options) =>
  request.startsWith(".") && !options.basedir.includes("node_modules")
    ? resolve(request, { ...options, extensions: ours })
    : resolve(request, options);
