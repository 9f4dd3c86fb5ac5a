const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Runs a module when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// A browser compiles a function in brackets ahead, in the background, and not only when the start calls for it.
config.transformer.minifierConfig.output = {
  ...config.transformer.minifierConfig.output,
  wrap_func_args: true,
};

module.exports = config;
