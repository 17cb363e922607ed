import {useState} from 'react';
import {Text, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import type {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** A form to try, from edge to edge. Below it is the record that a submit gives. */
export function FormTrial({createForm}: {createForm: () => Form<object, object>}) {
  const {colors, fontSizes} = useAppTheme();
  const [form] = useState(createForm);
  const [sent, setSent] = useState<object>();
  return (
    <View style={{marginHorizontal: -DEFAULT_MARGIN}}>
      <FormView form={form} onSubmitFormValues={setSent} />
      {sent && (
        <Text style={{padding: DEFAULT_MARGIN, fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
          {JSON.stringify(sent, null, 2)}
        </Text>
      )}
    </View>
  );
}
