import {useState} from 'react';
import {getPermission} from '@/forms/images/getPermission';
import {TLActionSheetModalConfirm} from '@/ui/modals/TLActionSheetModalConfirm';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';

type Texts = {
  /** The title of the failure when the user refuses. */
  fail: string;
  /** What Android users read before the phone asks them. */
  title: string;
  desc: string;
};

/** For screens that save pictures to the phone's album. `sheet` is part of what the screen shows. */
export function useAlbumPermission(overlay: LoadingModalController, {fail, title, desc}: Texts) {
  const [onConfirm, setOnConfirm] = useState<() => void>();
  const explain = () => new Promise<void>((resolve) => setOnConfirm(() => resolve));
  return {
    isExplaining: Boolean(onConfirm),
    whenAllowed: (save: () => void) =>
      void getPermission('storage', explain).then(save, (error) => overlay.showFail(fail, error)),
    sheet: (
      <TLActionSheetModalConfirm
        visible={Boolean(onConfirm)}
        title={title}
        desc={desc}
        onRequestClose={() => setOnConfirm(undefined)}
        onPressConfirm={() => onConfirm?.()}
      />
    ),
  };
}
