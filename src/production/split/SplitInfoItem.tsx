import {Text} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useFormItemValueStyle} from '@/forms/rows/formItem';
import {TLFormItemClearButton} from '@/forms/rows/TLFormItemClearButton';
import {TLFormItemNumberBox} from '@/forms/rows/TLFormItemNumberBox';
import {TLFormItemRow} from '@/forms/rows/TLFormItemRow';
import {getShareError, isMain, type TaskSplitInfo} from './taskShares';

type SplitInfoItemProps = {
  person: TaskSplitInfo;
  onChangeShare: (text: string) => void;
  onEndEditing: () => void;
  onPressDelete: () => void;
};

/** A person with their share. The maker's own is what the others leave: nobody types it. */
export function SplitInfoItem({person, onChangeShare, onEndEditing, onPressDelete}: SplitInfoItemProps) {
  const {t} = useTranslation('screens');
  const valueStyle = useFormItemValueStyle();
  const {stafName, perc} = person;
  if (isMain(person)) {
    return (
      <TLFormItemRow title={stafName}>
        <Text style={[valueStyle, {flex: 1, marginRight: DEFAULT_MARGIN}]}>{perc || '0'}</Text>
      </TLFormItemRow>
    );
  }
  return (
    <TLFormItemRow
      title={stafName}
      error={getShareError(person)}
      accessory={<TLFormItemClearButton onPress={onPressDelete} />}
    >
      <TLFormItemNumberBox
        placeholder={t('task_split.staff_input_placeholder')}
        value={perc}
        onChangeText={onChangeShare}
        onBlur={onEndEditing}
      />
    </TLFormItemRow>
  );
}
