import {Platform} from 'react-native';
import {typedMoney} from '@/forms/fields/commonFields';

/** A sum of money that has to be typed: `amount(text('this_cost'), 'thisCost')`. It may be less than 0. */
export const amount: typeof typedMoney = (title, fieldName, options) =>
  typedMoney(title, fieldName, {required: true, submitValueType: 'number', ...options});

/** An iPhone's number pad has no minus sign: who changes a sum below 0, as of goods sent back, needs another keyboard. */
export const keyboardFor = (sum: number | undefined) =>
  Platform.OS === 'ios' && sum !== undefined && sum < 0 ? 'numbers-and-punctuation' : 'numeric';
