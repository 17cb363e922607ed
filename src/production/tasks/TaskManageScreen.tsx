import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {textsBelow} from '@/i18n/textsBelow';
import {MultipleDocumentListScreenView} from '@/documents/lists/MultipleDocumentListScreenView';
import type {ProductionRoutes} from '../routes';
import {RenWuListYWG} from './finishedTaskLists';
import {RenWuList} from './RenWuList';
import {RenWuListZZ} from './RenWuListZZ';
import {toTaskTabs} from './taskTabs';

const text = textsBelow('screens:task_manage.tabs');

/** The tasks of a department: to do, ended and done. */
export function TaskManageScreen({route: {params}}: ScreenProps<ProductionRoutes, 'TaskManage'>) {
  const [tabs] = useState(() =>
    toTaskTabs(
      [
        {title: text('unfinished'), documentList: new RenWuList('RWGL')},
        {title: text('terminated'), documentList: new RenWuListZZ('RWGL_ZZ')},
        {title: text('finished'), documentList: new RenWuListYWG('RWGL_YWG')},
      ],
      params,
    ),
  );
  return <MultipleDocumentListScreenView initialData={tabs} initialIndex={params.initialIndex} />;
}
