import {useEffect, useRef, useState, type ReactNode} from 'react';
import {ActivityIndicator, Text, View} from 'react-native';
import {ImageCropPickerUtils, PickingError, type PickedImage} from '@/core/files/ImageCropPickerUtils';
import {PermissionService, type PermissionKind} from '@/core/files/PermissionService';
import {DEFAULT_MARGIN, MAX_CONTENT_WIDTH} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {DialogStatusView} from '@/ui/modals/DialogStatusView';
import {ModalWindow} from '@/ui/modals/ModalWindow';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {getPermission} from './getPermission';

type PickerOptions = {
  /** Without it the user is asked for camera or album first. */
  selectedPermissionType?: PermissionKind;
  multiple?: boolean;
  cropping?: boolean;
  useCompress?: boolean;
  croppingWidth?: number;
  croppingHeight?: number;
  onRequestClose: () => void;
  onPickedImages: (images: PickedImage[]) => void;
};

type TLImagePickerModalProps = PickerOptions & {
  visible: boolean;
  /** Runs once the window has gone, when another can open. */
  onDismiss?: () => void;
};

/** Leads to the camera or the album: asks which, asks for the camera's permission, and hands back the pictures. */
export function TLImagePickerModal({visible, onDismiss, ...options}: TLImagePickerModalProps) {
  /** Chosen pictures are being brought to their size: an impatient tap would lose them. */
  const isFitting = useRef(false);
  const close = () => {
    if (!isFitting.current) options.onRequestClose();
  };
  return (
    <ModalWindow visible={visible} onRequestClose={close} onPressOutside={close} onClosed={onDismiss}>
      {visible && <ModalView {...options} onFitting={(is) => void (isFitting.current = is)} />}
    </ModalWindow>
  );
}

type Shown =
  | {step: 'choose' | 'wait'}
  | {step: 'explain'; source: PermissionKind; onConfirm: () => void}
  | {step: 'fail'; error: unknown};

/** One opening of the window. Once it has been closed, whatever still comes is ignored. */
function ModalView({
  selectedPermissionType,
  onRequestClose,
  onPickedImages,
  onFitting,
  ...wishes
}: PickerOptions & {onFitting: (isFitting: boolean) => void}) {
  const {t} = useTranslation('components');
  const [shown, setShown] = useState<Shown>({step: selectedPermissionType ? 'wait' : 'choose'});
  const isOpen = useRef(false);

  const pick = (source: PermissionKind) => {
    const {multiple = false, useCompress = false, cropping = false, croppingWidth, croppingHeight} = wishes;
    const size = [croppingWidth, croppingHeight] as const;
    const options = {
      ...ImageCropPickerUtils.getPickImageOptions(multiple, useCompress, cropping, ...size),
      onChosen: () => onFitting(isOpen.current),
    };
    const picking =
      source === 'camera'
        ? ImageCropPickerUtils.openCamera(options)
        : ImageCropPickerUtils.openPicker(options);
    return picking.finally(() => onFitting(false));
  };
  const add = (images: PickedImage[]) => {
    if (isOpen.current && images.length > 0) onPickedImages(images);
  };
  const start = (source: PermissionKind) => {
    const explain = () => new Promise<void>((onConfirm) => setShown({step: 'explain', source, onConfirm}));
    // The album's own chooser hands over what the user chooses, and needs no permission.
    const ready = source === 'camera' ? getPermission(source, explain) : Promise.resolve();
    ready
      .then(() => (isOpen.current ? pick(source) : []))
      .then((images) => {
        add(images);
        if (isOpen.current) onRequestClose();
      })
      .catch((error) => {
        if (error instanceof PickingError) add(error.images);
        setShown({step: 'fail', error});
      });
  };

  useEffect(() => {
    isOpen.current = true;
    if (selectedPermissionType) start(selectedPermissionType);
    return () => {
      isOpen.current = false;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each opening
  }, []);

  const choose = (source: PermissionKind) => {
    setShown({step: 'wait'});
    start(source);
  };
  switch (shown.step) {
    case 'wait':
      return <ActivityIndicator color="white" />;
    case 'fail':
      return (
        <DialogStatusView
          status="fail"
          desc={StringUtils.errorToErrorMessage(shown.error)}
          onClose={onRequestClose}
        />
      );
    case 'choose':
      return (
        <Sheet>
          <TLButtonSubtle title={t('image_picker_modal.take_photo')} onPress={() => choose('camera')} />
          <TLButtonSubtle
            title={t('image_picker_modal.choose_from_gallery')}
            onPress={() => choose('storage')}
          />
        </Sheet>
      );
    case 'explain':
      return (
        <Explanation
          source={shown.source}
          onConfirm={() => {
            setShown({step: 'wait'});
            shown.onConfirm();
          }}
          onCancel={onRequestClose}
        />
      );
  }
}

type ExplanationProps = {source: PermissionKind; onConfirm: () => void; onCancel: () => void};

/** Says what the permission is for, before the phone asks for it. */
function Explanation({source, onConfirm, onCancel}: ExplanationProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const permission = PermissionService.getName(source);
  const purpose = PermissionService.getPurpose(source);
  return (
    <Sheet>
      <Text style={{fontSize: fontSizes.lg, fontWeight: 'bold', color: colors.LabelColor}}>
        {t('image_picker_modal.permission_required', {permission})}
      </Text>
      <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
        {t('image_picker_modal.permission_purpose', {purpose})}
      </Text>
      <TLButtonSubtle title={t('image_picker_modal.confirm')} onPress={onConfirm} />
      <TLButtonOutline title={t('image_picker_modal.cancel')} colorScheme="muted" onPress={onCancel} />
    </Sheet>
  );
}

function Sheet({children}: {children: ReactNode}) {
  return (
    <View style={{flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end'}}>
      <TLBottomToolBar paddingTop={DEFAULT_MARGIN}>
        <View style={{flex: 1, maxWidth: MAX_CONTENT_WIDTH, marginHorizontal: 'auto', gap: DEFAULT_MARGIN}}>
          {children}
        </View>
      </TLBottomToolBar>
    </View>
  );
}
