import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';

/** Completes an installation ("COMP") item by item, or takes the completion back ("UNCOMP"). */
export class AnZhuangWanGongOperation extends DocumentOperationRouter<InstallationOrder> {
  override readonly name: string;
  override readonly type = 'update';
  override readonly colorScheme;

  constructor(readonly eventType: 'COMP' | 'UNCOMP') {
    super();
    const isCompletion = eventType === 'COMP';
    this.name = isCompletion
      ? t('business:operations.completion')
      : t('business:operations.reverse_completion');
    this.colorScheme = isCompletion ? ('green' as const) : ('gray' as const);
  }

  override isValid({comp, examined}: InstallationOrder) {
    return this.eventType === 'COMP' ? comp !== 'Y' && examined === 'Y' : comp === 'Y';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<InstallationOrder>[]) {
    if (target) navigation.navigate('AnZhuangWanGong', {operation: this, target});
  }
}
