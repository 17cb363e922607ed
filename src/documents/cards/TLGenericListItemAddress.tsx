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
      renderDesc={() =>
        address ? (
          <>
            {address}
            {hasLatitudeAndLongitude && <MapMarkerOutlineIcon />}
          </>
        ) : (
          <Text style={{color: colors.SecondaryLabelColor}}>{t('document_list.generic.address.none')}</Text>
        )
      }
    />
  );
}
