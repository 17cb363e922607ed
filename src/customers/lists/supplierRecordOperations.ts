import type {AppNavigation} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {createListOfModule} from '@/modules/registerModules';
import {sayNotAvailable} from '@/modules/useNotAvailable';
import type {Customer} from '../Customer';
import {CustomerScreenOperation} from '../operations/CustomerScreenOperation';

/** Opens a list of another room with all that it has of a supplier, of any day. */
abstract class SupplierRecordOperation extends CustomerScreenOperation {
  override readonly type = 'none';
  override readonly colorScheme = 'gray';
  /** Whose list it is. */
  protected abstract readonly moduleCode: string;

  protected getParams({id}: Customer): Params {
    return {providerId: id, startDate: undefined, endDate: undefined};
  }

  protected override open(navigation: AppNavigation, supplier: DocumentRecord<Customer>) {
    const documentList = createListOfModule(this.moduleCode);
    if (!documentList) return sayNotAvailable(this.name);
    documentList.initialParams = this.getParams(supplier);
    navigation.push('DocumentList', {documentList, title: this.name});
  }
}

export class GongYingShangCaiGouJiLuOperation extends SupplierRecordOperation {
  override readonly name = t('business:operations.supplier.purchase_record');
  protected override moduleCode = 'CGMXB';

  /** The filter of that list also shows the name. */
  protected override getParams(supplier: Customer) {
    return {...super.getParams(supplier), providerName: supplier.customerName};
  }
}

export class GongYingShangFuKuanJiLuOperation extends SupplierRecordOperation {
  override readonly name = t('business:operations.gong_ying_shang.fu_kuan_ji_lu');
  protected override moduleCode = 'FKGL';
}

export class GongYingShangTiaoZhangJiLuOperation extends SupplierRecordOperation {
  override readonly name = t('business:operations.gong_ying_shang.tiao_zhang_ji_lu');
  protected override moduleCode = 'TZGL';
}
