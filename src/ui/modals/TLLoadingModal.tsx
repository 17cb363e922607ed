import {useEffect} from 'react';
import {DialogStatusView} from './DialogStatusView';
import {LoadingStatusView} from './LoadingStatusView';
import {ModalWindow} from './ModalWindow';
import {isWork, type LoadingModalContent, type LoadingModalController} from './useLoadingModal';

/** The overlay of a screen. It shows what the controller says and hands the user's taps back. */
export function TLLoadingModal({controller}: {controller: LoadingModalController}) {
  const content = controller.useContent();
  const {visible, status, title, desc, onCancel, onConfirm} = content;

  useEffect(() => {
    controller.setWindow('closed');
    return () => controller.setWindow('gone');
  }, [controller]);
  useEffect(() => {
    if (visible) controller.setWindow('open');
  }, [controller, visible]);

  /** The second tap of a double tap finds the content changed, or work that has just begun, and does nothing. */
  const once = (action?: () => void) => () => {
    if (controller.content === content && !controller.hasJustBegun) action?.();
  };
  const leave = once(onCancel ?? controller.onClose);

  return (
    <ModalWindow
      visible={visible}
      title={title || desc}
      onRequestClose={leave}
      onPressOutside={isWork(status) ? once(onCancel) : leave}
      onClosed={() => controller.setWindow('closed')}
    >
      <Card
        {...content}
        onCancel={onCancel && leave}
        onConfirm={once(onConfirm)}
        onClose={once(controller.onClose)}
      />
    </ModalWindow>
  );
}

/** What stands in the window, made only once it opens. */
function Card({status, ...content}: LoadingModalContent & {onClose: () => void}) {
  return isWork(status) || status === 'success' ? (
    <LoadingStatusView status={status} {...content} />
  ) : (
    <DialogStatusView status={status} {...content} />
  );
}
