import {useContext, useState} from 'react';
import {Text, View} from 'react-native';
import {accessoryTypes, accessoryTypeToName, type AccessoryType} from '@/core/files/AccessoryTypeUtils';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {PhotoButton, type PhotoButtonProps} from '@/ui/images/PhotoButton';
import {TLSegmentedControl2} from '@/ui/inputs/TLSegmentedControl2';
import {TLTextInput} from '@/ui/inputs/TLTextInput';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from '../rows/formItem';
import {TLFormItemClearButton} from '../rows/TLFormItemClearButton';
import {WorkCenterOfImage, type WorkCenterOfImageProps} from './WorkCenterOfImage';

type TLFormImageItemWithMoreInfoProps = WorkCenterOfImageProps & {
  photo: PhotoButtonProps;
  /** Of a file that is no picture. */
  fileName?: string;
  canInputRemark?: boolean;
  canInputWorkCenter?: boolean;
  canInputType?: boolean;
  remark?: string;
  /** By its name in the user's language, like the type that `onTypeChange` gives. */
  type?: string;
  availableTypes?: readonly AccessoryType[];
  onPressClose: () => void;
  onRemarkChange?: (remark: string) => void;
  onTypeChange?: (type: string) => void;
};

/** A picture as a line, with what the user tells of it. */
export function TLFormImageItemWithMoreInfo({
  photo,
  fileName,
  canInputRemark,
  canInputWorkCenter,
  canInputType,
  remark,
  type,
  availableTypes = accessoryTypes,
  onPressClose,
  onRemarkChange,
  onTypeChange,
  ...workCenter
}: TLFormImageItemWithMoreInfoProps) {
  const {t} = useTranslation('business');
  const {colors, fontSizes} = useAppTheme();
  const {title} = useContext(FormItemContext);
  const [typeNames] = useState(() => availableTypes.map(accessoryTypeToName));
  const remarkHint = t('form_image_item.remark_placeholder');
  return (
    <View style={{flexDirection: 'row', alignItems: 'center', paddingLeft: DEFAULT_MARGIN}}>
      <PhotoButton {...photo} hasNameBeside />
      <View
        style={{flex: 1, gap: DEFAULT_SPACE, marginLeft: DEFAULT_MARGIN, paddingVertical: DEFAULT_MARGIN}}
      >
        {fileName ? (
          <Text style={{fontSize: fontSizes.sm, fontWeight: 'bold', color: colors.LabelColor}}>
            {fileName}
          </Text>
        ) : null}
        {canInputRemark && (
          <TLTextInput
            accessibilityLabel={`${remarkHint} ${title}`}
            placeholder={remarkHint}
            value={remark}
            clearButton={false}
            searchButton={false}
            style={{backgroundColor: colors.GroupedBackgroundColor}}
            onChangeText={onRemarkChange}
          />
        )}
        {canInputWorkCenter && <WorkCenterOfImage {...workCenter} />}
        {canInputType && (
          <TLSegmentedControl2
            values={typeNames}
            selectedIndex={typeNames.indexOf(type ?? '')}
            onPress={(name) => onTypeChange?.(name)}
          />
        )}
      </View>
      <TLFormItemClearButton marginRight={0} onPress={onPressClose} />
      <TLSeparatorLine />
    </View>
  );
}
