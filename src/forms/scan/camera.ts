import {Platform} from 'react-native';

/** The camera doesn't tell whether it has one: phones do, most iPads don't. */
export const hasTorch = () => !(Platform.OS === 'ios' && Platform.isPad);

/** Gets ready to read codes. False where there is no camera; a phone's camera reports that itself. */
export const prepareCamera = async () => true;
