import {Pressable, Text, View} from 'react-native';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {countWithUnit} from '@/documents/display/measureUnits';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {RegisterProject} from './RegisterInfo';

type TLDengJiChanLiangProjectItemProps = {project: RegisterProject; onPress: () => void};

/** An item of the order. Its picture can be looked at, too. */
export function TLDengJiChanLiangProjectItem({project, onPress}: TLDengJiChanLiangProjectItemProps) {
  const {t} = useTranslation('components');
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const {makeTypeName, amount, unit, finishedContent, imageSmall, imageBig} = project;
  const image = {
    uri: LoginDataServiceUtils.getFileUri(imageBig),
    previewUri: LoginDataServiceUtils.getFileUri(imageSmall),
  };
  return (
    <View
      style={{
        flexDirection: 'row',
        gap: DEFAULT_MARGIN,
        padding: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <Pressable
        role="button"
        onPress={onPress}
        style={({pressed}) => ({flex: 1, gap: DEFAULT_SPACE, opacity: pressed ? 0.5 : 1})}
      >
        <Text style={{fontSize: fontSizes.md, fontWeight: 'bold', color: colors.LabelColor}}>
          {makeTypeName}
          {amount && unit ? (
            <Text style={{fontSize: fontSizes.sm, color: readableColor('primary', theme)}}>
              {` ${countWithUnit(amount, unit)}`}
            </Text>
          ) : null}
        </Text>
        <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
          {finishedContent || t('dengji_chanliang.project.no_content')}
        </Text>
      </Pressable>
      {(image.uri || image.previewUri) && <PhotoButton photos={[image]} />}
      <TLSeparatorLine />
    </View>
  );
}
