import {useState} from 'react';
import {Text, View} from 'react-native';
import {getCaption, type Photo} from '@/core/files/Photo';
import {DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TLFormItemListItemImagesProps = {
  title: string;
  images?: readonly (Photo & {remark?: string})[];
  numberOfColumns?: number;
};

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
        {images.map((image, place) => {
          const {remark} = image;
          const caption = getCaption(image, remark);
          const side = caption ? DESCRIBED_SIDE : tileSide;
          return (
            <View
              key={place}
              style={{
                flexDirection: 'row',
                gap: DEFAULT_SPACE,
                width: caption ? '100%' : undefined,
                paddingLeft: SPACE,
                marginBottom: DEFAULT_SPACE,
              }}
            >
              <PhotoButton
                photos={images}
                index={place}
                desc={remark}
                width={side}
                height={side}
                hasNameBeside
              />
              {caption ? (
                <Text numberOfLines={2} style={[small, {flex: 1, color: colors.LabelColor}]}>
                  {caption}
                </Text>
              ) : null}
            </View>
          );
        })}
      </View>
    </View>
  );
}
