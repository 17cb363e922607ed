import type {ColorScheme} from '@/ui/theme/themeColors';
import {type StatusKey, statusText} from './statusText';

/** A document's state in a word. Without a value nothing is drawn, whatever the colour. */
export type Badge = {value?: string; colorScheme?: ColorScheme};

type Look = [text: StatusKey | undefined, colorScheme: ColorScheme];

/** The badge of a code. `other` is for a code that isn't listed and for none at all. */
const badge =
  (looks: Readonly<Record<string, Look>>, other?: Look) =>
  (code?: string | null): Badge => {
    const look = looks[code ?? ''] ?? other;
    return look ? {value: look[0] && statusText(look[0]), colorScheme: look[1]} : {};
  };

export const badges = {
  examined: badge({Y: ['examined.examined', 'success']}, ['examined.unexamined', 'muted']),
  completed: badge({Y: ['completion.completed', 'success']}, ['completion.uncompleted', 'muted']),
  setupCompleted: badge(
    {Y: ['completion.completed', 'success'], P: ['completion.partially_completed', 'warning']},
    ['completion.uncompleted', 'muted'],
  ),
  delivered: badge({
    Y: ['delivery.delivered', 'success'],
    P: ['delivery.partially_delivered', 'warning'],
    N: ['delivery.undelivered', 'muted'],
  }),
  // Here "Y" means that some of the material has left the warehouse.
  outed: badge({
    A: ['warehouse.out_stocked', 'success'],
    Y: ['warehouse.partially_out', 'warning'],
    N: ['warehouse.unstocked', 'muted'],
  }),
  quotation: badge({
    DONE: ['quotation.done', 'success'],
    QUOT: ['quotation.quoting', 'warning'],
    LOST: ['quotation.lost', 'muted'],
  }),
  signed: badge({Y: ['signing.signed', 'success'], N: ['signing.unsigned', 'muted']}, [undefined, 'muted']),
  picked: badge({Y: ['picking.picked', 'primary'], N: ['picking.unpicked', 'muted']}, [undefined, 'muted']),
  urgent: badge({Y: ['urgent.urgent', 'danger']}),
  stopped: badge({Y: ['production.stopped', 'muted']}),
  orderType: badge({R: ['business_type.rework', 'warning'], T: ['business_type.sample', 'warning']}),
  productionOrderType: badge({
    R: ['business_type.rework', 'primary'],
    T: ['business_type.sample', 'primary'],
  }),
  purchaseStocked: badge({Y: ['stock.in_stocked', 'success']}, ['stock.in_unstocked', 'muted']),
  purchaseReturnStocked: badge({Y: ['stock.out_stocked', 'success']}, ['stock.out_unstocked', 'muted']),
};
