import {fireEvent, screen, userEvent} from '@testing-library/react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {press, renderScreen} from '../../../tests/renderScreen';
import {FormFieldTextInput} from '../fields/FormFieldTextInput';
import {Form} from '../Form';
import type {FormViewItemProps} from '../FormField';
import {FormView} from '../FormView';
import {formRoutes} from '../routes';
import {FormFieldItems} from './FormFieldItems';
import {TLFormItemList} from './TLFormItemList';

type Sign = {id?: number; name?: string; amount?: number; isWanted?: boolean};

class SignForm extends Form<Sign> {
  override getFields() {
    return [new FormFieldTextInput({fieldName: 'name', title: 'Name', required: true})];
  }
}

class SignsField extends FormFieldItems<Sign[]> {
  override switchKey = 'isWanted' as const;

  override getFormViewItem() {
    return SignsRow;
  }
}

function SignsRow(row: FormViewItemProps<SignsField>) {
  const open = useOpenScreen();
  return (
    <TLFormItemList
      {...row}
      getText={({name, amount}) => ({heading: name, lines: [{title: 'Amount', desc: amount}]})}
      getEditor={(sign) => ({title: 'Sign', form: new SignForm(sign)})}
      offText="Not wanted"
      addButtons={[
        {
          title: 'Add New',
          onPress: (queryKey) => open('Form', {title: 'New', form: new SignForm(), queryKey}),
        },
      ]}
      onAdded={({name}: Sign, signs) => [...signs, {name, isWanted: true}]}
    />
  );
}

class OrderForm extends Form<{signs: Sign[]}> {
  override getFields() {
    return [new SignsField({fieldName: 'signs', title: 'Signs', required: true})];
  }
}

const onSubmit = jest.fn();
const open = (signs: Sign[]) =>
  renderScreen(
    <FormView form={new OrderForm({signs})} onSubmitFormValues={({signs: sent}) => onSubmit(sent)} />,
    formRoutes,
  );
const box = {id: 7, name: 'Light box', amount: 2, isWanted: true};

async function typeName(name: string) {
  const input = await screen.findByLabelText('Name');
  await userEvent.clear(input);
  await userEvent.type(input, name);
}

test('of many items, one that is drawn later is changed in its own place', async () => {
  const signs = Array.from({length: 30}, (_, index) => ({name: `Sign ${index + 1}`, isWanted: true}));
  open(signs);
  await press('button', 'Sign 25');
  await typeName('Banner');
  await press('button', 'Submit');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenCalledWith(signs.with(24, {name: 'Banner', isWanted: true}));
});

test('an edited item takes the place of the one that was opened, also among its equals', async () => {
  open([box, box, {...box}]);
  fireEvent.press(screen.getAllByRole('button', {name: 'Light box'})[1]!);
  await typeName('Banner');
  await press('button', 'Submit');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenLastCalledWith([box, {...box, name: 'Banner'}, box]);
});

test('leaving the form of an item changes nothing', async () => {
  open([box]);
  await press('button', 'Light box');
  await typeName('Banner');
  await press('button', 'Back');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenLastCalledWith([box]);
});

test('an item that was not drawn again knows which others have gone', async () => {
  open([box, {name: 'Banner', isWanted: true}, {name: 'Flag', isWanted: true}]);
  await press('button', 'Clear Flag');
  await press('button', 'Clear Light box');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenLastCalledWith([{name: 'Banner', isWanted: true}]);
});

test('a double tap deletes one item, and not the next one that has taken its place', async () => {
  const banner = {name: 'Banner', isWanted: true};
  open([box, banner]);
  for (const _tap of [1, 2]) fireEvent.press(screen.getAllByRole('button', {name: /^Clear/})[0]!);
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenLastCalledWith([banner]);
});

test('the last item can be deleted but must be replaced', async () => {
  open([box]);
  await press('button', 'Clear Light box');
  expect(screen.getByRole('alert', {name: 'Signs is required!'})).toBeOnTheScreen();
  await press('button', 'Add New');
  await typeName('Banner');
  await press('button', 'Submit');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenLastCalledWith([{name: 'Banner', isWanted: true}]);
});

test('an item that is switched off stays, without details and closed, and is none of those required', async () => {
  const banner = {name: 'Banner', isWanted: true};
  open([box, banner]);
  fireEvent(screen.getByRole('switch', {name: 'Light box'}), 'valueChange', false);
  expect(screen.getByText('Not wanted')).toBeVisible();
  expect(screen.queryByText(/Amount/)).toBeNull();
  expect(screen.queryByRole('button', {name: 'Light box'})).toBeNull();
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenLastCalledWith([{...box, isWanted: false}, banner]);

  fireEvent(screen.getByRole('switch', {name: 'Banner'}), 'valueChange', false);
  expect(screen.getByRole('alert', {name: 'Signs is required!'})).toBeOnTheScreen();
});
