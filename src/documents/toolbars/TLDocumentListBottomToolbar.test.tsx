/*
 * Checks that the toolbar's operation buttons are dead while nothing is selected and work once the
 * count is 1.
 */
import {render, screen, userEvent} from '@testing-library/react-native';
import {DocumentOperation} from '../operations/DocumentOperation';
import {TLDocumentListBottomToolbar} from './TLDocumentListBottomToolbar';

/**
 * Valid for whatever it is asked about, so that the count alone decides whether its button works.
 */
class Examine extends DocumentOperation {
  name = 'Examine';
  type = 'update' as const;
  isValid() {
    return true;
  }
  getDocumentOperationView() {
    return () => null;
  }
}

test('an operation can start as soon as something is selected', async () => {
  const operation = new Examine();
  const run = jest.fn();
  const toolbar = (selectedCount: number) => (
    <TLDocumentListBottomToolbar
      selectedCount={selectedCount}
      operations={[operation]}
      documentName="Order"
      onPressCheckAll={jest.fn()}
      onPressCancelCheckAll={jest.fn()}
      onPressOperation={run}
    />
  );
  const {rerender} = render(toolbar(0));
  await userEvent.press(screen.getByRole('button', {name: 'Examine'}));
  expect(run).not.toHaveBeenCalled();

  // The same mock and operation go on, so the call expected below can only come from the second
  // press.
  rerender(toolbar(1));
  expect(screen.getByText('Selected 1 Order')).toBeVisible();
  await userEvent.press(screen.getByRole('button', {name: 'Examine'}));
  expect(run).toHaveBeenCalledWith(operation);
});
