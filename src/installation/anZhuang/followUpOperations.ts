import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {getBusinessBillWithYeWuListSimple} from '@/orders/select/YeWuListSimple';
import {CreateLingliaoDan} from '@/output/lingLiao/CreateLingliaoDan';
import type {InstallationOrder} from './InstallationOrder';

/** What installers ask for or hand in: a document for the sales order that they install. */
abstract class FollowUpOperation extends DocumentOperationRouter<InstallationOrder> {
  override readonly type = 'none';

  override isValid() {
    return true;
  }
}

export class AnZhuangLingLiaoOperation extends FollowUpOperation {
  override readonly name = t('business:operations.pick_material');

  override route(navigation: AppNavigation, [target]: DocumentRecord<InstallationOrder>[]) {
    if (!target) return;
    const {businessBillId, businessBillCode} = target;
    const businessBill = getBusinessBillWithYeWuListSimple(businessBillId, businessBillCode);
    navigation.navigate('CreateDocument', {creater: new CreateLingliaoDan({businessBill})});
  }
}

export class AnZhuangFeiYongOperation extends FollowUpOperation {
  override readonly name = t('business:operations.fee');
  override readonly colorScheme = 'green';
  override readonly privilege = 'FEE_BILL';
  override readonly adminsNeedPrivilege = true;

  override route(navigation: AppNavigation, [target]: DocumentRecord<InstallationOrder>[]) {
    if (!target) return;
    const {businessBillId: id, businessBillCode: billCode} = target;
    navigation.navigate('CreateFeiYongDan', {
      bindedBusinessBill: id && billCode ? {id, billCode} : undefined,
    });
  }
}
