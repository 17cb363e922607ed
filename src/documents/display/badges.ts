import type {ColorScheme} from '@/ui/theme/themeColors';
import {type StatusKey, statusText} from './statusText';

/** A document's state in a word. Without a value nothing is drawn, whatever the colour. */
export type Badge = {value?: string; colorScheme?: ColorScheme};

type Code = string | null;
type Look = [text: StatusKey | undefined, colorScheme: ColorScheme];

/** The badge of a code. `other` is for a code that isn't listed and for none at all. */
const badge =
  (looks: Readonly<Record<string, Look>>, other?: Look) =>
  (code?: Code): Badge => {
    const look = looks[code ?? ''] ?? other;
    return look ? {value: look[0] && statusText(look[0]), colorScheme: look[1]} : {};
  };

const stockedBadges = {
  BUY: badge({Y: ['stock.in_stocked', 'success']}, ['stock.in_unstocked', 'muted']),
  BACK: badge({Y: ['stock.out_stocked', 'success']}, ['stock.out_unstocked', 'muted']),
};

export const documentBadges = {
  createVoidedBadge: badge({N: ['voided', 'muted']}),
  createExaminedBadge: badge({Y: ['examined.examined', 'success']}, ['examined.unexamined', 'muted']),
  createBusinessBillCompletionBadge: badge({Y: ['completion.completed', 'success']}, [
    'completion.uncompleted',
    'muted',
  ]),
  createSetupCompletionBadge: badge(
    {Y: ['completion.completed', 'success'], P: ['completion.partially_completed', 'warning']},
    ['completion.uncompleted', 'muted'],
  ),
  createBusinessBillDeliverBadge: badge({
    Y: ['delivery.delivered', 'success'],
    P: ['delivery.partially_delivered', 'warning'],
    N: ['delivery.undelivered', 'muted'],
  }),
  // Here "Y" means that some of the material has left the warehouse.
  createOutedBadge: badge({
    A: ['warehouse.out_stocked', 'success'],
    Y: ['warehouse.partially_out', 'warning'],
    N: ['warehouse.unstocked', 'muted'],
  }),
  createBaoJiaStatusBadge: badge({
    DONE: ['quotation.done', 'success'],
    QUOT: ['quotation.quoting', 'warning'],
    LOST: ['quotation.lost', 'muted'],
  }),
  createSignedBadge: badge({Y: ['signing.signed', 'success'], N: ['signing.unsigned', 'muted']}, [
    undefined,
    'muted',
  ]),
  createDeliverPickBadge: badge({Y: ['picking.picked', 'primary'], N: ['picking.unpicked', 'muted']}, [
    undefined,
    'muted',
  ]),
  createUrgeBadge: badge({Y: ['urgent.urgent', 'danger']}),
  createYeWuDanStopBadge: badge({Y: ['production.stopped', 'muted']}),
  createYeWuDanTypeBadge: badge({
    R: ['business_type.rework', 'warning'],
    T: ['business_type.sample', 'warning'],
  }),
  /** The same types where orders are produced: there they are no warning. */
  billTypeToBadge: badge({
    R: ['business_type.rework', 'primary'],
    T: ['business_type.sample', 'primary'],
  }),

  /** Only an examined purchase ("BUY") or purchase return ("BACK") goes to the warehouse. */
  createCaiGouTuiHuoStockedBadge(billType?: Code, examined?: Code, stocked?: Code): Badge {
    if (examined !== 'Y') return {};
    return stockedBadges[billType as keyof typeof stockedBadges]?.(stocked) ?? {};
  },
};
