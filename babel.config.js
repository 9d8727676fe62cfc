module.exports = (api) => {
  const test = api.env("test");
  return {
    presets: ["babel-preset-expo"],
    // jest has no import(): there it becomes a promise of require()
    plugins: test ? ["@babel/plugin-transform-dynamic-import"] : [],
  };
};
