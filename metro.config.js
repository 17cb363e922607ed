const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A file is evaluated when it is first used, so start-up does not grow with the number of document kinds.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});

// What reads codes in browsers.
config.resolver.assetExts.push('wasm');

module.exports = config;
