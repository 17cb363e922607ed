import {mergeParams} from '@/core/net/mergeParams';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {ListDays} from '@/documents/filters/ListDays';
import {QueryTallySetDropDownMenuConfig} from '@/documents/filters/quickFilters';
import {DocumentListQuickFilterConfig} from '@/documents/lists/listConfigs';
import {FormFieldTallySet} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import type {FormField} from '@/forms/FormField';

/**
 * The documents from which a finance document is made are ticked in lists that show one tally set at a time: so all of them
 * belong to the same, and the new document to theirs.
 */

/** Comes last: also what the caller asks for gives way to it. */
export const inOneTallySet = (params: Params) =>
  mergeParams(params, RequestParamsUtils.getDocumentListDefaultParams('tallyset_single'));

/** Old debts are settled as well, so the days have no limit. */
export const createPickingDropDowns = (dateTitle: string) =>
  new DocumentListQuickFilterConfig([
    new ListDays({title: dateTitle, isLimited: false}).ofWhatWaits().createDropDown(),
    new QueryTallySetDropDownMenuConfig(),
  ]);

export class PickingFilterForm extends Form {
  constructor(
    private readonly dateTitle: string,
    private readonly getOwnFields: () => FormField[],
  ) {
    super();
  }

  override getFields() {
    return [
      new FormFieldTimeInterval({title: this.dateTitle}),
      ...this.getOwnFields(),
      new FormFieldTallySet(true, false),
    ];
  }
}
