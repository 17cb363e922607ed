import {createContext, useContext, useRef, useState} from 'react';
import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {textsBelow} from '@/i18n/textsBelow';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {useOnFirstShow} from '@/documents/operations/useOnFirstShow';
import {FormView} from '@/forms/FormView';
import type {FormSubmitButtonProps} from '@/forms/FormViewSubmitButtonDefault';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {AnZhuangDetail} from '../anZhuang/AnZhuangDetail';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import {getRefusal} from './getRefusal';
import {AnZhuangWanGongForm, type CompletionValues} from './AnZhuangWanGongForm';
import {onlySave, saveAndComplete, type CompletionEnding} from './completionEndings';
import {isToStore} from './completionItems';
import {toCompletionValues} from './completionValues';

const text = textsBelow('components:an_zhuang_wan_gong_view');

type AnZhuangWanGongViewProps = {
  /** With its items. */
  data: DocumentRecord<InstallationOrder>;
  /** A scanned order is completed right now, and no list behind the scanner shows it. */
  isFromScanQrCode?: boolean;
  /** What comes after a success; without it the screen closes. */
  onSuccess?: (order: DocumentRecord<InstallationOrder>) => void;
  /** The order can't be completed, and the user has read so. */
  onFail: () => void;
};

/** Completes an installation item by item, or only stores what has been done so far. */
export function AnZhuangWanGongView({
  data,
  isFromScanQrCode = false,
  onSuccess,
  onFail,
}: AnZhuangWanGongViewProps) {
  const {overlay, changeDocument} = useChangeDocument();
  const [refusal] = useState(() => getRefusal(data));
  const [form] = useState(() => new AnZhuangWanGongForm(toCompletionValues(data), isFromScanQrCode));
  useOnFirstShow(() => {
    const {setupBillCode: code = ''} = data;
    if (refusal) overlay.showFail(text('system_notice'), text(refusal, {code}), onFail);
  });

  // The form may submit later than the press: it waits for a text that is still being typed.
  const ending = useRef(saveAndComplete);
  const choose = (chosen: CompletionEnding) => {
    ending.current = chosen;
  };
  const submit = (filled: CompletionValues) => {
    const values = {...filled, items: filled.items.filter(isToStore)};
    const {send, isSaved, getChanges, getTexts} = ending.current;
    changeDocument({
      target: data,
      type: isFromScanQrCode ? undefined : 'update',
      values,
      needsCurrent: true,
      send: (uploaded, current) => ({promise: send(uploaded, data, current, isFromScanQrCode)}),
      isSaved: (uploaded, current) => isSaved(uploaded, data, current),
      changes: getChanges?.(data, values),
      detail: new AnZhuangDetail(),
      then: onSuccess,
      ...getTexts(),
    });
  };
  return (
    <View style={{flex: 1}}>
      {!refusal && (
        <ChooseEnding value={choose}>
          <FormView form={form} SubmitButton={AnZhuangWanGongSubmitButtons} onSubmitFormValues={submit} />
        </ChooseEnding>
      )}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

const ChooseEnding = createContext((_ending: CompletionEnding) => {});

/** Two buttons that submit the same form to different ends. */
function AnZhuangWanGongSubmitButtons({disabled, onPressSubmit}: FormSubmitButtonProps) {
  const choose = useContext(ChooseEnding);
  const button = {disabled, containerStyle: {flex: 1}};
  const submitTo = (ending: CompletionEnding) => () => {
    choose(ending);
    onPressSubmit();
  };
  return (
    <TLBottomToolBar>
      <View style={{flex: 1, flexDirection: 'row', gap: DEFAULT_MARGIN}}>
        <TLButtonSubtle
          {...button}
          title={text('button.save_and_complete')}
          colorScheme="success"
          onPress={submitTo(saveAndComplete)}
        />
        <TLButtonSubtle
          {...button}
          title={text('button.save_without_complete')}
          colorScheme="primary"
          onPress={submitTo(onlySave)}
        />
      </View>
    </TLBottomToolBar>
  );
}
