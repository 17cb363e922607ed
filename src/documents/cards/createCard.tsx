import {useLanguage} from '@/i18n/Localization';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentListItemProps} from '../lists/DocumentListItemProps';
import {DocumentCard, type DocumentCardContent} from './DocumentCard';
import {TLDocumentListItemCard, type PlainCardContent} from './TLDocumentListItemCard';

/** Makes the card of a kind from what it says of a document. */
export function createDocumentCard<Row extends object>(
  getContent: (document: DocumentRecord<Row>) => DocumentCardContent,
) {
  return function ListItem(props: DocumentListItemProps<Row>) {
    useLanguage(); // the titles are in the current one
    return <DocumentCard itemProps={props} content={getContent(props.item)} />;
  };
}

/** The same for the plain card, with small texts and the picture at the left. */
export function createPlainCard<Row extends object>(
  getContent: (document: DocumentRecord<Row>) => PlainCardContent,
) {
  return function ListItem(props: DocumentListItemProps<Row>) {
    useLanguage();
    return <TLDocumentListItemCard {...props} {...getContent(props.item)} />;
  };
}
