import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {toText} from '@/core/util/recordValues';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormField, type FormViewItemProps} from '../FormField';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import {TLFormItemSectionTitle} from '../rows/TLFormItemSectionTitle';

/** Rows that structure a form, and values that are not edited in it. */

/** Carries a value of the record, such as its id, through the form unseen. */
export class FormFieldValue extends FormField {
  override getFormViewItem() {
    return () => null;
  }
}

/** A fact about the record that can't be changed here. */
export class FormFieldTitleDesc extends FormField<string | number> {
  /** `numberOfLines` is 2 unless it is told, and 0 for as many as it takes. */
  constructor(readonly props: {fieldName?: string; title?: string; numberOfLines?: number}) {
    super(props.fieldName);
  }

  override getFormViewItem() {
    return FormViewItemTitleDesc;
  }
}

function FormViewItemTitleDesc({formField, value}: FormViewItemProps<FormFieldTitleDesc>) {
  const {title, numberOfLines = 2} = formField.props;
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const text = typeof value === 'number' ? NumberUtils.toString(value) : toText(value);
  return (
    <TLFormItemRow title={title}>
      <Text
        numberOfLines={numberOfLines}
        style={{
          flex: 1,
          marginVertical: DEFAULT_SPACE, // in a padding a browser would show what is cut off
          paddingRight: DEFAULT_MARGIN,
          fontSize: fontSizes.md,
          color: colors.SecondaryLabelColor,
        }}
      >
        {text || t('form.empty_value')}
      </Text>
    </TLFormItemRow>
  );
}

/** `fact(text('payer'), 'estName')` */
export const fact = (title: string, fieldName: string, options?: {numberOfLines: number}) =>
  new FormFieldTitleDesc({title, fieldName, ...options});

/** Says what the form is about, such as the item that it edits: the record tells it. */
export class FormFieldHeading extends FormField<string> {
  constructor(
    fieldName?: string,
    readonly numberOfLines?: number,
  ) {
    super(fieldName);
  }

  override getFormViewItem() {
    return FormViewItemHeading;
  }
}

function FormViewItemHeading({formField, value}: FormViewItemProps<FormFieldHeading>) {
  const {t} = useTranslation('components');
  return (
    <TLFormItemSectionTitle
      title={toText(value)}
      placeholder={t('form_view.no_heading')}
      numberOfLines={formField.numberOfLines}
    />
  );
}

type FormFieldSectionHeaderProps = {
  fieldName?: string;
  title?: string;
  showRequiredMark?: boolean;
  numberOfLines?: number;
};

/** The title of the rows below it. */
export class FormFieldSectionHeader extends FormField {
  constructor(readonly props: FormFieldSectionHeaderProps) {
    super(props.fieldName);
  }

  override getFormViewItem() {
    return FormViewItemSectionHeader;
  }
}

function FormViewItemSectionHeader({formField}: FormViewItemProps<FormFieldSectionHeader>) {
  const {title = '', showRequiredMark, numberOfLines} = formField.props;
  return (
    <TLFormItemSectionTitle title={title} isRequired={showRequiredMark} numberOfLines={numberOfLines || 2} />
  );
}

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

/** Groups of rows with a gap between them. A group without a visible row gets none. */
export function sections(...groups: FormField[][]): FormField[] {
  const isVisible = (group: FormField[]) => group.some((field) => !(field instanceof FormFieldValue));
  return groups.flatMap((group, place) =>
    isVisible(group) && groups.slice(0, place).some(isVisible)
      ? [new FormFieldSectionSegmentation(), ...group]
      : group,
  );
}

/** Values that the form gives back as they came. */
export const hidden = (...fieldNames: string[]) => fieldNames.map((name) => new FormFieldValue(name));
