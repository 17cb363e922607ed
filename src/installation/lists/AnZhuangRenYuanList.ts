import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {DEFAULT_DATE_FLAGS} from '@/documents/filters/TimeIntervalQuickFilter';
import {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentListClickHandler, type ClickContext} from '@/documents/lists/listConfigs';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {filterBy, sortBy} from './installationFilters';
import {InstallationList} from './InstallationList';

/** How much somebody installs on one day. */
type Installer = {
  id: number;
  stafferName?: string;
  possie?: string;
  departmentName?: string;
  taskCount?: number;
  /** The day, as the request named it that brought the row. */
  eventType?: string;
};

const text = textsBelow('business:document_list.an_zhuang_ren_yuan');
const cardText = textsBelow('components:an_zhuang_ren_yuan_item');

const AnZhuangRenYuanListItem = createDocumentCard<Installer>(
  ({stafferName, possie, departmentName, taskCount}) => ({
    heading: DocumentContentUtils.nameWithPosition(stafferName, possie),
    rows: [
      {title: cardText('department'), desc: departmentName},
      {
        title: cardText('task_count'),
        desc: taskCount ? `${taskCount}` : undefined,
        descColor: colorSchemeToColor('primary', 500),
      },
    ],
  }),
);

const orderTitles: Record<string, (name: string) => string> = {
  TODAY: (name) => cardText('today_tasks', {name}),
  TOMORROW: (name) => cardText('tomorrow_tasks', {name}),
  AFTER: (name) => cardText('after_tomorrow_tasks', {name}),
};

class ShowInstallations extends DocumentListClickHandler<Installer> {
  override handleClick({target, navigation}: ClickContext<Installer>) {
    const {id: setupId, stafferName: setupName = '', eventType = ''} = target;
    navigation.push('DocumentList', {
      documentList: new AnZhuangListAZRYZXKB(orderTitles[eventType]?.(setupName)),
      initialParams: {setupId, setupName, eventType},
    });
  }
}

/** Who installs how much on one day, behind a tile of the board of installers. */
export class AnZhuangRenYuanList extends DocumentList<Installer> {
  override documentName = text('title');
  override card = AnZhuangRenYuanListItem;
  override clickHandler = new ShowInstallations();
  override endPoint = ServerEndpoints.anZhuangRenYuanZhiXingList;
  override summaryEndPoint = ServerEndpoints.anZhuangRenYuanZhiXingListSummary;
  override summaryTiles = [countTile('stafferCount', text('summary.installer_count'))];
  override searchPlaceholder = text('search_placeholder');
  override days = new ListDays({
    title: text('plan_start'),
    flags: DEFAULT_DATE_FLAGS,
    preset: 'unlimited',
    startField: 'planStartDate',
    endField: 'planEndDate',
    isLimited: false,
  });
  override filterForm = filterBy('planStart', 'installer');

  constructor(title: string) {
    super('AZRYZXGL');
    this.documentListName = title;
  }

  override listDataToDocuments(rows: Installer[], params?: Params) {
    const eventType = params?.eventType as string | undefined;
    return super.listDataToDocuments(rows.map((row) => ({...row, eventType})));
  }
}

/** What one installer has to install. Who opens it says whom and which day it is about. */
export class AnZhuangListAZRYZXKB extends InstallationList {
  override defaultParams = {completed: 'N', examined: 'Y'};
  override quickFilters = () => [sortBy()];
  override filterForm = filterBy(
    'planStart',
    'planComplete',
    'overdue',
    'content',
    'address',
    'department',
    'manager',
    'creator',
  );

  constructor(title?: string) {
    super('AZGL_AZRYZXKB');
    this.documentListName = title;
  }
}
