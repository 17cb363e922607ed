import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {t} from '@/i18n/translate';

/** The ways to earn: by a share of an order's amount, by the piece, or as somebody has written into an output record. */
export type ChanZhiMingXiEventType = 'AMOUNT_RATIO' | 'COUNT_PIECE' | 'MANUAL_ASSIGN';

/** The ways of a trade, in the order of their tabs, and where the phone keeps which one the user wants to see first. */
type Trade = {
  kinds: readonly ChanZhiMingXiEventType[];
  field:
    | 'defaultChanZhiMingXiEventType'
    | 'defaultAnZhuangChanZhiMingXiEventType'
    | 'defaultXiaoShouChanZhiMingXiEventType';
};

const production: Trade = {
  kinds: ['AMOUNT_RATIO', 'COUNT_PIECE', 'MANUAL_ASSIGN'],
  field: 'defaultChanZhiMingXiEventType',
};
const installation: Trade = {
  kinds: ['AMOUNT_RATIO', 'MANUAL_ASSIGN'],
  field: 'defaultAnZhuangChanZhiMingXiEventType',
};
const sales: Trade = {
  kinds: ['AMOUNT_RATIO', 'MANUAL_ASSIGN'],
  field: 'defaultXiaoShouChanZhiMingXiEventType',
};

/** By the role of the head and that of the staff. */
const trades: Record<string, Trade> = {
  SCFZR: production,
  SCY: production,
  AZFZR: installation,
  AZY: installation,
  XSFZR: sales,
  XSY: sales,
};

export const getOutputKinds = (roleCode: string) => trades[roleCode]?.kinds ?? [];

export const getOutputKindName = (kind: ChanZhiMingXiEventType) =>
  t(`screens:chan_zhi_ming_xi.${kind.toLowerCase() as Lowercase<ChanZhiMingXiEventType>}`);

/** Records that were stored by older versions may lack it. */
export function getDefaultOutputKind(roleCode: string): ChanZhiMingXiEventType {
  const stored = trades[roleCode] && TLCustomDataService.customData?.[trades[roleCode].field];
  return getOutputKinds(roleCode).find((kind) => kind === stored) ?? 'AMOUNT_RATIO';
}

export async function setDefaultOutputKind(roleCode: string, kind: ChanZhiMingXiEventType) {
  const trade = trades[roleCode];
  if (trade)
    await TLCustomDataService.setCustomData({...TLCustomDataService.customData, [trade.field]: kind});
}
