import {useIsFocused} from '@react-navigation/native';
import {useState, type ComponentType} from 'react';
import {Pressable, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {PermissionService} from '@/core/files/PermissionService';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useAppState} from '@/core/util/useAppState';
import {useLatest} from '@/core/util/useLatest';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {FittingText} from '@/ui/FittingText';
import {
  CameraOffOutlineIcon,
  LightbulbOffOutlineIcon,
  LightbulbOnOutlineIcon,
  LockIcon,
} from '@/ui/icons/AppIcons';
import type {IconProps} from '@/ui/icons/createIcon';
import {TLActionSheetModalConfirm} from '@/ui/modals/TLActionSheetModalConfirm';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {hasTorch} from './camera';
import {CameraPage} from './CameraPage';
import {useCameraAccess} from './useCameraAccess';
import {useNewCodes} from './useNewCodes';

const queryKey = ['CameraPage', 'InputBillCode'];

type ScanQRCodeViewProps = {
  /** A code is being worked on: the camera is off, and nothing shows. */
  pause: boolean;
  onCodeScanned: (text: string) => void;
};

/** Reads codes with the camera, or lets the user type them, also where the camera can't be used. */
export function ScanQRCodeView({pause, onCodeScanned}: ScanQRCodeViewProps) {
  const {t} = useTranslation('components');
  const isFocused = useIsFocused();
  const appState = useAppState();
  const [error, setError] = useState<string>();
  const [isTorchOn, setIsTorchOn] = useState(false);
  const isActive = isFocused && appState === 'active' && !pause;
  const {access, allow, explanation} = useCameraAccess(isActive && !error, setError);

  const [isLooking, setIsLooking] = useState(false);
  if (isLooking && !isActive) setIsLooking(false);
  const isNewCode = useNewCodes(isActive, isLooking);
  useScreenCallbackData<string>(queryKey, (typed) => {
    isNewCode(typed); // so that the camera doesn't read the same sheet once more
    onCodeScanned(typed);
  });
  const [isReadBefore, setIsReadBefore] = useState(false);
  if (isReadBefore && !isActive) setIsReadBefore(false);
  // Of the codes in one picture the last one stands. What the camera still reports once it is off doesn't count.
  const latest = useLatest({isActive, onCodeScanned});
  const read = (text: string) => {
    if (!text || !latest.current.isActive) return;
    setIsLooking(true); // also where a phone hasn't said so
    const isNew = isNewCode(text);
    setIsReadBefore(!isNew);
    if (isNew) latest.current.onCodeScanned(text);
  };

  const renderPage = () => {
    if (error)
      return <ErrorPage Icon={CameraOffOutlineIcon} message={error} onPress={() => setError(undefined)} />;
    if (access === 'missing')
      return <ErrorPage Icon={CameraOffOutlineIcon} message={t('scan_qr_code.error.no_camera')} />;
    if (access === 'refused' || access === 'blocked')
      return (
        <ErrorPage
          Icon={LockIcon}
          message={t('scan_qr_code.error.no_permission')}
          advice={t(`scan_qr_code.error.${access}`)}
          onPress={allow}
        />
      );
    if (!access || !isActive) return <View style={{flex: 1}} />;
    return (
      <CameraPage
        isTorchOn={isTorchOn}
        onStart={() => setIsLooking(true)}
        onCodeScanned={read}
        onError={setError}
      >
        {isReadBefore && <ReadBeforeNote />}
      </CameraPage>
    );
  };

  if (pause) return null;
  const canLight = hasTorch() && access === 'granted';
  return (
    <View style={{flex: 1}}>
      {renderPage()}
      <ManualInput isLowest={!canLight} />
      {canLight && <BottomToolBar isTorchOn={isTorchOn} onPress={() => setIsTorchOn(!isTorchOn)} />}
      <TLActionSheetModalConfirm
        {...explanation}
        title={t('scan_qr_code.error.request_permission', {permission: PermissionService.getName('camera')})}
        desc={t('scan_qr_code.error.request_permission_purpose', {
          purpose: PermissionService.getPurpose('camera'),
        })}
      />
    </View>
  );
}

type ErrorPageProps = {
  Icon: ComponentType<IconProps>;
  message: string;
  advice?: string;
  onPress?: () => void;
};

function ErrorPage({Icon, message, advice, onPress}: ErrorPageProps) {
  const {fontSizes} = useAppTheme();
  return (
    <Pressable
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: DEFAULT_MARGIN,
        padding: 2 * DEFAULT_MARGIN,
      }}
    >
      <Icon size={fontSizes['6xl']} color="white" />
      <Text style={{fontSize: fontSizes.md, color: 'white', textAlign: 'center'}}>{message}</Text>
      {advice && <Text style={{fontSize: fontSizes.sm, color: 'white', textAlign: 'center'}}>{advice}</Text>}
    </Pressable>
  );
}

/** Without it the scanner would seem to hang: the sheet that was just worked on still lies there. */
function ReadBeforeNote() {
  const {t} = useTranslation('components');
  const {fontSizes} = useAppTheme();
  return (
    <Text
      role="alert"
      aria-live="polite"
      style={{
        position: 'absolute',
        bottom: 0,
        left: 0,
        right: 0,
        padding: DEFAULT_MARGIN,
        backgroundColor: 'rgba(0,0,0,0.6)',
        fontSize: fontSizes.md,
        color: 'white',
        textAlign: 'center',
      }}
    >
      {t('scan_qr_code.read_before')}
    </Text>
  );
}

function ManualInput({isLowest}: {isLowest: boolean}) {
  const {t} = useTranslation('components');
  const {fontSizes} = useAppTheme();
  const {bottom} = useSafeAreaInsets();
  const navigation = useAppNavigation();
  return (
    <Pressable
      role="button"
      onPress={() => navigation.navigate('InputBillCode', {queryKey})}
      style={({pressed}) => ({
        minHeight: TOUCH_TARGET,
        justifyContent: 'center',
        padding: DEFAULT_MARGIN,
        marginBottom: isLowest ? bottom : 0,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <FittingText style={{fontSize: fontSizes.sm, color: 'white', textAlign: 'center'}}>
        {t('scan_qr_code.manual_input')}
      </FittingText>
    </Pressable>
  );
}

function BottomToolBar({isTorchOn, onPress}: {isTorchOn: boolean; onPress: () => void}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const Icon = isTorchOn ? LightbulbOffOutlineIcon : LightbulbOnOutlineIcon;
  const color = isTorchOn ? colorSchemeToColor('primary', 500) : colors.SecondaryLabelColor;
  return (
    <TLBottomToolBar>
      <Pressable
        role="button"
        onPress={onPress}
        style={({pressed}) => ({
          flex: 1,
          alignItems: 'center',
          gap: DEFAULT_SPACE,
          opacity: pressed ? 0.5 : 1,
        })}
      >
        <Icon size={fontSizes['3xl']} color={color} />
        <Text numberOfLines={1} style={{fontSize: fontSizes.xs, color}}>
          {t(isTorchOn ? 'scan_qr_code.torch.turn_off' : 'scan_qr_code.torch.turn_on')}
        </Text>
      </Pressable>
    </TLBottomToolBar>
  );
}
