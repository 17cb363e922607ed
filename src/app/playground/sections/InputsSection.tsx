/*
 * Puts text inputs, segmented controls and switches on one page, with local state behind the ones
 * that can change. The search input and the segmented control with Chinese labels report to one
 * event text, shown below the search input, where a newer event replaces the older one. Inputs
 * without a handler, such as the remarks, keep their text out of this component's state.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLSegmentedControl} from '@/ui/inputs/TLSegmentedControl';
import {TLSegmentedControl2} from '@/ui/inputs/TLSegmentedControl2';
import {TLSwitch} from '@/ui/inputs/TLSwitch';
import {TLTextInput} from '@/ui/inputs/TLTextInput';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/**
 * The labels double as values: the component stores the chosen label and looks up its position
 * again, so no label may occur twice.
 */
const spans = ['Today', 'Yesterday', 'Last 7 days', 'Unlimited'];

export function InputsSection() {
  const {colors} = useAppTheme();
  const [text, setText] = useState<string>();
  // Kept as a label, not an index. 'Unlimited' gives spans.indexOf = 3, and it must stay spelled
  // like the control's specialValue; a text outside spans would give -1.
  const [span, setSpan] = useState('Unlimited');
  // Two switches share this flag, the second one inverted, so pressing either moves both: true
  // shows on and off, false shows off and on.
  const [isOn, setIsOn] = useState(true);
  const [lastEvent, setLastEvent] = useState('nothing yet');
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      <TLTextInput
        icon="search"
        placeholder="Customer Code/Name/Contact"
        value={text}
        onChangeText={setText}
        onEndEditing={(ended) => setLastEvent(`search for "${ended}"`)}
        onClearText={() => setLastEvent('cleared')}
      />
      <Text style={{color: colors.SecondaryLabelColor}}>{lastEvent}</Text>
      <TLTextInput
        placeholder="Remarks"
        defaultValue="上海市浦东新区世纪大道一百号广告制作有限公司 Shanghai"
      />
      <TLTextInput placeholder="Read only" value="Read only" editable={false} />
      <View style={{flexDirection: 'row', gap: DEFAULT_MARGIN}}>
        {['Width', 'Height'].map((side) => (
          <TLTextInput
            key={side}
            placeholder={side}
            keyboardType="numeric"
            clearButton={false}
            searchButton={false}
            style={{flex: 1}}
          />
        ))}
      </View>

      <TLSegmentedControl2
        values={spans}
        selectedIndex={spans.indexOf(span)}
        specialValue="Unlimited"
        onPress={setSpan}
      />
      <TLSegmentedControl
        values={['本周', '本月', '上个季度的全部订单']}
        initialIndex={1}
        height={40}
        fontSize={14}
        onChangeValue={setLastEvent}
      />
      <TLSegmentedControl2 values={['m', 'cm', 'mm']} selectedIndex={1} editable={false} onPress={setSpan} />

      <View style={{flexDirection: 'row', gap: DEFAULT_MARGIN}}>
        <TLSwitch accessibilityLabel="On or off" value={isOn} onValueChange={setIsOn} />
        <TLSwitch accessibilityLabel="Off or on" value={!isOn} onValueChange={() => setIsOn(!isOn)} />
        <TLSwitch accessibilityLabel="Disabled" value disabled />
      </View>
    </View>
  );
}
