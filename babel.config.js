module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Jest's module loader can't load anything later on its own.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
