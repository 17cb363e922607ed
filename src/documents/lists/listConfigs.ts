import type {Params} from '@/core/net/SimpleHTTPService';
import {Form} from '@/forms/Form';
import type {DropDownMenuConfig} from '../filters/DropDownMenuConfig';

/** A form that filters a list; it opens with the parameters that the list has at that moment. */
export class DocumentListFilterConfig {
  constructor(readonly form: Form<object, object>) {}
}

/** The drop-downs above a list, in their order. */
export class DocumentListQuickFilterConfig {
  constructor(private readonly configs: DropDownMenuConfig[]) {}

  getDropDownMenuConfig() {
    return this.configs;
  }
}

/** What a search box offers to look for, and the parameter that carries the text. */
export class DocumentListSearchConfig {
  constructor(
    private readonly placeholder: string,
    readonly fieldName = 'searchKey',
  ) {}

  getPlaceholder(_context: {params: Params}) {
    return this.placeholder;
  }
}
