import {render, screen} from '@testing-library/react-native';
import type {Context} from 'react';
import {Platform, StyleSheet, Text, type TextProps} from 'react-native';
import {setCustomText} from './setCustomText';

beforeAll(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  setCustomText();
});

test('on Android a text without a font takes the plain one', () => {
  render(
    <>
      <Text>plain</Text>
      <Text style={{fontFamily: 'AppIcons'}}>icon</Text>
    </>,
  );
  expect(screen.getByText('plain')).toHaveStyle({fontFamily: 'sans-serif'});
  expect(screen.getByText('icon')).toHaveStyle({fontFamily: 'AppIcons'});
});

const {unstable_TextAncestorContext: InText} = jest.requireActual<{
  unstable_TextAncestorContext: Context<boolean>;
}>('react-native');

test.each<[string, TextProps, boolean, number | undefined]>([
  ['a text has lines for letters of any language', {}, false, 14],
  ['a part of a text does not change its lines', {}, true, undefined],
  ['a text that shrinks to fit is free to get lower', {adjustsFontSizeToFit: true}, false, undefined],
  ['a line height of its own counts', {style: {fontSize: 10, lineHeight: 12}}, false, 12],
])('%s', (_, text, isPart, lineHeight) => {
  render(
    <InText value={isPart}>
      <Text style={{fontSize: 10}} {...text}>
        it
      </Text>
    </InText>,
  );
  expect(StyleSheet.flatten(screen.getByText('it').props.style).lineHeight).toBe(lineHeight);
});
