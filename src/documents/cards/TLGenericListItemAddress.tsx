import {Text} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {MapMarkerOutlineIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLGenericListItemTitleDesc} from './TLGenericListItemTitleDesc';

export type TLGenericListItemAddressProps = {
  title?: string;
  address?: string | null;
  hasLatitudeAndLongitude?: boolean;
};

/** An address, marked when it can be found on a map. */
export function TLGenericListItemAddress({
  title,
  address,
  hasLatitudeAndLongitude,
}: TLGenericListItemAddressProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <TLGenericListItemTitleDesc
      title={title}
      renderDesc={(fontSize, color) => (
        <Text
          numberOfLines={3}
          style={{flex: 1, fontSize, color: address ? color : colors.PlaceholderTextColor}}
        >
          {address || t('document_list.generic.address.none')}
          {address && hasLatitudeAndLongitude ? <MapMarkerOutlineIcon /> : null}
        </Text>
      )}
    />
  );
}
