import {TypedText} from './TypedText';

function setUp() {
  const submit = jest.fn();
  const hideKeyboard = jest.fn();
  return {submit, hideKeyboard, typedText: new TypedText(hideKeyboard)};
}

test('runs at once while nobody types', () => {
  const {submit, typedText} = setUp();
  typedText.focus('phone');
  typedText.blur('phone');
  typedText.afterHandOver(submit);
  expect(submit).toHaveBeenCalledTimes(1);
});

test('a double press while the keyboard hides runs once, after the text has arrived', () => {
  const {submit, hideKeyboard, typedText} = setUp();
  typedText.focus('phone');
  typedText.afterHandOver(submit);
  typedText.afterHandOver(submit);
  typedText.handedOver(); // another row has changed meanwhile
  expect(hideKeyboard).toHaveBeenCalled();
  expect(submit).not.toHaveBeenCalled();

  typedText.blur('phone');
  typedText.handedOver();
  typedText.handedOver();
  expect(submit).toHaveBeenCalledTimes(1);
});

test('a row that is left after the next one has got the keyboard does not free it', () => {
  const {submit, typedText} = setUp();
  typedText.focus('phone');
  typedText.focus('address');
  typedText.blur('phone');
  typedText.afterHandOver(submit);
  expect(submit).not.toHaveBeenCalled();
});

test('goes on with the text of a row that never tells that it was left', () => {
  jest.useFakeTimers();
  const {submit, typedText} = setUp();
  const handOver = jest.fn();
  typedText.focus('phone', handOver);
  typedText.afterHandOver(submit);
  jest.advanceTimersByTime(1000);
  expect(handOver).toHaveBeenCalledTimes(1);
  expect(submit).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a row that asks what the others hold is told what is still being typed', () => {
  const {hideKeyboard, typedText} = setUp();
  const handOver = jest.fn(() => typedText.blur('price'));
  typedText.focus('price', handOver);
  typedText.takeOver();
  typedText.takeOver(); // by now nobody types
  expect(handOver).toHaveBeenCalledTimes(1);
  expect(hideKeyboard).toHaveBeenCalledTimes(1);
});
