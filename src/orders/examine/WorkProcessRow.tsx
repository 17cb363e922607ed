import {Pressable, Text, View} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useFormItemBoxStyle, useFormItemValueStyle} from '@/forms/rows/formItem';
import {TLFormItemTextBox} from '@/forms/rows/TLFormItemTextBox';
import {TLSwitch} from '@/ui/inputs/TLSwitch';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {WorkProcessEntry} from './ExamineOrderData';
import {processShareText} from './processShareText';

type WorkProcessRowProps = {
  entry: WorkProcessEntry<string>;
  hasCompletionTime: boolean;
  isLast: boolean;
  onChange: (changes: Partial<WorkProcessEntry<string>>) => void;
  onPressCompletionTime: () => void;
};

/** One process in the form: on or off, how many times, and until when. */
export function WorkProcessRow({
  entry,
  hasCompletionTime,
  isLast,
  onChange,
  onPressCompletionTime,
}: WorkProcessRowProps) {
  const {processName, times = '', plannedCompDate} = entry;
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const {color: valueColor} = useFormItemValueStyle();
  const boxStyle = useFormItemBoxStyle();
  const isOn = entry.enabled === 'Y';
  return (
    <View style={{paddingVertical: DEFAULT_SPACE}}>
      <View style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE}}>
        <TLSwitch
          accessibilityLabel={processName}
          value={isOn}
          onValueChange={(value) => onChange({enabled: value ? 'Y' : 'N'})}
        />
        <Text style={{flex: 1, fontSize: fontSizes.md, color: colors.LabelColor}}>{processName}</Text>
        <View style={{flexDirection: 'row', width: 80}}>
          <TLFormItemTextBox
            accessibilityLabel={processName}
            keyboardType="numeric"
            placeholder={isOn ? t('form_view.text_input_area.placeholder') : undefined}
            value={isOn ? times : ''}
            editable={isOn}
            onChangeText={(text) => onChange({times: text})}
            style={[boxStyle, {paddingHorizontal: DEFAULT_SPACE, fontSize: fontSizes.sm}]}
          />
        </View>
        <Text style={{width: 80, fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
          {processShareText(entry)}
        </Text>
      </View>
      {hasCompletionTime && (
        <Pressable
          role="button"
          disabled={!isOn}
          onPress={onPressCompletionTime}
          style={({pressed}) => ({
            minHeight: TOUCH_TARGET,
            justifyContent: 'center',
            opacity: pressed || !isOn ? 0.5 : 1,
          })}
        >
          <Text style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
            {t('form_view.date_item.completion_time')}
            <Text style={{color: plannedCompDate ? valueColor : colors.SecondaryLabelColor}}>
              {plannedCompDate || t('form_view.date_item.none')}
            </Text>
          </Text>
        </Pressable>
      )}
      {!isLast && <TLSeparatorLine left={0} right={0} />}
    </View>
  );
}
