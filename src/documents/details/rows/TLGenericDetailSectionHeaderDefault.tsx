import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {DetailRow} from './DetailRow';

type TLGenericDetailSectionHeaderDefaultProps = {
  height?: number;
  marginTop?: number;
  marginHorizontal?: number;
};

/** The round top of a card. */
export function TLGenericDetailSectionHeaderDefault({
  height = DEFAULT_MARGIN,
  marginTop = DEFAULT_MARGIN,
  marginHorizontal,
}: TLGenericDetailSectionHeaderDefaultProps) {
  return <DetailRow marginHorizontal={marginHorizontal} style={[roundTop, {height, marginTop}]} />;
}

export const roundTop = {borderTopLeftRadius: BORDER_RADIUS_SM, borderTopRightRadius: BORDER_RADIUS_SM};
