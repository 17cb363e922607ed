import {Text, useWindowDimensions} from 'react-native';
import type {TLImageData} from '@/core/files/TLImageData';
import {DEFAULT_MARGIN, DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormField, type FormViewItemProps} from '../FormField';
import {IMAGE_COLUMNS} from './FormViewItemImagePicker';
import {ImageList} from './ImageList';
import {TLFormItemImagesRow} from './TLFormItemImagesRow';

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
  return (
    <TLFormItemImagesRow title={formField.props.title} error={error}>
      <ImageList images={images} tileSide={side} space={DEFAULT_SPACE} />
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
