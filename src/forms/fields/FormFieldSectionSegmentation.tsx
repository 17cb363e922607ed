import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormField} from '../FormField';

/** A gap between two groups of rows. */
export class FormFieldSectionSegmentation extends FormField {
  override getFormViewItem() {
    return FormViewItemSectionSegmentation;
  }
}

function FormViewItemSectionSegmentation() {
  const {colors} = useAppTheme();
  return <View style={{height: DEFAULT_MARGIN, backgroundColor: colors.GroupedBackgroundColor}} />;
}
