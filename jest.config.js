module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js', './tests/setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/android/', '/ios/', '/.cache/', '/tests/browser/'],
};
