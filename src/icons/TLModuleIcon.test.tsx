import {render} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import {moduleGlyphs} from './moduleGlyphs';
import {TLModuleIcon} from './TLModuleIcon';

let mockColorScheme: 'light' | 'dark' | undefined;
jest.mock('@/ui/theme/useAppTheme', () => ({
  useAppTheme: () => ({colors: {QuaternarySystemFillColor: '#74748014'}, colorScheme: mockColorScheme}),
}));

function show(props: Parameters<typeof TLModuleIcon>[0]) {
  const {root} = render(<TLModuleIcon {...props} />);
  return {glyph: root.props.children.at(-1), ...StyleSheet.flatten(root.props.style)};
}

beforeEach(() => {
  mockColorScheme = 'light';
});

test.each([
  ['a module in the colours of its family', 'XSZB', 'bar_chart_up_arrow', '#22c55e', '#dcfce7'],
  [
    'the same picture for what creates documents, in green',
    'XZPDD',
    'warehouse_gear_magnifier',
    '#22c55e',
    '#dcfce7',
  ],
  ['a list for a group without an icon', 'SC', 'list_three_bullets', '#3b82f6', '#dbeafe'],
  ['a list for an unknown code', 'BB_KC', 'list_three_bullets', '#3b82f6', '#dbeafe'],
  ['a list for a code in small letters', 'xszb', 'list_three_bullets', '#3b82f6', '#dbeafe'],
  ['a list for what every object has', 'constructor', 'list_three_bullets', '#3b82f6', '#dbeafe'],
  ['a list without a code', undefined, 'list_three_bullets', '#3b82f6', '#dbeafe'],
] as const)('shows %s', (_, moduleCode, glyph, color, backgroundColor) => {
  expect(show({moduleCode})).toMatchObject({glyph: moduleGlyphs[glyph], color, backgroundColor});
});

test.each(['dark', undefined] as const)('stands on neutral ground in the scheme %s', (colorScheme) => {
  mockColorScheme = colorScheme;
  expect(show({moduleCode: 'XSZB'})).toMatchObject({color: '#22c55e', backgroundColor: '#74748014'});
});

test('sizes the glyph by the width alone and keeps it in the middle', () => {
  expect(show({height: 60})).toMatchObject({width: 30, height: 60, fontSize: 18, paddingTop: 21});
  expect(show({width: 36})).toMatchObject({width: 36, height: 36, fontSize: 21, paddingTop: 7.5});
});
