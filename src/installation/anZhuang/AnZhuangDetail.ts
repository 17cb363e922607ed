import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {OperationService} from '@/core/state/OperationService';
import {NumberUtils} from '@/core/util/NumberUtils';
import {sumOf} from '@/core/util/recordValues';
import {textsBelow} from '@/i18n/textsBelow';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {linkManText} from '@/documents/details/rows/TLGenericDetailBaseInfo';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {installationBadges, plannedTime} from './installationTexts';
import type {InstallationOrder} from './InstallationOrder';

const {Accessories, BaseInfo, Photos, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:installation_detail');

export class AnZhuangDetail extends DocumentDetail<InstallationOrder> {
  protected override readonly endPoint = ServerEndpoints.AnZhuangDanDetail;

  protected override getSections(order: InstallationOrder) {
    const amounts = OperationService.showSetupBillCost ? order : undefined;
    const samplePhoto = LoginDataServiceUtils.getFileUri(order.examImg);
    return [
      cardSection([getHeader(order)]),
      cardSection([Photos(samplePhoto ? [{url: samplePhoto}] : [])]),
      cardSection([
        TitleDesc(text('dispatch_date'), order.billDate),
        TitleDesc(text('planned_time'), plannedTime(order)),
        TitleDesc(text('project_amount'), amounts?.cost, {format: 'amount'}),
        TitleDesc(text('project_balance'), amounts?.remaCost, {format: 'amount'}),
      ]),
      cardSection(DocumentItemsDetailUtil.anZhuang(order.items), {
        title: text('installation_details'),
        desc: text('total_installation') + getTotal(order),
      }),
      cardSection([
        TitleDesc(text('installation_manager'), order.managerId ? order.managerName : undefined),
        {type: 'setupPerson', data: order},
        TitleDesc(text('department'), order.departmentName),
        TitleDesc(text('installation_requirements'), order.setupRequire),
        TitleDesc(text('installation_equipment'), DocumentContentUtils.getSetupNeedsInfo(order)),
        TitleDesc(text('remarks'), order.remark),
      ]),
      cardSection(Accessories(order.accessories), {title: text('attachments')}),
      historySection(toHistory(order), {
        created: text('order_time'),
        examined: text('review_time'),
        modified: text('update_time'),
        completed: text('completion_time'),
        tallySet: text('order_account'),
      }),
    ];
  }
}

/** What is installed where, and whom to ask. */
const getHeader = (order: InstallationOrder) =>
  BaseInfo(
    order.setupBillCode,
    order.customerName,
    [linkManText(order.linkman, order.phone), {value: order.address, capability: 'openInMapApp'}],
    installationBadges(order),
    [{title: `${text('business_code')}：`, desc: order.businessBillCode}],
  );

const getTotal = ({items}: InstallationOrder) =>
  NumberUtils.toString(sumOf(items, 'currentSetupQuantity'), 2);

/** Who has completed a part of it says nothing yet. */
const toHistory = ({modifiedName, modifiedTime, comp, compName, compTime, ...order}: InstallationOrder) => ({
  ...order,
  modifierName: modifiedName,
  modifyTime: modifiedTime,
  ...(comp === 'Y' && {completeName: compName, completeTime: compTime}),
});
