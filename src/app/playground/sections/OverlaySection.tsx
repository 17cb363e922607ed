/*
 * Offers a button for each kind of loading overlay, and one for a plain modal window. The overlay
 * buttons come from a table of functions that receive the shared controller; they either call it
 * directly or hand it to runWithOverlay with a piece of work. The modal window has its own open
 * flag and doesn't use the controller.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {TLModal} from '@/ui/modals/TLModal';
import {TLModalDefaultBody} from '@/ui/modals/TLModalDefaultBody';
import {TLModalDefaultFooter2} from '@/ui/modals/TLModalDefaultFooter2';
import {TLModalDefaultHeader} from '@/ui/modals/TLModalDefaultHeader';
import {useLoadingModal, type LoadingModalController} from '@/ui/modals/useLoadingModal';
import {useToast} from '@/ui/toasts/useToast';

/**
 * Resolves after the given time and never rejects, so it can stand for work that succeeds.
 */
const sleep = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const longText = 'The server could not save the order. 服务器无法保存订单。'.repeat(20);
/**
 * Titles shared by the two jobs below, which spread this object and add their own run function.
 */
const work = {loading: 'Saving the order', success: 'Saved', fail: 'The order was not saved'};

/**
 * The key is the button's title, and also its React key. A new case needs nothing but an entry
 * here.
 */
const contents: Record<string, (overlay: LoadingModalController) => void> = {
  Loading: (overlay) => overlay.showLoading('Saving the order'),
  'Loading, no title': (overlay) => overlay.showLoading(),
  'Loading with cancel': (overlay) =>
    overlay.showLoading('Uploading 12 photos of the installation to the server', overlay.onClose),
  // The percentage fits the text: 3 of 8 is 37.5. The last argument is what cancelling calls, here
  // the controller's own onClose.
  Progress: (overlay) => overlay.showProgress(37.5, 'Examining 3 of 8', overlay.onClose),
  Success: (overlay) => overlay.showSuccess('Saved'),
  Failure: (overlay) => overlay.showFail('The order was not saved', new Error('No connection.')),
  'Long failure': (overlay) => overlay.showFail('The installation order could not be saved', longText),
  'Failure after success': (overlay) => {
    // Both calls happen in the same press without a pause, to show a failure that arrives while
    // the success is still due to be shown.
    overlay.showSuccess('Saved');
    overlay.showFail('The photos were not sent', new Error('No connection.'));
  },
  Question: (overlay) => overlay.showDialog('Delete this order?', 'It cannot be restored.', overlay.onClose),
  Notice: (overlay) => overlay.showMessage('新版本', '新版本已经可以下载。'),
  'Slow work': (overlay) => runWithOverlay(overlay, {...work, run: () => sleep(3000)}),
  'Failing work': (overlay) =>
    runWithOverlay(overlay, {
      ...work,
      // Waits a second before throwing, so the loading state can be seen first. As the function is
      // async, the error becomes a rejected promise instead of being thrown at the caller.
      run: async () => {
        await sleep(1000);
        throw new Error('The server took too long to answer. Please try again.');
      },
    }),
};

export function OverlaySection() {
  // The buttons and the TLLoadingModal below must get this same controller; with a second one, the
  // calls would not reach the modal that is rendered.
  const overlay = useLoadingModal();
  const toast = useToast();
  const [isOpen, setIsOpen] = useState(false);
  // Runs on a close request and on the cancel button. Confirming doesn't call it, so the window
  // remains open while the toast is shown.
  const close = () => setIsOpen(false);
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_MARGIN}}>
      {Object.entries(contents).map(([name, show]) => (
        <TLButtonSubtle key={name} title={name} onPress={() => show(overlay)} />
      ))}
      <TLButtonSubtle title="Modal" onPress={() => setIsOpen(true)} />
      <TLLoadingModal controller={overlay} />
      <TLModal
        visible={isOpen}
        showContentStyle
        title="Change the price"
        onRequestClose={close}
        renderHeader={() => <TLModalDefaultHeader title="Change the price" />}
        renderBody={() => <TLModalDefaultBody content="Open orders keep the old price." />}
        renderFooter={() => (
          <TLModalDefaultFooter2
            confirmButtonTitle="Show a toast"
            onPressCancelButton={close}
            onPressConfirmButton={() => toast.showSuccess('Shown above the window')}
          />
        )}
      />
    </View>
  );
}
