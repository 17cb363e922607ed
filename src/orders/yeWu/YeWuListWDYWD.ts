import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {EditYeWuDanOperation} from './EditYeWuDan';
import {YeWuFilterForm} from './YeWuFilterForm';
import {YeWuList} from './YeWuList';
import {
  YeWuCheckProgressOperation,
  YeWuPaymentQRCodeOperation,
  YeWuShouKuanOperation,
} from './yeWuScreenOperations';

/** The sales orders that the user looks after. No filter leads to those of others. */
export class YeWuListWDYWD extends YeWuList {
  override documentName = t('business:document_list.ye_wu.name');
  override documentListName = t('system:module_name.WDYWD');
  override defaultParams = {eventType: 'MY_BUSI_BILL', ...RequestParamsUtils.getDefaultManagerParams()};
  override filterForm = () => new YeWuFilterForm(true);
  override operations = () => [
    new EditYeWuDanOperation(),
    new YeWuShouKuanOperation(),
    new YeWuPaymentQRCodeOperation(),
    new YeWuCheckProgressOperation(),
  ];

  constructor(code = 'WDYWD') {
    super(code, undefined, true);
  }
}

export class YeWuGuanLiModuleWDYWD extends DocumentManageModule {
  override getDocumentList() {
    return new YeWuListWDYWD(this.code);
  }
}
