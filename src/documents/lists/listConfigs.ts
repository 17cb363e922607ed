import type {AppNavigation} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import type {Form} from '@/forms/Form';
import type {DocumentRecord} from '../DocumentRecord';
import type {DropDownMenuConfig} from '../filters/DropDownMenuConfig';

/** A form that filters a list; it opens with the parameters that the list has at that moment. */
export class DocumentListFilterConfig {
  constructor(private readonly form: Form<object, object>) {}

  getForm(params: Params) {
    this.form.initialValues = params;
    return this.form;
  }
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

export type ClickContext<Row extends object> = {
  target: DocumentRecord<Row>;
  /** What the list asks for at the moment. */
  listRequestParams: Params;
  navigation: AppNavigation;
};

/**
 * What a press on a document does where it doesn't open the document: mostly it pushes another list, about this one. To
 * `navigate` there would put that list in the place of this.
 */
export abstract class DocumentListClickHandler<Row extends object = object> {
  abstract handleClick(context: ClickContext<Row>): void;
}

/** A warning above the documents. */
export abstract class DocumentListMessageCreater {
  abstract getListMessage(context: {listRequestParams: Params}): string | undefined;
}
