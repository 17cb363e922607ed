import type {ReactNode} from 'react';
import {ModalCard, useModalCardSize} from './ModalCard';
import {ModalWindow} from './ModalWindow';

export type TLModalProps = {
  visible: boolean;
  onRequestClose: () => void;
  /** Draws the card behind the parts. */
  showContentStyle?: boolean;
  /** What a screen reader calls the window. */
  title?: string;
  renderHeader?: () => ReactNode;
  renderBody?: (width: number) => ReactNode;
  renderFooter?: () => ReactNode;
};

/** A card in the middle of the dimmed screen, for a screen's own questions. Taps beside it do nothing. */
export function TLModal({visible, title, onRequestClose, ...card}: TLModalProps) {
  return (
    <ModalWindow visible={visible} title={title} onRequestClose={onRequestClose}>
      <Card {...card} />
    </ModalWindow>
  );
}

function Card({
  showContentStyle,
  renderHeader,
  renderBody,
  renderFooter,
}: Pick<TLModalProps, 'showContentStyle' | 'renderHeader' | 'renderBody' | 'renderFooter'>) {
  const {width} = useModalCardSize();
  return (
    <ModalCard isPlain={!showContentStyle}>
      {renderHeader?.()}
      {renderBody?.(width)}
      {renderFooter?.()}
    </ModalCard>
  );
}
