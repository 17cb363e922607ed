import {setStringAsync} from 'expo-clipboard';
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {DEFAULT_SPACE, wrappingRow} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {LowPressable} from '@/ui/buttons/LowPressable';
import {FittingText} from '@/ui/FittingText';
import {CopyIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {ToastService} from '@/ui/toasts/ToastService';

type TLGenericListItemBillCodeTextProps = {
  billCode?: string | null;
  canCopy?: boolean;
  /** Stands at the right end of the line, which then leaves room for it. */
  children?: ReactNode;
};

/** The document's number. A press copies it. */
export function TLGenericListItemBillCodeText({
  billCode,
  canCopy = true,
  children,
}: TLGenericListItemBillCodeTextProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const text = {fontSize: fontSizes.sm, color: colors.SecondaryLabelColor};

  const copy = async (code: string) => {
    if (!(await setStringAsync(code))) return;
    // Not through `useToast`: every row of the list would be drawn again whenever its screen gains or loses focus.
    const message = t('document_list.generic.copy_success');
    ToastService.show({message, type: 'success', duration: 1500, placement: 'top'});
  };
  return (
    <View
      style={{
        ...wrappingRow,
        borderStyle: 'dashed',
        borderColor: colors.TertiaryLabelColor, // not of one side: iPhones draw no dashes then
        borderBottomWidth: 1,
      }}
    >
      {billCode && canCopy ? (
        <LowPressable
          beside={0}
          role="button"
          accessibilityLabel={t('document_list.generic.copy', {billCode})}
          onPress={() => void copy(billCode)}
          style={({pressed}) => [line, {opacity: pressed ? 0.5 : 1}]}
        >
          <FittingText style={text}>
            {billCode} <CopyIcon />
          </FittingText>
        </LowPressable>
      ) : (
        <View style={line}>
          <FittingText style={text}>{billCode || ' '}</FittingText>
        </View>
      )}
      {children}
    </View>
  );
}

const line = {flexGrow: 1, maxWidth: '100%', paddingVertical: DEFAULT_SPACE} as const;
