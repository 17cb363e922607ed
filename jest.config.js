module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js', './tests/setup.ts'],
  // Imports are evaluated at their first use, but the testing library must find its hooks before a test begins.
  setupFilesAfterEnv: ['./tests/patience.ts'],
  // Jest waits half a second for a worker to end. One that has grown by gigabytes takes longer, and passes for stuck.
  workerIdleMemoryLimit: '700MB',
  testTimeout: 60_000, // on a fresh machine the first test of a file also waits for its compilation
  testPathIgnorePatterns: ['/node_modules/', '/android/', '/ios/', '/.cache/', '/tests/browser/'],
};
