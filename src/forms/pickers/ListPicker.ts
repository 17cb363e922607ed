import type {Params} from '@/core/net/SimpleHTTPService';
import type {PickerValue} from '@/core/util/PickerValue';
import {Picker, type PickerPage} from './Picker';

/** A picker whose values come whole: a fixed list, one from the login, or a short one from the server. */
export abstract class ListPicker<Extra = unknown> extends Picker<Extra> {
  protected abstract getAll(params?: Params): PickerValue<Extra>[] | Promise<PickerValue<Extra>[]>;

  override async getValues(params?: Params): Promise<PickerPage<Extra>> {
    return {data: await this.getAll(params), hasNextPage: false};
  }
}
