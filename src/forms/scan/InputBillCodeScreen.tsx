import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import {Pressable, ScrollView, View} from 'react-native';
import {dayjs} from '@/core/dates/dayjs';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {DEFAULT_MARGIN, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {FittingText} from '@/ui/FittingText';
import {TLTextInput} from '@/ui/inputs/TLTextInput';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLScreen} from '@/ui/TLScreen';
import type {FormRoutes} from '../routes';

export type InputBillCodeScreenParams = {queryKey: QueryKey};

/** What codes are often made of: the letters they begin with, months, zeros. */
function getQuickKeys() {
  const today = dayjs();
  const months = [today.format('YYYY'), today.format('YYYYMM'), today.subtract(1, 'month').format('YYYYMM')];
  return ['E', 'SH', 'AZ', '-', '(', ')', ...months, '000', '00', '0', ...Array.from('123456789')];
}

/** For codes that the camera can't read. The text goes back as it was typed. */
export function InputBillCodeScreen({route}: ScreenProps<FormRoutes, 'InputBillCode'>) {
  const {t} = useTranslation('screens');
  const [text, setText] = useState('');
  const [quickKeys] = useState(getQuickKeys);
  const handBack = useScreenResult<string>(route.params.queryKey);
  return (
    <TLScreen title={t('input_bill_code.title')}>
      <View style={{flexDirection: 'row', gap: DEFAULT_MARGIN, padding: DEFAULT_MARGIN}}>
        <TLTextInput
          autoFocus
          autoCapitalize="characters"
          keyboardType="email-address" // letters, digits and signs
          searchButton={false}
          placeholder={t('input_bill_code.input_placeholder')}
          color={colorSchemeToColor('primary', 500)}
          value={text}
          onChangeText={setText}
          style={{flex: 1}}
        />
        <TLButtonSubtle
          title={t('input_bill_code.submit')}
          disabled={!text}
          onPress={() => handBack(text)}
          containerStyle={{minHeight: TOUCH_TARGET}}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="always">
        <View style={{flexDirection: 'row', flexWrap: 'wrap'}}>
          {quickKeys.map((key) => (
            <QuickKey key={key} text={key} onPress={() => setText((before) => before + key)} />
          ))}
        </View>
        <TLDefaultListFooter />
      </ScrollView>
    </TLScreen>
  );
}

function QuickKey({text, onPress}: {text: string; onPress: () => void}) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({pressed}) => ({
        width: '33.33%',
        minHeight: TOUCH_TARGET + DEFAULT_MARGIN,
        justifyContent: 'center',
        borderWidth: 0.5,
        borderColor: colors.SeparatorColor,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <FittingText style={{fontSize: fontSizes.lg, color: colors.LabelColor, textAlign: 'center'}}>
        {text}
      </FittingText>
    </Pressable>
  );
}
