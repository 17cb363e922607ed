import {useState} from 'react';
import {Text} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLModal} from '@/ui/modals/TLModal';
import {TLModalDefaultFooter} from '@/ui/modals/TLModalDefaultFooter';
import {TLModalDefaultHeader} from '@/ui/modals/TLModalDefaultHeader';
import {TLOptionItem, TLOptionItemEmptyIcon, TLOptionItemSelectedIcon} from '@/ui/rows/TLOptionItem';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {
  getDefaultOutputKind,
  getOutputKindName,
  getOutputKinds,
  setDefaultOutputKind,
  type ChanZhiMingXiEventType,
} from './outputKinds';

type PickDefaultKindProps = {
  visible: boolean;
  roleCode: string;
  onRequestClose: () => void;
  /** The choice is stored. */
  onSuccess: (kind: ChanZhiMingXiEventType) => void;
};

/** Asks which output details the user wants to see first. */
export function TLPickDefaultChanZhiMingXiEventTypeModal({
  visible,
  roleCode,
  onRequestClose,
  onSuccess,
}: PickDefaultKindProps) {
  const {t} = useTranslation('business');
  const {colors, fontSizes} = useAppTheme();
  const [chosen, setChosen] = useState(() => getDefaultOutputKind(roleCode));
  const title = t('modal.default_output_type.title');
  const choose = async (kind: ChanZhiMingXiEventType) => {
    await setDefaultOutputKind(roleCode, kind);
    setChosen(kind);
    onSuccess(kind);
    onRequestClose();
  };
  return (
    <TLModal
      visible={visible}
      title={title}
      showContentStyle
      onRequestClose={onRequestClose}
      renderHeader={() => <TLModalDefaultHeader title={title} />}
      renderBody={() => (
        <>
          <Text style={{margin: DEFAULT_MARGIN, fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
            {t('modal.default_output_type.description')}
          </Text>
          {getOutputKinds(roleCode).map((kind) => (
            <TLOptionItem
              key={kind}
              title={getOutputKindName(kind)}
              rightIcon={kind === chosen ? TLOptionItemSelectedIcon : TLOptionItemEmptyIcon}
              // Where the phone can't store it, the question stays open.
              onPress={() => void choose(kind).catch(() => {})}
            />
          ))}
        </>
      )}
      renderFooter={() => <TLModalDefaultFooter onPressButton={onRequestClose} />}
    />
  );
}
