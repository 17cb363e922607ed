module.exports = {
  preset: 'jest-expo',
  testEnvironment: './tests/environment.js',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js', './tests/setup.ts'],
  // Imports are evaluated at their first use, but the testing library must find its hooks before a test begins.
  setupFilesAfterEnv: ['./tests/patience.ts'],
  // Each worker grows with every file that it tests.
  workerIdleMemoryLimit: '700MB',
  testTimeout: 60_000, // on a fresh machine the first test of a file also waits for its compilation
  testPathIgnorePatterns: ['/node_modules/', '/android/', '/ios/', '/.cache/', '/tests/browser/'],
};
