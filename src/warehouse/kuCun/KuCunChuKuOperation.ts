import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import type {StockRow} from './StockRow';

/** Issues some of the material in a row of the stock query. */
export class KuCunChuKuOperation extends DocumentOperationRouter<StockRow> {
  override readonly name = t('business:operations.stock_out.name');
  override readonly type = 'none';
  override readonly colorScheme = 'gray';

  override isValid() {
    return true;
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<StockRow>[]) {
    if (target) navigation.navigate('KuCunChuKu', {target});
  }
}
