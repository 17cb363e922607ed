import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal, type LoadingModalController} from '@/ui/modals/useLoadingModal';
import type {DocumentDetail} from '../details/DocumentDetail';
import {useLoadedDocument} from '../details/useLoadedDocument';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentList} from '../lists/DocumentList';
import {DocumentPickerViewSingle} from '../lists/DocumentPickerViewSingle';
import type {CreateNumberedDocument} from './CreateNumberedDocument';
import {creationWizard} from './creationWizard';

type WithItems = {items?: object[]};

type CreationFromDocument<Source extends object, Values extends WithItems> = {
  title: string;
  /** What the bar calls the two steps: choosing the document, and the form. */
  labels: {source: string; form: string};
  creater: CreateNumberedDocument<Values>;
  /** The document from which the user came here. Without it they choose one. */
  source?: DocumentRecord<Source>;
  getList: () => DocumentList<Source>;
  detail: DocumentDetail<Source>;
  /** What the form starts with. */
  toValues: (source: DocumentRecord<Source>) => Values;
  /** Said where that has no items: all of the document is done already. */
  nothingLeft: (source: DocumentRecord<Source>) => string;
};

/**
 * The screen of a kind whose documents are each made from another one, such as a delivery from an order. The other one
 * is read again at the end, if the user came from its list.
 */
export function creationFromDocument<Params, Source extends {id: number}, Values extends WithItems>(
  describe: (params: Params) => CreationFromDocument<Source, Values>,
) {
  return creationWizard((params: Params) => {
    const {title, labels, creater, source, getList, detail, toValues, nothingLeft} = describe(params);
    creater.showDetailAfterCreated = !source; // who came from a document goes back to it
    let given = source; // until a document is settled on: the way back leads to the list
    const fill = (document: DocumentRecord<Source>) => {
      const values = toValues(document);
      if (!values.items?.length) throw new Error(nothingLeft(document));
      creater.initialFormValues = values;
      creater.source = source ? {document: inListOf(source, document), detail} : {document};
      given = undefined;
    };
    return {
      title,
      creater,
      labels: (name: 'source' | 'form') => labels[name],
      steps: (form) => ({
        source: ({next, isCurrent}) => (
          <PickSource
            getList={getList}
            detail={detail}
            source={given}
            onPicked={(document) => {
              if (!isCurrent()) return;
              fill(document);
              next();
            }}
          />
        ),
        form,
      }),
    };
  });
}

/** The document with its key in the list from which the user came, also if they have then chosen another one. */
const inListOf = <Source extends {id: number}>(
  given: DocumentRecord<Source>,
  document: DocumentRecord<Source>,
) => ({...document, documentKey: given.documentKey.replace(`${given.id}_`, `${document.id}_`)});

type PickSourceProps<Source extends object> = Pick<
  CreationFromDocument<Source, WithItems>,
  'getList' | 'detail' | 'source'
> & {
  /** Fails where nothing can be made from the document. */
  onPicked: (source: DocumentRecord<Source>) => void;
};

/** The list can be used while the given document loads. What the user presses there counts, not the given one. */
function PickSource<Source extends object>({getList, detail, source, onPicked}: PickSourceProps<Source>) {
  const overlay = useLoadingModal();
  const [documentList] = useState(getList);
  const [hasPressed, setHasPressed] = useState(false);
  const pick = (document: DocumentRecord<Source>) => {
    try {
      onPicked(document);
    } catch (error) {
      overlay.showFail(undefined, error);
    }
  };
  return (
    <View style={{flex: 1}}>
      <DocumentPickerViewSingle
        documentList={documentList}
        documentDetail={detail}
        onDocumentPressed={() => setHasPressed(true)}
        onDocumentPicked={pick}
      />
      {source && !hasPressed && (
        <GivenSource document={source} detail={detail} overlay={overlay} onLoaded={pick} />
      )}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

type GivenSourceProps<Source extends object> = {
  document: DocumentRecord<Source>;
  detail: DocumentDetail<Source>;
  overlay: LoadingModalController;
  onLoaded: (source: DocumentRecord<Source>) => void;
};

/** Loads unseen: a failure leaves the user with the list. */
function GivenSource<Source extends object>({document, detail, overlay, onLoaded}: GivenSourceProps<Source>) {
  const {error} = useLoadedDocument(document, detail, onLoaded);
  useEffect(() => {
    if (error) overlay.showFail(undefined, error);
  }, [error, overlay]);
  return null;
}
