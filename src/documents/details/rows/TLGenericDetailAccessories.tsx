import {Pressable, Text, useWindowDimensions, View} from 'react-native';
import type {AccessoryModel} from '@/core/files/AccessoryModel';
import {accessoryTypeToName} from '@/core/files/AccessoryTypeUtils';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {FileSymbol} from '@/ui/images/FileSymbol';
import {FramedPicture} from '@/ui/images/FramedPicture';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {openInBrowser} from '@/ui/modals/openLink';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DetailItemOf} from '../GenericDetail';
import {DetailRow, type DetailRowSpace} from './DetailRow';

type TLGenericDetailAccessoriesProps = Omit<DetailItemOf<'Accessories'>, 'type'> & DetailRowSpace;

/** The files of a document. A press shows a picture large; any other file opens in the browser. */
export function TLGenericDetailAccessories({data, avoidDownload, ...space}: TLGenericDetailAccessoriesProps) {
  const navigation = useAppNavigation();
  const overlay = useLoadingModal();

  const open = ({filePath, isImage}: AccessoryModel) => {
    const address = LoginDataServiceUtils.getFileUri(filePath);
    if (!address) return;
    if (!isImage) {
      openInBrowser(overlay, address);
      return;
    }
    const photos = data
      .filter((accessory) => accessory.isImage)
      .map((accessory) => LoginDataServiceUtils.getFileUri(accessory.filePath))
      .filter((uri) => uri !== undefined);
    const initialIndex = photos.indexOf(address);
    navigation.navigate('PhotoBrowser', {photos, initialIndex, preventDownload: avoidDownload});
  };
  return (
    <DetailRow {...space}>
      {data.map((accessory, i) => {
        const isLast = i === data.length - 1;
        const style = {paddingTop: i ? DEFAULT_MARGIN : 0, paddingBottom: isLast ? 0 : DEFAULT_MARGIN};
        const content = (
          <>
            <AccessoryView accessory={accessory} />
            {!isLast && <TLSeparatorLine left={0} right={0} />}
          </>
        );
        return accessory.isImage || !avoidDownload ? (
          <Pressable
            key={i}
            role="button"
            onPress={() => open(accessory)}
            style={({pressed}) => [style, {opacity: pressed ? 0.5 : 1}]}
          >
            {content}
          </Pressable>
        ) : (
          <View key={i} style={style}>
            {content}
          </View>
        );
      })}
      <TLLoadingModal controller={overlay} />
    </DetailRow>
  );
}

function AccessoryView({accessory}: {accessory: AccessoryModel}) {
  const {filePath, smallImg, isImage} = accessory;
  if (isImage && !smallImg) {
    return (
      <View style={{gap: DEFAULT_SPACE}}>
        <LargePicture uri={LoginDataServiceUtils.getFileUri(filePath)} />
        <AccessoryInfo accessory={accessory} />
      </View>
    );
  }
  return (
    <View style={{flexDirection: 'row', gap: DEFAULT_MARGIN}}>
      {isImage ? <FramedPicture uri={LoginDataServiceUtils.getFileUri(smallImg)} /> : <FileSymbol />}
      <View style={{flex: 1}}>
        <AccessoryInfo accessory={accessory} />
      </View>
    </View>
  );
}

function LargePicture({uri}: {uri?: string}) {
  const width = useWindowDimensions().width - 4 * DEFAULT_MARGIN;
  return <FramedPicture uri={uri} width={width} height={Math.floor((width / 16) * 9)} />;
}

function AccessoryInfo({accessory}: {accessory: AccessoryModel}) {
  const {colors, fontSizes} = useAppTheme();
  const {fileName, fileDesc, wcName, accType, createrName, uploadTime} = accessory;
  const lines = [
    createrNameAndTime(createrName, uploadTime),
    StringUtils.join(
      ' ',
      wcName && t('components:generic_detail_accessories.work_center') + wcName,
      accType && t('components:generic_detail_accessories.type') + accessoryTypeToName(accType),
    ),
  ];
  const color = colors.SecondaryLabelColor;
  return (
    <View style={{gap: DEFAULT_SPACE}}>
      <Text style={{fontSize: fontSizes.sm, fontWeight: 'bold', color: colors.LabelColor}}>{fileName}</Text>
      {lines.map(
        (line, i) =>
          line && (
            <Text key={i} style={{fontSize: fontSizes.xs, color}}>
              {line}
            </Text>
          ),
      )}
      {fileDesc ? <Text style={{fontSize: fontSizes.sm, color}}>{fileDesc}</Text> : null}
    </View>
  );
}

function createrNameAndTime(name?: string, time?: string) {
  if (name && time) return t('components:generic_detail_accessories.uploaded_by_at', {name, time});
  if (name) return t('components:generic_detail_accessories.uploaded_by', {name});
  return time && t('components:generic_detail_accessories.uploaded_at', {time});
}
