import {Text} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DetailItemOf} from '../GenericDetail';
import {DetailRow, type DetailRowSpace} from './DetailRow';

type TLGenericDetailTagsProps = DetailRowSpace & {data: DetailItemOf<'Tags'>};

/** Words that mark the document or the customer. */
export function TLGenericDetailTags({data: {tags = []}, ...space}: TLGenericDetailTagsProps) {
  const {fontSizes} = useAppTheme();
  return (
    <DetailRow
      {...space}
      style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_MARGIN, paddingVertical: DEFAULT_SPACE}}
    >
      {tags.map((tag, i) => (
        <Text
          key={i}
          style={{
            paddingHorizontal: DEFAULT_MARGIN,
            paddingVertical: DEFAULT_SPACE,
            borderRadius: BORDER_RADIUS_SM,
            overflow: 'hidden', // or iOS leaves the corners square
            fontSize: fontSizes.xs,
            color: 'white',
            backgroundColor: colorSchemeToColor('primary', 700),
          }}
        >
          {tag}
        </Text>
      ))}
    </DetailRow>
  );
}
