import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {ListDays} from '@/documents/filters/ListDays';
import {getCardHead} from '../anZhuang/AnZhuangListItem';
import {completedInstallationOperations} from '../anZhuang/anZhuangOperations';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import {installationBadges, plannedTime} from '../anZhuang/installationTexts';
import {filterBy} from './installationFilters';
import {InstallationList} from './InstallationList';

const cardText = textsBelow('components:an_zhuang_item');

const AnZhuangListItemYWG = createDocumentCard<InstallationOrder>((order) => ({
  ...getCardHead(order),
  rows: [
    {title: cardText('dispatch_date'), desc: order.billDate},
    {title: cardText('plan_time'), desc: plannedTime(order)},
    {
      title: cardText('completion_date'),
      desc: DocumentContentUtils.nameWithDate(order.compTime, order.compName),
    },
    {title: cardText('installation_address'), desc: order.address},
    {title: cardText('installation_personnel'), desc: order.setupNameStr},
  ],
  badges: installationBadges(order),
}));

/** Completed installations, by the day of their completion. */
export class AnZhuangListYWG extends InstallationList {
  override documentListName = t('business:document_list.anzhuang_ywg.document_list_name');
  override card = AnZhuangListItemYWG;
  override fixedParams = {completed: 'Y'};
  override days = new ListDays({
    title: t('business:anzhuang.filter.complete_date'),
    preset: 'unlimited',
    startField: 'realStartDate',
    endField: 'realEndDate',
  });
  override filterForm = filterBy(
    'completionDate',
    'content',
    'address',
    'outputDepartment',
    'manager',
    'installer',
    'creator',
  );
  override operations = completedInstallationOperations;

  constructor(code = 'AZGL_YWG', initialParams?: Params) {
    super(code, initialParams);
  }
}
