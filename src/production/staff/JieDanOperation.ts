import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {FlagOperation} from '@/documents/operations/FlagOperation';
import type {ShengChanRenYuanZhiXingModel} from './ShengChanRenYuanZhiXingModel';

const text = textsBelow('business:production_staff_execution.operations');

/** Lets a staffer take tasks, or stops that. They then belong to another tab. */
export class JieDanOperation extends FlagOperation<ShengChanRenYuanZhiXingModel> {
  override readonly name;
  override readonly type = 'delete';
  override readonly colorScheme;
  protected override readonly field = 'procStat';

  constructor(protected override readonly flag: 'Y' | 'N') {
    super(true);
    this.name = text(flag === 'Y' ? 'start_accept' : 'stop_accept');
    this.colorScheme = flag === 'Y' ? ('green' as const) : ('gray' as const);
  }

  override isValid({procStat}: ShengChanRenYuanZhiXingModel) {
    return procStat !== this.flag;
  }

  override getRequestParams({stafferId}: ShengChanRenYuanZhiXingModel) {
    return {
      endPoint: ServerEndpoints.shengChanRenYuanZhiXingGuanLiJieDan,
      params: {stat: this.flag, stafId: stafferId},
    };
  }
}
