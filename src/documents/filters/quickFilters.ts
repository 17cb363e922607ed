import {TLTallySetService} from '@/core/state/TLTallySetService';
import {t} from '@/i18n/translate';
import {DropDownMenuConfig, DropDownMenuItem} from './DropDownMenuConfig';

/** The drop-downs that several kinds of documents share. */

export class QuickFilterDropDownMenuConfig extends DropDownMenuConfig {}

/** One of a few fixed values of a parameter, such as the kind of an order. */
export class SegmentedValuesQuickFilter extends DropDownMenuConfig {
  constructor(
    title: string,
    fieldName: string,
    values: {label: string; value?: string}[],
    selectedValue?: string,
  ) {
    super(
      title,
      values.map(
        ({label, value}) => new DropDownMenuItem(label, {[fieldName]: value}, value === selectedValue),
      ),
    );
  }
}

export class ExaminedDropDownMenuConfig extends SegmentedValuesQuickFilter {
  constructor() {
    const values = [
      {label: t('business:examined_status.all')},
      {label: t('business:examined_status.examined'), value: 'Y'},
      {label: t('business:examined_status.unexamined'), value: 'N'},
    ];
    super(t('business:examined_status.title'), 'examined', values);
  }
}

/** For lists that cover one tally set at a time. */
export class QueryTallySetDropDownMenuConfig extends DropDownMenuConfig {
  constructor() {
    super(
      t('business:form_fields.tally_set.title'),
      TLTallySetService.allTallySet.map(
        ({id, name}) => new DropDownMenuItem(name, {tallySetIds: id, tallySet: name}),
      ),
    );
  }
}
