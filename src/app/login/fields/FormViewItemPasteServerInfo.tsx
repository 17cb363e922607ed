import {getStringAsync} from 'expo-clipboard';
import {useState} from 'react';
import {Keyboard, TextInput, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '@/forms/FormField';
import {useWiderSides} from '@/forms/useWiderSides';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {FormFieldPasteServerInfo} from './FormFieldPasteServerInfo';

/** Keeps its own text: what was pasted stays to be read while the fields above it are filled. */
export function FormViewItemPasteServerInfo({formField}: FormViewItemProps<FormFieldPasteServerInfo>) {
  const {t} = useTranslation('components');
  const {colors, colorScheme, fontSizes} = useAppTheme();
  const [text, setText] = useState('');

  const parse = (address: string) => {
    Keyboard.dismiss();
    formField.eventEmitter.emit('data', address);
  };
  const pasteAndParse = async () => {
    const pasted = await getStringAsync().catch(() => ''); // the user may refuse
    setText(pasted);
    parse(pasted);
  };
  const placeholder = t('form_view.paste_server_info.placeholder');
  return (
    <View style={{paddingHorizontal: useWiderSides(), paddingTop: 2 * DEFAULT_MARGIN, gap: DEFAULT_MARGIN}}>
      <TextInput
        multiline
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        clearButtonMode="while-editing"
        keyboardAppearance={colorScheme === 'dark' ? 'dark' : 'light'}
        keyboardType="ascii-capable"
        placeholder={placeholder}
        placeholderTextColor={colors.PlaceholderTextColor}
        value={text}
        onChangeText={setText}
        style={{
          minHeight: 138,
          padding: DEFAULT_MARGIN,
          borderRadius: BORDER_RADIUS_SM,
          backgroundColor: colors.QuaternarySystemFillColor,
          color: colors.LabelColor,
          fontSize: fontSizes.md,
          textAlignVertical: 'top',
        }}
      />
      <View style={{flexDirection: 'row', justifyContent: 'flex-end', gap: DEFAULT_MARGIN}}>
        {text ? (
          <>
            <TLButtonSubtle
              size="sm"
              colorScheme="danger"
              title={t('form_view.paste_server_info.clear')}
              onPress={() => setText('')}
            />
            <TLButtonSubtle
              size="sm"
              colorScheme="primary"
              title={t('form_view.paste_server_info.parse')}
              onPress={() => parse(text)}
            />
          </>
        ) : (
          <TLButtonSubtle
            size="sm"
            colorScheme="primary"
            title={t('form_view.paste_server_info.paste_and_parse')}
            onPress={() => void pasteAndParse()}
          />
        )}
      </View>
    </View>
  );
}
