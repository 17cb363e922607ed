import {configure} from '@testing-library/react-native';

/** A busy machine takes its time until the sample server has answered. Tests that wait for nothing are no slower. */
configure({asyncUtilTimeout: 10_000});
