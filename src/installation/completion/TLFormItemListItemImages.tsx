import {useState} from 'react';
import {Pressable, Text, View} from 'react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLImage} from '@/ui/images/TLImage';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type Photo = {uri: string; previewUri?: string; remark?: string};

type TLFormItemListItemImagesProps = {title: string; images?: readonly Photo[]; numberOfColumns?: number};

const SPACE = 3;
/** Beside its remark. */
const DESCRIBED_SIDE = 80;

/** The pictures of one line among the items of a document, to look at. */
export function TLFormItemListItemImages({
  title,
  images = [],
  numberOfColumns = 3,
}: TLFormItemListItemImagesProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const open = useOpenScreen();
  const [tileSide, setTileSide] = useState(35);
  const small = {fontSize: fontSizes.sm, color: colors.SecondaryLabelColor};
  return (
    <View style={{flexDirection: 'row'}}>
      <Text numberOfLines={1} style={[small, {flexShrink: 1}]}>
        {title}
      </Text>
      {images.length === 0 && (
        <Text numberOfLines={1} style={small}>
          {t('form_item_list_item_images.no_images')}
        </Text>
      )}
      <View
        style={{flex: 1, flexDirection: 'row', flexWrap: 'wrap'}}
        onLayout={({nativeEvent}) =>
          setTileSide(getGridWidth(numberOfColumns, SPACE, nativeEvent.layout.width))
        }
      >
        {images.map(({previewUri, remark}, place) => {
          const side = remark ? DESCRIBED_SIDE : tileSide;
          return (
            <Pressable
              key={place}
              role="button"
              accessibilityLabel={t('form_item.photo', {number: place + 1})}
              onPress={() =>
                open('PhotoBrowser', {photos: images.map((image) => image.uri), initialIndex: place})
              }
              style={({pressed}) => ({
                flexDirection: 'row',
                gap: DEFAULT_SPACE,
                width: remark ? '100%' : undefined,
                paddingLeft: SPACE,
                marginBottom: DEFAULT_SPACE,
                opacity: pressed ? 0.5 : 1,
              })}
            >
              <TLImage source={{uri: previewUri}} style={{width: side, height: side, borderRadius: 4}} />
              {remark ? (
                <Text numberOfLines={2} style={[small, {flex: 1, color: colors.LabelColor}]}>
                  {remark}
                </Text>
              ) : null}
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}
