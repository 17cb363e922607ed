import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {choice, date, typed} from '@/forms/fields/commonFields';
import {hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {ServerPicker} from '@/forms/pickers/ServerPicker';

const text = textsBelow('business:baojia_dan_liushi_form.fields');

/** How a quotation was lost, as the server keeps it. */
export type QuotationLoss = {
  id: number;
  timestamp: number;
  lostDate?: string;
  ltId?: number;
  ltName?: string;
  remark?: string;
};

export class BaoJiaDanLiuShiForm extends Form<QuotationLoss> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    return [
      ...hidden('id', 'timestamp'),
      date(text('lost_date'), 'lostDate'),
      choice(text('lost_reason'), 'ltId', new LostTypePicker()),
      typed(text('remark'), 'remark'),
    ];
  }
}

type LostType = {id: number; type_name: string};

/** The reasons for which the company loses quotations. */
export class LostTypePicker extends ServerPicker<LostType> {
  constructor() {
    super({
      name: 'LostTypePicker',
      endpoint: ServerEndpoints.lostTypeList,
      method: 'get',
      toValue: ({id, type_name}) => ({label: type_name, value: id}),
    });
  }
}
