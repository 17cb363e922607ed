import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {Bill} from '@/documents/Bill';
import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';

/**
 * Payments and expenses are money that has left the company: whoever examines one says from which account. In lists of
 * what waits for examination the type is "delete", and the button frequent.
 */
abstract class ExamineWithAccountOperation extends DocumentOperationRouter<Bill> {
  override readonly name = t('business:examined_operation.examine');
  override readonly colorScheme = 'green';
  protected abstract readonly screen: 'ExamineFuKuanDan' | 'ExamineFeiYongDan';

  constructor(
    override readonly type: OperationType = 'update',
    isFrequent = false,
  ) {
    super(isFrequent);
  }

  override isValid({examined, enabled}: Bill) {
    return examined === 'N' && enabled !== 'N';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<Bill>[]) {
    if (target) navigation.navigate(this.screen, {target, operation: this});
  }
}

export class ExamineFuKuanDanOperation extends ExamineWithAccountOperation {
  override readonly privilege = 'PAY_EXAM';
  protected override readonly screen = 'ExamineFuKuanDan';
}

export class ExamineFeiYongDanOperation extends ExamineWithAccountOperation {
  override readonly privilege = 'FEE_EXAM';
  protected override readonly screen = 'ExamineFeiYongDan';
}

export class UnexamineFuKuanDanOperation extends ExaminedOperation {
  constructor(type?: OperationType) {
    super('FKGL', 'UNEXAM', type);
  }
}

export class UnexamineFeiYongDanOperation extends ExaminedOperation {
  constructor(type?: OperationType) {
    super('FYGL', 'UNEXAM', type);
  }
}
