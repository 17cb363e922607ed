import {DEFAULT_SPACE} from '@/core/util/layout';
import type {Badge} from '@/documents/display/badges';
import {BadgeView} from './BadgeView';

/** The badges of a card's corner. A state that needs no word has a badge without a value: it is left out. */
export function TLGenericListItemBadges({data = []}: {data?: readonly Badge[]}) {
  return data.map((badge, i) =>
    badge.value ? <BadgeView key={i} badge={badge} style={{marginRight: DEFAULT_SPACE}} /> : null,
  );
}
