/*
 * Builds a card from an optional title, an optional text and a row of buttons. The status chooses
 * only the buttons: `dialog` gets two, while `fail` and `message` look alike with one that closes.
 */
import {useTranslation} from '@/i18n/useTranslation';
import {ModalCard} from './ModalCard';
import {TLModalDefaultBody} from './TLModalDefaultBody';
import {TLModalDefaultFooter} from './TLModalDefaultFooter';
import {TLModalDefaultFooter2} from './TLModalDefaultFooter2';
import {TLModalDefaultHeader} from './TLModalDefaultHeader';

type DialogStatusViewProps = {
  status: 'dialog' | 'fail' | 'message';
  title?: string;
  desc?: string;
  /**
   * Without it the cancel button calls `onClose`.
   */
  onCancel?: () => void;
  /**
   * Has no such fallback, and `onClose` isn't called after it: closing on confirm is left to this
   * handler.
   */
  onConfirm?: () => void;
  onClose: () => void;
};

/** The card of a question, a failure or a notice. It also stands alone, in a window of its owner. */
export function DialogStatusView({status, title, desc, onCancel, onConfirm, onClose}: DialogStatusViewProps) {
  const {t} = useTranslation('components');
  const ok = t('loading_modal.confirm');
  return (
    <ModalCard>
      {title ? <TLModalDefaultHeader title={title} /> : null}
      {desc ? <TLModalDefaultBody content={desc} /> : null}
      {status === 'dialog' ? (
        <TLModalDefaultFooter2
          cancelButtonTitle={t('loading_modal.cancel')}
          confirmButtonTitle={ok}
          onPressCancelButton={onCancel ?? onClose}
          onPressConfirmButton={onConfirm}
        />
      ) : (
        <TLModalDefaultFooter buttonTitle={ok} onPressButton={onClose} />
      )}
    </ModalCard>
  );
}
