import {renderHook} from '@testing-library/react-native';
import {announceDocument} from './announceDocument';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
  type Notification,
} from './notifications';
import {useNotificationHandler} from './useNotificationHandler';

test('a changed document is announced once, to the latest handler of each screen that lives', () => {
  const heard: [render: number, notification: Notification][] = [];
  const {rerender, unmount} = renderHook(
    ({render}: {render: number}) =>
      useNotificationHandler((notification) => heard.push([render, notification])),
    {initialProps: {render: 1}},
  );
  rerender({render: 2});

  const document = {id: 7, documentKey: '7_list'};
  announceDocument('delete', document);
  expect(heard).toEqual([
    [2, new NotificationDocumentOperationSuccess('delete', document)],
    [2, new NotificationDocumentOperationFinish('delete', [document], [])],
  ]);

  unmount();
  announceDocument('update', document);
  expect(heard).toHaveLength(2);
});
