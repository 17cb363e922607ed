import {useContext} from 'react';
import {View} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {LowPressable} from '@/ui/buttons/LowPressable';
import {CloseIcon} from '@/ui/icons/AppIcons';
import {PhotoButton, type PhotoButtonProps} from '@/ui/images/PhotoButton';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from '../rows/formItem';

type TLFormImageItemProps = {
  photo: PhotoButtonProps;
  width: number;
  height: number;
  marginLeft?: number;
  marginBottom?: number;
  /** Without it the picture is only for looking. */
  onPressClose?: () => void;
};

const REMOVE_SIZE = 28;

/** A picture as a tile, mostly with a button that removes it. */
export function TLFormImageItem({photo, onPressClose, ...place}: TLFormImageItemProps) {
  const {t} = useTranslation('components');
  const {fontSizes} = useAppTheme();
  const {title} = useContext(FormItemContext);
  return (
    <View style={place}>
      <PhotoButton
        {...photo}
        width={place.width - 2 * DEFAULT_SPACE}
        height={place.height - 2 * DEFAULT_SPACE}
        style={{padding: DEFAULT_SPACE}}
      />
      {onPressClose && (
        <LowPressable
          height={REMOVE_SIZE}
          beside={(TOUCH_TARGET - REMOVE_SIZE) / 2}
          role="button"
          accessibilityLabel={`${t('form_item.clear')} ${title}`}
          onPress={onPressClose}
          style={({pressed}) => ({
            position: 'absolute',
            top: 0,
            right: 0,
            width: REMOVE_SIZE,
            height: REMOVE_SIZE,
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: REMOVE_SIZE / 2,
            backgroundColor: colorSchemeToColor('danger'),
            opacity: pressed ? 0.5 : 1,
          })}
        >
          <CloseIcon size={fontSizes.md} color="white" />
        </LowPressable>
      )}
    </View>
  );
}
