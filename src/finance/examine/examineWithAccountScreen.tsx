import {useState} from 'react';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {mergeParams} from '@/core/net/mergeParams';
import type {Bill} from '@/documents/Bill';
import type {DocumentDetail} from '@/documents/details/DocumentDetail';
import {DocumentDetailLoaderView} from '@/documents/details/DocumentDetailLoaderView';
import {refuseExaminedOrVoided} from '@/documents/details/refuseChanged';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {getExamineRequest} from '@/documents/operations/examineOperations';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {FormView} from '@/forms/FormView';
import {useFormViewSubmitButtonDefault} from '@/forms/FormViewSubmitButtonDefault';
import {TLScreen} from '@/ui/TLScreen';
import type {ExamineInfo, ExamineInfoForm, Spending} from './ExamineInfoForm';

type SpendingBill = Bill & Spending;

/** What is special about examining payments, or expenses. */
type Examination = {
  module: 'FKGL' | 'FYGL';
  detail: DocumentDetail<SpendingBill>;
  getForm(this: void, bill: SpendingBill): ExamineInfoForm;
  title: string;
  submit: string;
  loading: string;
  success: string;
  fail: string;
};

/** The screen on which a payment or an expense is examined: with the account that the money has really left. */
export function examineWithAccountScreen(describe: () => Examination) {
  return function ExamineWithAccountScreen({route}: {route: {params: OperationScreenParams<Bill>}}) {
    const {target, operation} = route.params;
    const [{module, detail, getForm, title, submit, ...messages}] = useState(describe);
    const [loaded, setLoaded] = useState<{bill: DocumentRecord<SpendingBill>; form: ExamineInfoForm}>();
    const {overlay, changeDocument} = useChangeDocument();
    const SubmitButton = useFormViewSubmitButtonDefault(submit);

    const examine = (bill: DocumentRecord<SpendingBill>, values: ExamineInfo) => {
      const {endPoint, params, method} = getExamineRequest(module, 'EXAM', bill.id);
      changeDocument({
        target: bill,
        type: operation.type,
        values,
        send: ({accountId, accessories}) =>
          createHTTPTask(
            endPoint,
            mergeParams(params, {accountId, accessories: imageDatasToUploadSuccessResults(accessories)}),
            method,
          ),
        changes: {examined: 'Y'},
        detail,
        ...messages,
      });
    };

    return (
      <TLScreen title={title} overlay={overlay}>
        {loaded ? (
          <FormView
            form={loaded.form}
            SubmitButton={SubmitButton}
            onSubmitFormValues={(values) => examine(loaded.bill, values)}
          />
        ) : (
          <DocumentDetailLoaderView
            document={target}
            detail={detail}
            onSuccess={(bill) => {
              refuseExaminedOrVoided(bill, operation.type);
              setLoaded({bill, form: getForm(bill)});
            }}
          />
        )}
      </TLScreen>
    );
  };
}
