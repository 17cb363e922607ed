import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {DetailRow} from './DetailRow';

type TLGenericDetailSectionFooterDefaultProps = {height?: number; marginHorizontal?: number};

/** The round bottom of a card. */
export function TLGenericDetailSectionFooterDefault({
  height = DEFAULT_MARGIN,
  marginHorizontal,
}: TLGenericDetailSectionFooterDefaultProps) {
  return (
    <DetailRow
      marginHorizontal={marginHorizontal}
      style={{
        height,
        borderBottomLeftRadius: BORDER_RADIUS_SM,
        borderBottomRightRadius: BORDER_RADIUS_SM,
      }}
    />
  );
}
