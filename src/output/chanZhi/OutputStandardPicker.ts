import {StringUtils} from '@/core/util/StringUtils';
import {toText} from '@/core/util/recordValues';
import {ServerPicker} from '@/forms/pickers/ServerPicker';

/** What the company pays for a certain work. */
export type OutputStandard = {
  id: number;
  projectName?: string;
  unit?: string;
  /** The price of one unit. */
  ovInfo?: string | number;
};

export class OutputStandardPicker extends ServerPicker<OutputStandard> {
  constructor(searchHint: string) {
    super({
      name: 'OutputStandardPicker',
      endpoint: '/v1/api/ov/standard/list',
      toValue: ({id, projectName}) => ({label: projectName ?? '', value: id}),
      searchHint,
    });
  }
}

/** What an item takes over from the standard that it is paid by. A standard without a price leaves it to the user. */
export const pricedBy = ({unit, ovInfo}: OutputStandard) => ({
  unit,
  unitPrice: toText(StringUtils.toFloat(ovInfo) || undefined) || undefined,
});
