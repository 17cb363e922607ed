import type {HTTPMethod, Params} from '@/core/net/SimpleHTTPService';
import {getPage} from '@/core/state/referenceLists';
import type {PickerValue} from '@/core/util/PickerValue';
import {Picker, type PickerPage} from './Picker';

type Source<Row> = {
  name: string;
  endpoint: string;
  method?: HTTPMethod;
  toValue: (row: Row) => PickerValue;
  /** Gives the list a search box with this hint, which may be empty. */
  searchHint?: string;
};

/** The rows of a server's list, as values. The row itself travels along as `extra`. */
export abstract class ServerPicker<Row extends object> extends Picker<Row> {
  readonly name: string;

  constructor(private readonly source: Source<Row>) {
    const {searchHint} = source;
    super({searchConfig: searchHint === undefined ? undefined : {placeholder: searchHint}});
    this.name = source.name;
  }

  override async getValues(params?: Params): Promise<PickerPage<Row>> {
    const {endpoint, method, toValue} = this.source;
    const {data, hasNextPage} = await getPage<Row>(endpoint, params, method);
    return {
      data: this.arrange(data, params).map((row) => ({...toValue(row), extra: row})),
      hasNextPage,
    };
  }

  /** The rows as they are shown. */
  protected arrange(rows: Row[], _params?: Params): Row[] {
    return rows;
  }
}
