import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {countTile} from '@/documents/display/summaryItems';
import {DocumentOperationSendRequest} from '@/documents/operations/DocumentOperationSendRequest';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {getCardHead} from '../anZhuang/AnZhuangListItem';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import {plannedTime} from '../anZhuang/installationTexts';
import {filterBy, sortBy} from './installationFilters';
import {costTiles, InstallationList, waitingDays} from './InstallationList';

const text = textsBelow('business:document_list.installation_task_pool');
const cardText = textsBelow('components:setup_item');

/** Stands on the home screen and on the workbench, under two codes. */
export class AnZhuangGuanLiModuleAZRWGH extends DocumentManageModule {
  override getDocumentList() {
    return new AnZhuangListAZRWGH(this.code);
  }
}

/** Makes the user the installer of an order, which leaves the pool with that. */
export class AnZhuangLingQuOperation extends DocumentOperationSendRequest<InstallationOrder> {
  override readonly name = text('operations.pickup');
  override readonly type = 'delete';
  override readonly colorScheme = 'green';
  override readonly allowBatch = true;

  constructor() {
    super(true);
  }

  override isValid() {
    return true;
  }

  protected override isDone({setupIdStr}: InstallationOrder) {
    return Boolean(setupIdStr?.includes(`;${LoginDataServiceUtils.getStafferId()}:`));
  }

  override getRequestParams({id}: InstallationOrder) {
    return {endPoint: `${ServerEndpoints.anZhuangLingQu}/${id}`, method: 'get' as const};
  }

  override getUpdatedDocument(order: DocumentRecord<InstallationOrder>) {
    return order;
  }
}

const AnZhuangListItemAZRWGH = createDocumentCard<InstallationOrder>((order) => ({
  ...getCardHead(order),
  rows: [
    {title: cardText('dispatch_date'), desc: order.billDate},
    {title: cardText('plan_time'), desc: plannedTime(order)},
    {title: cardText('address'), desc: order.address},
  ],
}));

/** Installations that wait for somebody to take them on. */
export class AnZhuangListAZRWGH extends InstallationList {
  override documentListName = text('title');
  override card = AnZhuangListItemAZRWGH;
  override fixedParams = {eventType: 'SETUP_TASK_BLUE'};
  override summaryTiles = [countTile('billNotCompleteCount', text('summary.pending_pickup')), ...costTiles()];
  override days = waitingDays();
  override quickFilters = () => [sortBy()];
  override filterForm = filterBy(
    'dispatchDate',
    'planStartAhead',
    'planCompleteAhead',
    'overdue',
    'content',
    'address',
    'manager',
    'creator',
  );
  override operations = () => [new AnZhuangLingQuOperation()];
}
