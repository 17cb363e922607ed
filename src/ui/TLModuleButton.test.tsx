import {render, screen, userEvent, within} from '@testing-library/react-native';
import {TLModuleButton} from './TLModuleButton';

test.each([
  [0, ''],
  [1000, '1000'],
  [1001, '999+'],
])('%d documents wait: "%s"', (badgeValue, expected) => {
  render(<TLModuleButton width={90} height={72} badgeValue={badgeValue} />);
  expect(screen.getByRole('button')).toHaveTextContent(expected);
});

test('a busy module shows no count and takes no press', async () => {
  const onPress = jest.fn();
  const button = (isLoading: boolean) => (
    <TLModuleButton
      iconKey="DSH"
      title="Orders"
      width={90}
      height={72}
      badgeValue={8}
      isLoading={isLoading}
      onPress={onPress}
    />
  );
  const {rerender} = render(button(true));
  await userEvent.press(screen.getByRole('button', {name: 'Orders', busy: true}));
  expect(screen.queryByText('8')).toBeNull();
  expect(onPress).not.toHaveBeenCalled();
  rerender(button(false));
  await userEvent.press(screen.getByRole('button', {name: /Orders/, busy: false}));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a large system font leaves the icon as large as it was', () => {
  render(<TLModuleButton iconKey="DSH" title="Orders" width={90} height={72} />); // the tests' font is doubled
  const [icon] = within(screen.getByRole('button')).getAllByText(/./, {includeHiddenElements: true});
  expect(icon).toHaveStyle({fontSize: 20});
  expect(icon).toHaveProp('allowFontScaling', false);
});
