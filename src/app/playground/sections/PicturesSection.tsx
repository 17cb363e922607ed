/*
 * Tries picture inputs in three places: in a form on its own screen, directly in a list row, and
 * as a bare window that asks for the source. The form's data comes back through a query key and is
 * listed at the bottom as upload results. The next form starts from that data, so a round trip can
 * be repeated.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import type {TLImageData} from '@/core/files/TLImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {TLFormItemListItemImagePicker} from '@/forms/images/TLFormItemListItemImagePicker';
import {TLImagePickerModal} from '@/forms/images/TLImagePickerModal';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/**
 * The keys must match the field names in PicturesForm, since the submitted object is read back
 * under this type.
 */
type Pictures = {vouchers?: TLImageData[]; sample?: TLImageData[]; accessories?: TLImageData[]};

class PicturesForm extends Form<Pictures> {
  override getFields() {
    return [
      new FormFieldImagePicker({fieldName: 'vouchers', title: 'Vouchers', required: true, maxImageCount: 3}),
      new FormFieldImagePicker({fieldName: 'sample', title: 'One picture', multiple: false}),
      new FormFieldImagePicker({
        fieldName: 'accessories',
        title: 'With all inputs',
        canInputRemark: true,
        canInputWorkCenter: true,
        canInputType: true,
      }),
    ];
  }
}

/**
 * Navigation and useScreenCallbackData must use the same key, or the submitted pictures would not
 * find their way back here. As a module constant, it is also the same array on each render.
 */
const queryKey = ['PicturesSection'];

/** Pictures in forms. The form keeps what was submitted last. */
export function PicturesSection() {
  const {colors} = useAppTheme();
  const navigation = useAppNavigation();
  // Starts as an empty object, so the first form opens without pictures and no result texts are
  // shown.
  const [submitted, setSubmitted] = useState<Pictures>({});
  // Shared by the two row pickers, so a picture added in one appears in the other as well.
  const [images, setImages] = useState<TLImageData[]>([]);
  const [isPicking, setIsPicking] = useState(false);
  const [lastEvent, setLastEvent] = useState('');
  useScreenCallbackData<Pictures>(queryKey, setSubmitted);
  // The form is created on the press, not on render, and so takes the pictures submitted last. A
  // form that is already open isn't affected by later changes.
  const openForm = () =>
    navigation.navigate('Form', {
      title: 'Pictures',
      form: new PicturesForm(submitted),
      queryKey,
      uploadImages: true,
    });
  // Carries the value together with its setter, so both pickers are bound to the same list by one
  // spread.
  const picker = {images, onImagesChanged: setImages};
  // On dismissal the updater appends to the latest event text, even if the pick was reported just
  // before: 'picked 2' becomes 'picked 2, closed'. Setting a plain string would lose the count.
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      <TLButtonSubtle title="Open a form" onPress={openForm} />
      <View style={{padding: DEFAULT_MARGIN, backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
        <TLFormItemListItemImagePicker title="Completion Images: " hasRequiredFlag {...picker} />
        <TLFormItemListItemImagePicker title="With remarks: " canInputRemark {...picker} />
      </View>
      <TLButtonSubtle title="Ask for the source" onPress={() => setIsPicking(true)} />
      <Text style={{color: colors.SecondaryLabelColor}}>{lastEvent}</Text>
      <TLImagePickerModal
        visible={isPicking}
        onRequestClose={() => setIsPicking(false)}
        onPickedImages={(picked) => setLastEvent(`picked ${picked.length}`)}
        onDismiss={() => setLastEvent((event) => `${event}, closed`)}
      />
      {Object.values(submitted).map((list, index) => (
        <Text key={index} style={{color: colors.LabelColor}}>
          {JSON.stringify(imageDatasToUploadSuccessResults(list), undefined, 1)}
        </Text>
      ))}
    </View>
  );
}
