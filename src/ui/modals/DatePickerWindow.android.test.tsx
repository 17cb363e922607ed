import {act, render} from '@testing-library/react-native';
import {TLDatePickerModal} from './TLDatePickerModal';

type Dialog = {
  mode: 'date' | 'time';
  value: Date;
  onValueChange: (event: object, date: Date) => void;
  onDismiss: () => void;
};

/** The phone, which has one dialog open at most. */
const mockPhone = {
  dialog: undefined as Dialog | undefined,
  open: (dialog: Dialog) => {
    mockPhone.dialog = dialog;
  },
  // A date confirms the dialog, none dismisses it. The dialog is forgotten before its callback
  // runs, because that callback may open the time dialog at once, which a later reset would wipe
  // out.
  answer: (date?: string) => {
    const {dialog} = mockPhone;
    mockPhone.dialog = undefined;
    act(() => (date ? dialog?.onValueChange({}, new Date(date)) : dialog?.onDismiss()));
  },
  dismiss: async (mode: Dialog['mode']) => {
    const {dialog} = mockPhone;
    // Like a phone that finds no dialog of this mode, it does nothing then.
    if (dialog?.mode !== mode) return;
    mockPhone.dialog = undefined;
    await Promise.resolve(); // it reports later, when the next one may be open
    dialog.onDismiss();
  },
};
jest.mock('@react-native-community/datetimepicker', () => ({DateTimePickerAndroid: mockPhone}));
// Puts the Android window under the modal, whichever platform the tests run as.
jest.mock('./DatePickerWindow', () => jest.requireActual('./DatePickerWindow.android'));

const onSubmitDate = jest.fn();
const onRequestClose = jest.fn();
const picker = (visible: boolean, mode: 'date' | 'datetime') => (
  <TLDatePickerModal
    visible={visible}
    mode={mode}
    maximumDate={new Date('2026-03-09T18:00')}
    onSubmitDate={onSubmitDate}
    onRequestClose={onRequestClose}
  />
);
beforeEach(() => jest.clearAllMocks());

// The day comes from the first answer and the time from the second: 8 March with 17:30 of 1 March
// gives 8 March 17:30. In the last row the window passes on 19:00, so the cut to `maximumDate` at
// 18:00 happens in the modal around it.
test.each([
  ['a day', 'date', ['2026-03-08T10:00'], '2026-03-08T10:00'],
  ['no day', 'date', [undefined], undefined],
  ['a day and a time', 'datetime', ['2026-03-08T10:00', '2026-03-01T17:30'], '2026-03-08T17:30'],
  ['a day and no time', 'datetime', ['2026-03-08T10:00', undefined], undefined],
  ['no day, so no time', 'datetime', [undefined], undefined],
  ['a time after the latest one', 'datetime', ['2026-03-09T10:00', '2026-03-09T19:00'], '2026-03-09T18:00'],
] as const)('the user chooses %s', (_, mode, answers, expected) => {
  render(picker(true, mode));
  answers.forEach((date) => mockPhone.answer(date));
  expect(mockPhone.dialog).toBeUndefined();
  expect(onSubmitDate.mock.calls).toEqual(expected ? [[new Date(expected)]] : []);
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

test('a dialog goes with its owner and does not close the next one', async () => {
  const {rerender} = render(picker(true, 'datetime'));
  mockPhone.answer('2026-03-08T10:00');
  expect(mockPhone.dialog?.mode).toBe('time');
  rerender(picker(false, 'datetime'));
  expect(mockPhone.dialog).toBeUndefined();
  rerender(picker(true, 'datetime'));
  // Gives the late `onDismiss` of the hidden time dialog its turn. It must neither close the new
  // date dialog nor ask the owner to close.
  await act(async () => {});
  expect(mockPhone.dialog?.mode).toBe('date');
  expect(onRequestClose).not.toHaveBeenCalled();
});
