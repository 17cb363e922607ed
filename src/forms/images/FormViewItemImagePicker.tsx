import {useState} from 'react';
import {useWindowDimensions} from 'react-native';
import type {TLImageData} from '@/core/files/TLImageData';
import {DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import type {FormViewItemProps} from '../FormField';
import type {FormFieldImagePicker} from './FormFieldImagePicker';
import {ImageList} from './ImageList';
import {TLFormItemImagesRow} from './TLFormItemImagesRow';

export const IMAGE_COLUMNS = 4;

export function FormViewItemImagePicker({
  formField,
  value,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldImagePicker>) {
  const {title, required, ...options} = formField.props;
  const {width} = useWindowDimensions();
  const tileSide = getGridWidth(IMAGE_COLUMNS, DEFAULT_SPACE, width);
  const [ownError, setOwnError] = useState<string>();
  const change = (images: TLImageData[]) => {
    setOwnError(undefined);
    try {
      onChangeValue(images);
      onTouched();
    } catch (failure) {
      // The list stays as it was: a rule of the form could not go on with the new one.
      setOwnError(StringUtils.errorToErrorMessage(failure));
    }
  };
  return (
    <TLFormItemImagesRow title={title} required={required} error={error ?? ownError}>
      <ImageList
        {...options}
        images={value}
        tileSide={tileSide}
        space={DEFAULT_SPACE}
        addTileWidth={tileSide}
        onImagesChanged={change}
      />
    </TLFormItemImagesRow>
  );
}
