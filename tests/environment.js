module.exports = require('@react-native/jest-preset/jest/react-native-env');

/** Freeing its memory takes a worker longer than Jest waits, which then calls it stuck. The system is quicker. */
process.once('beforeExit', () => process.exit());
