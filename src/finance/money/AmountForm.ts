import {Form} from '@/forms/Form';
import {amount} from './amount';

/** The step of a wizard that asks for nothing but the sum of money. */
export class AmountForm extends Form<{cost: number}> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(private readonly title: string) {
    super();
  }

  override getFields() {
    return [amount(this.title, 'cost', {autoFocus: true})];
  }
}
