import {StyleSheet} from 'react-native';

/** A box that takes no press itself, while what is in it may. Browsers know this value in created styles only. */
export const {letThrough} = StyleSheet.create({letThrough: {pointerEvents: 'box-none'}});
