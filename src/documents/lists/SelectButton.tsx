import {useBackPress} from '@/core/navigation/useBackPress';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBarButtonContainer} from '@/ui/bars/TLNavigationBar';
import {BackIcon, EditIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type SelectButtonProps = {selectable: boolean; onChangeSelectable: (selectable: boolean) => void};

/** Begins and ends the selection of documents, in the bar above their list. */
export function SelectButton({selectable, onChangeSelectable}: SelectButtonProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  useBackPress(selectable, () => onChangeSelectable(false));
  const Icon = selectable ? BackIcon : EditIcon;
  return (
    <TLNavigationBarButtonContainer
      accessibilityLabel={t(selectable ? 'document_list.end_selection' : 'document_list.select')}
      onPress={() => onChangeSelectable(!selectable)}
    >
      <Icon size={fontSizes['2xl']} color={colors.NavigationBarTintColor} />
    </TLNavigationBarButtonContainer>
  );
}
