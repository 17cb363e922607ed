import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import type {TallySet} from '@/core/state/LoginData';
import {ServerPicker} from '@/forms/pickers/ServerPicker';

/** The tally sets that can make something for another one. */
export class InternalProductionQueryTallySetPicker extends ServerPicker<TallySet> {
  constructor(private readonly billingTallySetId?: number) {
    super({
      name: 'InternalProductionQueryTallySetPicker',
      endpoint: ServerEndpoints.tallySetSelectList,
      toValue: ({id, name}) => ({label: name, value: id}),
    });
  }

  override getValues(params?: Params) {
    return super.getValues({...params, eventType: 'INNER_PROD'});
  }

  protected override arrange(rows: TallySet[]) {
    return rows.filter(({id}) => id !== this.billingTallySetId);
  }
}
