import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItems, type FormFieldItemsProps} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import type {CustomerContact, CustomerType} from '../Customer';
import {getGenderName} from '../customerNames';
import {contactFormValuesToContactModel, contactToFormValuesModel} from './contactValues';
import {CustomerContactForm, type ContactFormValues} from './CustomerContactForm';

type FormFieldContactProps = FormFieldItemsProps & {
  estType: CustomerType;
  /** None for a new customer. */
  estId?: number;
};

/** The people to talk to at a customer or supplier. */
export class FormFieldContact extends FormFieldItems<CustomerContact[], FormFieldContactProps> {
  override getFormViewItem() {
    return FormViewItemContact;
  }
}

function FormViewItemContact(row: FormViewItemProps<FormFieldContact>) {
  const {estType, estId} = row.formField.props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  /** Only customers have addresses to choose from. */
  const createForm = ({addressValue, ...values}: ContactFormValues) =>
    new CustomerContactForm(estType, {
      ...values,
      addressValue: {...addressValue, estId: estType === 'CLIENT' ? addressValue?.estId : undefined},
    });

  const getText = (contact: CustomerContact) => {
    const {isMain, deliAreaId, deliAreaName} = contact;
    return {
      heading: contact.contactName,
      lines: [
        {title: t('form_view_item_contact.mobile'), desc: contact.mobile},
        {
          title: t('form_view_item_contact.is_main'),
          desc: isMain && t(isMain === 'Y' ? 'form_view_item_contact.yes' : 'form_view_item_contact.no'),
        },
        {title: t('form_view_item_contact.sex'), desc: getGenderName(contact.sex)},
        {title: t('form_view_item_contact.position'), desc: contact.possie},
        {title: t('form_view_item_contact.email'), desc: contact.email},
        {title: t('form_view_item_contact.address'), desc: contact.address},
        {title: t('form_view_item_contact.delivery_area'), desc: deliAreaId ? deliAreaName : undefined},
        {title: t('form_view_item_contact.phone'), desc: contact.phone},
        {title: t('form_view_item_contact.qq'), desc: contact.im},
        {title: t('form_view_item_contact.remark'), desc: contact.remark || contact.mark},
      ],
    };
  };
  return (
    <TLFormItemList<CustomerContact, ContactFormValues>
      {...row}
      getText={getText}
      getEditor={(contact) => ({
        title: t('form_view_item_contact.edit_contact'),
        submitButtonTitle: t('form_view_item_contact.save'),
        form: createForm(contactToFormValuesModel(contact)),
        toItem: contactFormValuesToContactModel,
      })}
      addButtons={[
        {
          title: t('form_view_item_contact.add_contact'),
          onPress: (queryKey) =>
            open('Form', {
              queryKey,
              title: t('form_view_item_contact.add_contact'),
              submitButtonTitle: t('form_view_item_contact.add'),
              form: createForm({sex: 'MAN', isMain: 'Y', addressValue: {estId}}),
            }),
        },
      ]}
      onAdded={(values, contacts) => [...contacts, contactFormValuesToContactModel(values)]}
    />
  );
}
