import {Text, useWindowDimensions, View} from 'react-native';
import type {TLImageData} from '@/core/files/TLImageData';
import {DEFAULT_MARGIN, DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormField, type FormViewItemProps} from '../FormField';
import {FormItemContext} from '../rows/formItem';
import {IMAGE_COLUMNS} from './FormViewItemImagePicker';
import {TLFormImageItem} from './TLFormImageItem';
import {TLFormItemImagesRow} from './TLFormItemImagesRow';
import {useBrowseImages} from './useBrowseImages';

/** Pictures to look at. */
export class FormFieldImages extends FormField<TLImageData[]> {
  constructor(readonly props: {fieldName?: string; title?: string}) {
    super(props.fieldName);
  }

  override getFormViewItem() {
    return FormViewItemImages;
  }
}

function FormViewItemImages({formField, value: images = [], error}: FormViewItemProps<FormFieldImages>) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const side = getGridWidth(IMAGE_COLUMNS, DEFAULT_SPACE, useWindowDimensions().width);
  const browse = useBrowseImages(images);
  return (
    <TLFormItemImagesRow title={formField.props.title} error={error}>
      <View style={{flexDirection: 'row', flexWrap: 'wrap'}}>
        {images.map(({uri, previewUri}, place) => (
          <FormItemContext key={place} value={{title: t('form_item.photo', {number: place + 1})}}>
            <TLFormImageItem
              uri={previewUri || uri}
              width={side}
              height={side}
              marginLeft={DEFAULT_SPACE}
              marginBottom={DEFAULT_SPACE}
              onPress={() => browse(place)}
            />
          </FormItemContext>
        ))}
      </View>
      {images.length === 0 && (
        <Text
          style={{
            marginHorizontal: DEFAULT_MARGIN,
            marginBottom: DEFAULT_MARGIN,
            fontSize: fontSizes.md,
            color: colors.SecondaryLabelColor,
          }}
        >
          {t('form_view_item_images.no_images')}
        </Text>
      )}
    </TLFormItemImagesRow>
  );
}
