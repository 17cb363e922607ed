import {useState} from 'react';
import {View} from 'react-native';
import {accessoryTypes, accessoryTypeToName, type AccessoryType} from '@/core/files/AccessoryTypeUtils';
import type {PickedImage} from '@/core/files/ImageCropPickerUtils';
import type {PermissionKind} from '@/core/files/PermissionService';
import {isPicture} from '@/core/files/Photo';
import type {TLImageData} from '@/core/files/TLImageData';
import {useLatest} from '@/core/util/useLatest';
import {useLanguage} from '@/i18n/Localization';
import {getPhotoTitle} from '@/ui/images/PhotoButton';
import {ManyRows} from '@/ui/lists/ManyRows';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from '../rows/formItem';
import {TLFormImageAddButton} from './TLFormImageAddButton';
import {TLFormImageItem} from './TLFormImageItem';
import {TLFormImageItemWithMoreInfo} from './TLFormImageItemWithMoreInfo';
import {TLImagePickerModal} from './TLImagePickerModal';

export type ImageListOptions = {
  /** Off, there is room for one picture only. */
  multiple?: boolean;
  cropping?: boolean;
  useCompress?: boolean;
  /** With any of these the pictures stand one below the other, each with its inputs. */
  canInputRemark?: boolean;
  canInputWorkCenter?: boolean;
  canInputType?: boolean;
  availableTypes?: readonly AccessoryType[];
};

type ImageListProps = ImageListOptions & {
  images?: readonly TLImageData[];
  tileSide: number;
  /** Between the tiles. */
  space: number;
  /** The least for the tile that adds pictures; without it the tile is as wide as its texts. */
  addTileWidth?: number;
  /** Without it the pictures are only for looking. */
  onImagesChanged?: (images: TLImageData[]) => void;
};

const HEIGHT_WITH_INPUTS = 150;

/** Pictures and other files that the user adds, describes and removes. An unchanged picture stays the same object. */
export function ImageList(props: ImageListProps) {
  const {images = [], multiple = true, cropping = false, useCompress = true, tileSide, space} = props;
  const {canInputRemark, canInputWorkCenter, canInputType, availableTypes = accessoryTypes} = props;
  useLanguage();
  const {fontSizes} = useAppTheme();
  const [source, setSource] = useState<PermissionKind>();
  const [isPicking, setIsPicking] = useState(false);

  // The keyboard may hand over its last word while the camera is open already.
  const latest = useLatest(props);
  const update = (change: (images: readonly TLImageData[]) => TLImageData[]) =>
    latest.current.onImagesChanged?.(change(latest.current.images ?? []));

  const add = (picked: PickedImage[]) => {
    const [firstType] = canInputType ? availableTypes : [];
    const type = firstType && accessoryTypeToName(firstType);
    update((before) => [...before, ...picked.map((image) => image.with({remark: '', type}))]);
  };
  const remove = (image: TLImageData) =>
    update((before) => before.filter(({uniqueId}) => uniqueId !== image.uniqueId));
  const describe = (image: TLImageData, details: Parameters<TLImageData['with']>[0]) =>
    update((before) => before.map((one) => (one.uniqueId === image.uniqueId ? one.with(details) : one)));
  const canChange = Boolean(props.onImagesChanged);
  const hasInputs = canInputRemark || canInputWorkCenter || canInputType;
  return (
    <View style={!hasInputs && {flexDirection: 'row', flexWrap: 'wrap'}}>
      <ManyRows
        rows={images}
        usualHeight={hasInputs ? HEIGHT_WITH_INPUTS : tileSide / 4}
        renderRow={(image, index) => {
          const {uri, previewUri} = image;
          const title = getPhotoTitle(image, index);
          const photo = {
            photos: images,
            index,
            uri: previewUri || uri,
            resizeMode: 'contain',
            preventDownload: true,
          } as const;
          const onPressClose = () => remove(image);
          return (
            <FormItemContext key={image.uniqueId} value={{title}}>
              {hasInputs ? (
                <TLFormImageItemWithMoreInfo
                  {...{photo, uri, onPressClose}}
                  {...{canInputRemark, canInputWorkCenter, canInputType, availableTypes}}
                  fileName={isPicture(image) ? undefined : title}
                  remark={image.remark}
                  wcId={image.wcId}
                  wcName={image.wcName}
                  type={image.type}
                  onRemarkChange={(remark) => describe(image, {remark})}
                  onWorkCenterChange={(wcId, wcName) => describe(image, {wcId, wcName})}
                  onTypeChange={(type) => describe(image, {type})}
                />
              ) : (
                <TLFormImageItem
                  photo={photo}
                  onPressClose={canChange ? onPressClose : undefined}
                  width={tileSide}
                  height={tileSide}
                  marginLeft={space}
                  marginBottom={space}
                />
              )}
            </FormItemContext>
          );
        }}
      />
      {canChange && (multiple || images.length === 0) && (
        <TLFormImageAddButton
          minWidth={hasInputs ? undefined : props.addTileWidth}
          height={tileSide}
          marginLeft={space}
          marginRight={hasInputs ? space : 0}
          marginBottom={space}
          fontSize={hasInputs ? fontSizes.sm : fontSizes.xs}
          onPress={(pressed) => {
            setSource(pressed);
            setIsPicking(true);
          }}
        />
      )}
      <TLImagePickerModal
        visible={isPicking}
        selectedPermissionType={source}
        {...{multiple, cropping, useCompress}}
        onRequestClose={() => setIsPicking(false)}
        onPickedImages={add}
      />
    </View>
  );
}
