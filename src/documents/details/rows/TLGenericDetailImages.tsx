import {Text, useWindowDimensions, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DetailItemOf} from '../GenericDetail';
import {DetailRow, type DetailRowSpace} from './DetailRow';

type TLGenericDetailImagesProps = Omit<DetailItemOf<'images'>, 'type'> & DetailRowSpace;

/** Pictures side by side, three in a row. */
export function TLGenericDetailImages({images, title, ...space}: TLGenericDetailImagesProps) {
  const {colors, fontSizes} = useAppTheme();
  const window = useWindowDimensions();
  const edge = Math.floor((window.width - 6 * DEFAULT_MARGIN) / 3);
  return (
    <DetailRow {...space}>
      {title ? (
        <Text numberOfLines={1} style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
          {title}
        </Text>
      ) : null}
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_MARGIN, paddingTop: DEFAULT_SPACE}}>
        {images.map(({desc}, i) => (
          <PhotoButton key={i} photos={images} index={i} desc={desc} width={edge} height={edge}>
            {desc ? <Caption text={desc} /> : null}
          </PhotoButton>
        ))}
      </View>
    </DetailRow>
  );
}

/** Dark in both schemes: what lies under it may be white. */
function Caption({text}: {text: string}) {
  const {fontSizes} = useAppTheme();
  return (
    <View
      style={{
        position: 'absolute',
        bottom: 0,
        left: 0,
        right: 0,
        maxHeight: '100%',
        paddingHorizontal: DEFAULT_SPACE,
        paddingVertical: 3,
        borderBottomLeftRadius: BORDER_RADIUS_SM,
        borderBottomRightRadius: BORDER_RADIUS_SM,
        backgroundColor: 'rgba(0,0,0,0.6)',
      }}
    >
      <Text
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.5}
        style={{fontSize: fontSizes.xs, color: 'white'}}
      >
        {text}
      </Text>
    </View>
  );
}
