import {createHTTPTask} from '@/core/net/createHTTPTask';
import type {HTTPMethod, Params} from '@/core/net/SimpleHTTPService';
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

/** A server sends short lists whole and long ones in pages. */
type Answer<Row> = Row[] | {rows?: Row[] | null; hasNextPage?: boolean} | null | undefined;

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
    const answer = await createHTTPTask<Answer<Row>>(endpoint, params, method).promise;
    const {rows, hasNextPage} = Array.isArray(answer) ? {rows: answer} : {hasNextPage: false, ...answer};
    return {
      data: this.arrange(rows ?? [], params).map((row) => ({...toValue(row), extra: row})),
      hasNextPage: hasNextPage === true,
    };
  }

  /** The rows as they are shown. */
  protected arrange(rows: Row[], _params?: Params): Row[] {
    return rows;
  }
}
