import {isPicture} from '@/core/files/Photo';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useLanguage} from '@/i18n/Localization';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {TLDocumentListItemCard} from '@/documents/cards/TLDocumentListItemCard';
import {imageBigImageSmallToImageModel} from '@/documents/details/ImageModelUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {ListDays} from '@/documents/filters/ListDays';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import {DocumentListClickHandler, type ClickContext} from '@/documents/lists/listConfigs';
import {FormFieldTallySet, FormFieldTimeIntervalLimited, person, typed} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {DocumentManageModule} from '@/modules/DocumentManageModule';

export class AnZhuangWanGongTuModule extends DocumentManageModule {
  override getDocumentList() {
    return new AnZhuangWanGongTuList(this.code);
  }
}

/** A photo of a completed installation, and whose installation that is. */
type CompletionPhoto = {
  id: number;
  billCode?: string;
  /** Not a name: where the photo lies on the server. */
  fileName?: string;
  smallImg?: string;
  fileDesc?: string;
  estName?: string;
  linkman?: string;
  setupManagerName?: string;
  setupNameStr?: string;
  /** Who has uploaded it, and when. */
  createrName?: string;
  createTime?: string;
};

const getImage = ({fileName, smallImg}: CompletionPhoto) =>
  imageBigImageSmallToImageModel(fileName, smallImg);

const cardText = textsBelow('components:an_zhuang_wan_gong_tu_item');

function AnZhuangWanGongTuListItem(props: DocumentListItemProps<CompletionPhoto>) {
  useLanguage();
  const {item: photo, pressable} = props;
  const image = getImage(photo);
  return (
    <TLDocumentListItemCard
      {...props}
      pressable={pressable && image && isPicture(image)}
      image={image}
      billCode={photo.billCode}
      title={DocumentContentUtils.nameWithLinkman(photo.estName, photo.linkman)}
      infos={[
        {title: cardText('file_desc'), desc: photo.fileDesc},
        {title: cardText('setup_manager'), desc: photo.setupManagerName},
        {title: cardText('setup_personnel'), desc: photo.setupNameStr},
        {
          title: cardText('upload_time'),
          desc: DocumentContentUtils.nameWithDate(photo.createrName, photo.createTime),
        },
      ]}
    />
  );
}

class ShowPhoto extends DocumentListClickHandler<CompletionPhoto> {
  override handleClick({target, navigation}: ClickContext<CompletionPhoto>) {
    const image = getImage(target);
    if (image) navigation.push('PhotoBrowser', {photos: [image.uri]});
  }
}

const text = textsBelow('business:document_list.an_zhuang_wan_gong_tu');

/** The photos of all completed installations. */
export class AnZhuangWanGongTuList extends DocumentList<CompletionPhoto> {
  override documentName = text('name');
  override documentListName = text('list_name');
  override card = AnZhuangWanGongTuListItem;
  override clickHandler = new ShowPhoto();
  override endPoint = ServerEndpoints.anZhuangWanGongTuList;
  override searchPlaceholder = text('search_placeholder');
  override days = new ListDays({title: text('quick_filters.upload_date')});
  override filterForm = () => new FilterForm();
}

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('filter_form.upload_date')}),
      person(text('filter_form.uploader'), 'createrId'),
      person(text('filter_form.installer'), 'setupId'),
      person(text('filter_form.install_manager'), 'setupManagerId'),
      new FormFieldFilterCustomer({title: text('filter_form.customer'), customerType: 'CLIENT'}),
      person(text('filter_form.customer_owner'), 'managerId'),
      typed(text('filter_form.contact'), 'linkman'),
      typed(text('filter_form.business_code'), 'businessBillCode'),
      new FormFieldTallySet(),
    ];
  }
}
