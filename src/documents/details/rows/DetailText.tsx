import {setStringAsync} from 'expo-clipboard';
import {useState, type ComponentType, type ReactNode} from 'react';
import {Text, type StyleProp, type TextProps, type TextStyle} from 'react-native';
import {isPhoto} from '@/core/files/AccessoryModel';
import {MapUtils, type MapType} from '@/core/maps/MapUtils';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {useTranslation} from '@/i18n/useTranslation';
import {LowPressable} from '@/ui/buttons/LowPressable';
import {FittingText} from '@/ui/FittingText';
import {
  CopyIcon,
  FileDocumentIcon,
  MailOutlineIcon,
  MapMarkedAltIcon,
  OpenInNewIcon,
  PhoneIcon,
} from '@/ui/icons/AppIcons';
import {openInBrowser, openLink} from '@/ui/modals/openLink';
import {TLActionSheetModalOpenMapApp} from '@/ui/modals/TLActionSheetModalOpenMapApp';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useToast} from '@/ui/toasts/useToast';
import type {DetailCapability} from '../GenericDetail';

type DetailTextProps = {
  /** Stands before the value, in the same text. */
  title?: ReactNode;
  value: string;
  /** Shown instead of the value. A press acts on the value all the same. */
  label?: string;
  capability?: DetailCapability;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
};

/** A text of a document. One with a capability is a button, marked with what it does. */
export function DetailText({capability, ...text}: DetailTextProps) {
  if (capability) return <PressableText {...text} capability={capability} />;
  const {title, value, label, numberOfLines, style} = text;
  return (
    <Line isWhole={isCode(label || value, title)} numberOfLines={numberOfLines} style={style}>
      {title}
      {label || value}
    </Line>
  );
}

/** A code or number by itself, such as a tax number, gets smaller rather than broken: it is copied and read out. */
const isCode = (value: string, title: ReactNode) => !title && /^(?=.*\d)[\w-]{1,20}$/.test(value);

const Line = ({isWhole, ...text}: TextProps & {isWhole: boolean}) =>
  isWhole ? <FittingText {...text} /> : <Text {...text} />;

const icons: Record<DetailCapability, ComponentType> = {
  call: PhoneIcon,
  copy: CopyIcon,
  mailto: MailOutlineIcon,
  browse: OpenInNewIcon,
  asAttachFile: FileDocumentIcon,
  openInMapApp: MapMarkedAltIcon,
};

/** Keeps the mark on the line of the last word. */
const NO_BREAK = '\u00a0';

function PressableText({
  title,
  value,
  label,
  capability,
  numberOfLines,
  style,
}: DetailTextProps & {capability: DetailCapability}) {
  const {t} = useTranslation('components');
  const navigation = useAppNavigation();
  const toast = useToast();
  const overlay = useLoadingModal();
  const [isChoosingMap, setIsChoosingMap] = useState(false);

  const copy = async () => {
    if (await setStringAsync(value)) toast.show({message: t('generic_detail_title_desc.copy_success')});
  };
  const browse = () => {
    const address = /^https?:\/\//i.test(value) ? value : `http://${value}`;
    if (isPhoto(address)) navigation.navigate('PhotoBrowser', {photos: [address]});
    else openInBrowser(overlay, address);
  };
  const openMap = async (mapType: MapType) => {
    try {
      await MapUtils.showAddressInMapApp(mapType, value);
    } catch {
      const appName = MapUtils.getMapNameWithMapType(mapType) ?? mapType;
      toast.showError(t('generic_detail_title_desc.map_app_error', {appName}));
    }
  };
  const actions: Record<DetailCapability, () => void> = {
    call: () => openLink(`tel:${value}`),
    mailto: () => openLink(`mailto:${value}`),
    copy: () => void copy(),
    browse,
    asAttachFile: browse,
    openInMapApp: () => {
      const mapType = TLCustomDataService.customData?.defaultMapType;
      if (mapType) void openMap(mapType);
      else setIsChoosingMap(true);
    },
  };

  const isFile = capability === 'asAttachFile'; // its address says nothing to a reader
  const shown = isFile ? t('generic_detail_title_desc.preview_file').trimEnd() : label || value;
  const Icon = icons[capability];
  return (
    <>
      <LowPressable
        beside={0}
        role="button"
        accessibilityLabel={isFile ? shown : t(`generic_detail_text.${capability}`, {text: shown})}
        onPress={actions[capability]}
        style={({pressed}) => ({opacity: pressed ? 0.5 : 1})}
      >
        <Line isWhole={isCode(shown, title)} numberOfLines={numberOfLines} style={style}>
          {title}
          {shown}
          {NO_BREAK}
          <Icon />
        </Line>
      </LowPressable>
      {capability === 'openInMapApp' && (
        <TLActionSheetModalOpenMapApp
          visible={isChoosingMap}
          onRequestClose={setIsChoosingMap}
          onPressMapType={(mapType) => void openMap(mapType)}
        />
      )}
      {(isFile || capability === 'browse') && <TLLoadingModal controller={overlay} />}
    </>
  );
}
