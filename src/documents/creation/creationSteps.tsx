import type {QueryKey} from '@tanstack/react-query';
import {useId, useState, type ReactNode} from 'react';
import {View} from 'react-native';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import type {PickerValue} from '@/core/util/PickerValue';
import type {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import type {Picker} from '@/forms/pickers/Picker';
import {PickerView} from '@/forms/pickers/PickerView';
import {TLBottomToolBarSkip} from '@/ui/bars/TLBottomToolBar';
import type {StepActions} from '@/ui/Wizard';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentList} from '../lists/DocumentList';
import {DocumentListContainer} from '../lists/DocumentListContainer';
import {DocumentPickerViewSingle} from '../lists/DocumentPickerViewSingle';
import type {StepView} from './creationWizard';

/**
 * Views for the steps of a creation wizard, such as `pickValue(() => new StorehousePicker(), ({value}) => …)`. What there
 * is to choose from is made when the user reaches the step: it can depend on the answers before.
 */

/** Keeps the answer. It may name the step to go on with, where that isn't the next one in the bar. */
type OnAnswer<Answer> = (answer: Answer) => string | void;

/** One value of a picker. That of an earlier answer can have a tick. */
export const pickValue =
  <Extra,>(
    getPicker: () => Picker<Extra>,
    onAnswer: OnAnswer<PickerValue<Extra>>,
    selectedValues?: PickerValue[],
  ): StepView =>
  (actions) => (
    <Once make={getPicker}>
      {(picker) => (
        <PickerView
          picker={picker}
          selectedValues={selectedValues}
          onValuePressed={goOnAfter(onAnswer, actions)}
        />
      )}
    </Once>
  );

/** One document. With a detail it is loaded whole before it counts as picked. */
export const pickDocument =
  <Row extends object>(
    getList: () => DocumentList<Row>,
    onAnswer: OnAnswer<DocumentRecord<Row>>,
    documentDetail?: DocumentDetail<Row>,
  ): StepView =>
  (actions) => (
    <Once make={getList}>
      {(documentList) => (
        <DocumentPickerViewSingle
          documentList={documentList}
          documentDetail={documentDetail}
          onDocumentPicked={goOnAfter(onAnswer, actions)}
        />
      )}
    </Once>
  );

/** Marks a view in which the user enters an answer and then submits it. */
const submitted = (view: StepView): StepView => Object.assign(view, {isSubmitted: true});

/** Several documents. The list's `MultipleSelectionOperation` hands them back under the key that is given here. */
export const pickDocuments = <Row extends object>(
  getList: (queryKey: QueryKey) => DocumentList<Row>,
  onAnswer: OnAnswer<DocumentRecord<Row>[]>,
) => submitted((actions) => <PickDocuments getList={getList} onPicked={goOnAfter(onAnswer, actions)} />);

/** A short form of its own, such as for an amount. `onChange` receives what stands in it before it is submitted. */
export const fillForm = <Values extends object>(
  getForm: () => Form<Values, object>,
  onAnswer: OnAnswer<Values>,
  onChange?: (values: Values) => void,
) =>
  submitted((actions) => (
    <Once make={getForm}>
      {(form) => (
        <FormView
          form={form}
          onSubmitFormValues={goOnAfter(onAnswer, actions)}
          onChangeFormValues={onChange}
        />
      )}
    </Once>
  ));

/** The same step with a button that leaves it out. `onSkip` forgets an answer that the user gave before. */
export const skippable =
  (view: StepView, onSkip?: () => void): StepView =>
  (actions) => (
    <View style={{flex: 1}}>
      <View style={{flex: 1}}>{view(actions)}</View>
      <TLBottomToolBarSkip
        onPressSkip={() => {
          onSkip?.();
          actions.next();
        }}
      />
    </View>
  );

const goOnAfter =
  <Answer,>(onAnswer: OnAnswer<Answer>, {next, isCurrent}: StepActions<string>) =>
  (answer: Answer) => {
    if (isCurrent()) next(onAnswer(answer) ?? undefined);
  };

function Once<Made>({make, children}: {make: () => Made; children: (made: Made) => ReactNode}) {
  const [made] = useState(make);
  return children(made);
}

type PickDocumentsProps<Row extends object> = {
  getList: (queryKey: QueryKey) => DocumentList<Row>;
  onPicked: (documents: DocumentRecord<Row>[]) => void;
};

function PickDocuments<Row extends object>({getList, onPicked}: PickDocumentsProps<Row>) {
  const queryKey = ['PickDocuments', useId()];
  const [documentList] = useState(() => getList(queryKey));
  useScreenCallbackData(queryKey, onPicked);
  return <DocumentListContainer documentList={documentList} selectable />;
}
