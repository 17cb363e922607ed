import {useNavigation} from '@react-navigation/native';
import {act, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import type {OperationType} from '@/documents/DocumentRecord';
import {CoveringScreen, press, renderScreen} from '../../../tests/renderScreen';
import {announceDocument} from './announceDocument';
import {NotificationDocumentCreation, NotificationDocumentOperationFinish} from './notifications';
import {NotificationService} from './NotificationService';
import {isDocumentChange, useChangesInFront} from './useChangesInFront';

const update = jest.fn();
const documents = [{id: 7, documentKey: '7_list'}];

function Figures() {
  const navigation = useNavigation<{navigate: (name: string) => void}>();
  useChangesInFront(isDocumentChange, update);
  return (
    <Text role="button" onPress={() => navigation.navigate('Work')}>
      Work
    </Text>
  );
}

const finish = (type: OperationType, done = documents, failed: typeof documents = []) =>
  act(async () => NotificationService.send(new NotificationDocumentOperationFinish(type, done, failed)));
/** Returns what ends it. */
async function create() {
  let [save, lose] = [() => {}, () => {}];
  const end = new Promise<void>((resolve, reject) => {
    [save, lose] = [resolve, reject];
  });
  await act(async () => NotificationService.send(new NotificationDocumentCreation(end)));
  return {save: () => act(async () => save()), lose: () => act(async () => lose())};
}

beforeEach(() => {
  update.mockClear();
  renderScreen(<Figures />, [{name: 'Work', getComponent: () => CoveringScreen}]);
});

test('several changes on other screens are told once, when the user is back', async () => {
  await press('button', 'Work');
  await finish('update');
  await finish('delete');
  await finish('update', [], documents);
  await (await create()).save();
  expect(update).not.toHaveBeenCalled();
  await press('button', 'Back');
  expect(update).toHaveBeenCalledTimes(1);
  await press('button', 'Work');
  await press('button', 'Back');
  expect(update).toHaveBeenCalledTimes(1);
});

test('in front a change is told at once, and a creation when it has ended, however it did', async () => {
  await act(async () => documents.forEach((document) => announceDocument('update', document)));
  expect(update).toHaveBeenCalledTimes(1);
  const [first, second, late] = [await create(), await create(), await create()];
  expect(update).toHaveBeenCalledTimes(1);
  await first.save();
  await second.lose();
  expect(update).toHaveBeenCalledTimes(3);
  screen.unmount();
  await late.save();
  expect(update).toHaveBeenCalledTimes(3);
});

test('what has changed nothing is not told', async () => {
  await finish('none');
  await finish('update', []);
  expect(update).not.toHaveBeenCalled();
});
