import type {Params} from '@/core/net/SimpleHTTPService';
import {getTLSettingsPage, type TLSettingEventType, type TLSettingRow} from '@/core/state/TLSettings';
import {t} from '@/i18n/translate';
import {Picker} from '../Picker';

/** The options of one of the user's own defaults that the server keeps. */
abstract class TLSettingPicker extends Picker<TLSettingRow> {
  protected abstract readonly eventType: TLSettingEventType;

  override getValues(params?: Params) {
    return getTLSettingsPage(this.eventType, params);
  }
}

export class BillingTallySetPicker extends TLSettingPicker {
  readonly name = 'BillingTallySetPicker';
  protected readonly eventType = 'BILL_TALLY_SET';
}

export class CollectionPaymentAccountPicker extends TLSettingPicker {
  readonly name = 'CollectionPaymentAccountPicker';
  protected readonly eventType = 'COLLECTION_PAYMENT_ACCOUNT';
}

export class StorehouseScanCodePicker extends TLSettingPicker {
  readonly name = 'StorehouseScanCodePicker';
  protected readonly eventType = 'SCAN_CODE_WAREHOUSE';

  constructor() {
    super({searchConfig: {placeholder: t('business:warehouse.name_placeholder')}});
  }
}
