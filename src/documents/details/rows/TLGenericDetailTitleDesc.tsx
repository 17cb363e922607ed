import {DEFAULT_MARGIN} from '@/core/util/layout';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DetailItemOf} from '../GenericDetail';
import type {DetailRowSpace} from './DetailRow';
import {DetailText} from './DetailText';
import {TitledRow} from './TitledRow';

type TLGenericDetailTitleDescProps = Omit<DetailItemOf<'TitleDesc'>, 'type'> &
  DetailRowSpace & {paddingVertical?: number};

/** A title and its value: most of a document's detail. */
export function TLGenericDetailTitleDesc({
  title,
  desc,
  descColorScheme,
  capability,
  numberOfLines,
  paddingTop = DEFAULT_MARGIN,
  ...row
}: TLGenericDetailTitleDescProps) {
  const theme = useAppTheme();
  const color = descColorScheme ? readableColor(descColorScheme, theme) : theme.colors.LabelColor;
  return (
    <TitledRow title={title} paddingTop={paddingTop} {...row}>
      {desc ? (
        <DetailText
          value={desc}
          capability={capability}
          numberOfLines={numberOfLines}
          style={{fontSize: theme.fontSizes.md, color}}
        />
      ) : null}
    </TitledRow>
  );
}
