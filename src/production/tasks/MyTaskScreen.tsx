import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {NotificationHasNewTask} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import {textsBelow} from '@/i18n/textsBelow';
import {MultipleDocumentListScreenView} from '@/documents/lists/MultipleDocumentListScreenView';
import {NativeAudioPlayer} from '../NativeAudioPlayer';
import type {ProductionRoutes} from '../routes';
import {WoDeRenWuListYWG} from './finishedTaskLists';
import {MyTaskScreenBottomBar} from './MyTaskScreenBottomBar';
import {toTaskTabs} from './taskTabs';
import {WoDeRenWuList} from './WoDeRenWuList';

const text = textsBelow('screens:my_task.tabs');

/** Where makers work: what they have to do, always fresh, and what they have done. New tasks are heard. */
export function MyTaskScreen({route: {params}}: ScreenProps<ProductionRoutes, 'MyTask'>) {
  const [tabs] = useState(() =>
    toTaskTabs(
      [
        {title: text('unfinished'), documentList: new WoDeRenWuList('WDRW')},
        {title: text('finished'), documentList: new WoDeRenWuListYWG('WDRW_YWG')},
      ],
      params,
    ),
  );
  useNotificationHandler((notification) => {
    if (notification instanceof NotificationHasNewTask) NativeAudioPlayer.playAudio('task_new');
  });
  return (
    <MultipleDocumentListScreenView
      initialData={tabs}
      initialIndex={params.initialIndex}
      renderBottomBar={({selectedIndex, documentListSelectable, refreshCurrentDocumentList}) => (
        <MyTaskScreenBottomBar
          isShown={selectedIndex === 0 && !documentListSelectable}
          onRefresh={refreshCurrentDocumentList}
        />
      )}
    />
  );
}
