import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {t} from '@/i18n/translate';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import type {InstallationItem} from '../anZhuang/InstallationOrder';
import {getItemText, getPhotoColumns, itemText, type Switched} from './completionItems';
import {TLFormItemListItemImages} from './TLFormItemListItemImages';

/** The items whose completion is taken back, unless they are switched off. */
export class FormFieldSetupProjectsFWG extends FormFieldItems<Switched<InstallationItem>[]> {
  override readonly switchKey = 'switchValue';

  constructor(fieldName: string) {
    super({fieldName, required: true});
  }

  protected override getEmptyError() {
    return t('business:validation.setup_details_required');
  }

  override getFormViewItem() {
    return FormViewItemSetupProjectsFWG;
  }
}

function FormViewItemSetupProjectsFWG(row: FormViewItemProps<FormFieldSetupProjectsFWG>) {
  return (
    <TLFormItemList
      {...row}
      getText={getItemText}
      canDelete={false}
      offText={t('components:form_view_item_setup_projects_fwg.not_completed')}
      renderMore={(item) => (
        <TLFormItemListItemImages
          title={itemText('completion_images')}
          images={getPhotos(item)}
          numberOfColumns={getPhotoColumns(item)}
        />
      )}
    />
  );
}

const getPhotos = ({completionImages}: InstallationItem) =>
  (completionImages ?? []).map(({fileName, filePath, smallImg, fileDesc}) => ({
    name: fileName,
    uri: LoginDataServiceUtils.getFileUri(filePath),
    previewUri: LoginDataServiceUtils.getFileUri(smallImg),
    remark: fileDesc,
  }));
