import {useContext} from 'react';
import {BORDER_RADIUS_SM} from '@/core/util/layout';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {FirstErrorContext} from '@/forms/FormArea';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {getItemText, type Switched} from './completionItems';
import {CompletionPhotos, type PhotographedItem} from './CompletionPhotos';

/** An item to complete. */
export type CompletionItem = Switched<PhotographedItem>;

/** Each item without a photo says this itself, so the line below them all stays empty. */
export const SETUP_ITEM_HAS_NO_IMAGE_ERROR = 'SETUP_ITEM_HAS_NO_IMAGE_ERROR';

/** In some companies an item only counts as installed with a photo. */
const needsPhotos = () => SystemConfigService.data?.scanSetuImg === 'Y';

/** What is to be completed of an installation, with its photos. Items that are switched off stay open. */
export class FormFieldSetupProjectsWG extends FormFieldItems<CompletionItem[]> {
  override readonly switchKey = 'switchValue';

  constructor(fieldName: string) {
    super({fieldName, required: true});
  }

  override validate(items: CompletionItem[] | undefined) {
    const lacksPhoto = this.getItemsOn(items).some(({completionImages}) => !completionImages.length);
    return super.validate(items) ?? (needsPhotos() && lacksPhoto ? SETUP_ITEM_HAS_NO_IMAGE_ERROR : undefined);
  }

  protected override getEmptyError() {
    return t('business:delivery_form.empty_setup_error');
  }

  override getFormViewItem() {
    return FormViewItemSetupProjectsWG;
  }
}

const text = textsBelow('components:form_view_item_setup_projects_wg');

function FormViewItemSetupProjectsWG({error, ...row}: FormViewItemProps<FormFieldSetupProjectsWG>) {
  const lacksPhotos = error === SETUP_ITEM_HAS_NO_IMAGE_ERROR;
  const firstError = useContext(FirstErrorContext);
  return (
    <TLFormItemList
      {...row}
      error={lacksPhotos ? undefined : error}
      getText={getItemText}
      canDelete={false}
      offText={text('not_completed')}
      renderMore={(item, change) => (
        <>
          <CompletionPhotos item={item} isRequired={needsPhotos()} onChange={change} />
          {lacksPhotos && !item.completionImages.length && (
            <TLErrorMessage
              ref={firstError}
              error={text('completion_image_required')}
              containerStyle={{borderRadius: BORDER_RADIUS_SM}}
            />
          )}
        </>
      )}
    />
  );
}
