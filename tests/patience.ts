import {configure} from '@testing-library/react-native';
import {OneWrite} from '@/core/net/OneWrite';

/** A busy machine takes its time until the sample server has answered. Tests that wait for nothing are no slower. */
configure({asyncUtilTimeout: 10_000});

/** After a lost answer, the sample server is done sooner than a company's. */
OneWrite.pauses = [50, 150];

/**
 * The server answers in its own time, and the tests wait for what is shown. React would warn of each change of the screen
 * that no test has wrapped in `act`.
 */
beforeAll(() => void Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false}));

/** What still waits after the last test of a file, such as a toast for its end, doesn't hold up the end of the run. */
const start = globalThis.setTimeout as unknown as (...args: unknown[]) => NodeJS.Timeout;
Object.assign(globalThis, {setTimeout: (...args: unknown[]) => start(...args).unref()});
