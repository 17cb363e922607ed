import {configure} from '@testing-library/react-native';

/** A busy machine takes its time until the sample server has answered. Tests that wait for nothing are no slower. */
configure({asyncUtilTimeout: 10_000});

/** What still waits after the last test of a file, such as a toast for its end, doesn't hold up the end of the run. */
const start = globalThis.setTimeout as unknown as (...args: unknown[]) => NodeJS.Timeout;
Object.assign(globalThis, {setTimeout: (...args: unknown[]) => start(...args).unref()});
