/*
 * Opens action sheets, confirmations, a map chooser and date pickers from a wall of buttons, and
 * shows the latest outcome as text at the top. One string says which window is open, and two more
 * say which variant of the question or the picker to show. The windows stay mounted and get their
 * visible flag by comparing that string, so no two of them are visible at once.
 */
import {useState, type ComponentProps} from 'react';
import {Text, View} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {MapUtils, type MapType} from '@/core/maps/MapUtils';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {TLActionSheetModal} from '@/ui/modals/TLActionSheetModal';
import {TLActionSheetModalConfirm} from '@/ui/modals/TLActionSheetModalConfirm';
import {TLActionSheetModalOpenMapApp} from '@/ui/modals/TLActionSheetModalOpenMapApp';
import {TLDatePickerModal} from '@/ui/modals/TLDatePickerModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const permission = {
  title: 'The app needs your permission to save photos',
  desc: '保存安装现场的照片需要相册权限。Photos of the installation are then kept in your album.',
};

/**
 * The names are button titles and the lookup keys for the question state. The entries cover a
 * title alone, a reason alone, both, neither, and a reason repeated 20 times to test scrolling or
 * clipping.
 */
const questions: Record<string, {title?: string; desc?: string}> = {
  Question: {title: 'Log out?'},
  'Question with a reason': permission,
  'Reason alone': {desc: permission.desc},
  'Endless question': {...permission, desc: permission.desc.repeat(20)},
  'Buttons alone': {},
};

/**
 * Seven days in milliseconds, 604,800,000, added to the present time.
 */
const inAWeek = () => new Date(Date.now() + 7 * 24 * 3600 * 1000);

/**
 * Partial, because the remaining props are given where the modal is rendered. The dates are worked
 * out once, when the module loads.
 */
const pickers: Record<string, Partial<ComponentProps<typeof TLDatePickerModal>>> = {
  Day: {},
  'Day and time': {mode: 'datetime'},
  'This week': {minimumDate: new Date(), maximumDate: inAWeek()},
};

export function SheetsSection() {
  const {colors} = useAppTheme();
  const [open, setOpen] = useState('');
  const [question, setQuestion] = useState(permission.title);
  const [picker, setPicker] = useState('Day');
  const [lastEvent, setLastEvent] = useState('nothing yet');
  // Resets the open window but leaves the chosen variant, so the content doesn't change while the
  // window is closing.
  const close = () => setOpen('');

  // Reports the attempt before waiting, so the text changes at once; if the call rejects, the
  // second message replaces it. The error is caught here because the caller discards the promise.
  const openMap = async (mapType: MapType) => {
    setLastEvent(`opens ${mapType}`);
    try {
      // Longitude comes before latitude: 121.4737 could not be a latitude, which ends at 90.
      await MapUtils.showAddressInMapApp(mapType, '上海市黄浦区人民大道 200 号', 121.4737, 31.2304);
    } catch {
      setLastEvent(`${mapType} is not installed`);
    }
  };

  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      <Text style={{color: colors.SecondaryLabelColor}}>Last event: {lastEvent}</Text>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_MARGIN}}>
        {Object.keys(questions).map((name) => (
          <TLButtonSubtle
            key={name}
            title={name}
            onPress={() => {
              // Picks the variant along with opening the window. React batches the two updates, so
              // the window doesn't appear with the previous question.
              setQuestion(name);
              setOpen('question');
            }}
          />
        ))}
        <TLButtonSubtle title="Any content" onPress={() => setOpen('sheet')} />
        <TLButtonSubtle title="Map app" onPress={() => setOpen('map')} />
        {Object.keys(pickers).map((name) => (
          <TLButtonSubtle
            key={name}
            colorScheme="primary"
            title={name}
            onPress={() => {
              // Works like the question above: the name selects the props in pickers, and 'date'
              // makes the modal visible.
              setPicker(name);
              setOpen('date');
            }}
          />
        ))}
      </View>

      <TLActionSheetModal
        visible={open === 'sheet'}
        title="Any content"
        onRequestClose={close}
        onDismiss={() => setLastEvent('the sheet has closed')}
      >
        <Text style={{color: colors.LabelColor}}>Press anywhere to close it.</Text>
      </TLActionSheetModal>
      <TLActionSheetModalConfirm
        {...questions[question]}
        visible={open === 'question'}
        onRequestClose={close}
        onPressConfirm={() => setLastEvent('confirmed')}
      />
      <TLActionSheetModalOpenMapApp
        visible={open === 'map'}
        onRequestClose={close}
        onPressMapType={(mapType) => void openMap(mapType)}
      />
      <TLDatePickerModal
        {...pickers[picker]}
        visible={open === 'date'}
        onRequestClose={close}
        onSubmitDate={(date) => setLastEvent(DateUtils.dateToString(date, 'YYYY-MM-DD HH:mm'))}
      />
    </View>
  );
}
