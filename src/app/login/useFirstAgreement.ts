import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {stored} from '@/core/state/stored';
import {isFirstStart} from './savedLogin';

/**
 * The privacy dialog of the app's first start. It opens once by itself, and again when the user comes back from
 * reading the policy.
 */
export function useFirstAgreement(onAnswer: (isAgreed: boolean) => void) {
  const [dialog, setDialog] = useState<'closed' | 'open' | 'reading'>('closed');
  useEffect(() => {
    const openOnFirstStart = async () => {
      if (!(await isFirstStart())) return;
      await stored.showPrivacyAgreementModal.set(false);
      setDialog('open');
    };
    openOnFirstStart().catch(() => {}); // without its store the app asks at the login itself
  }, []);
  useFocusEffect(useCallback(() => setDialog((current) => (current === 'reading' ? 'open' : current)), []));
  const answer = (isAgreed: boolean) => () => {
    setDialog('closed');
    onAnswer(isAgreed);
  };
  return {
    isOpen: dialog === 'open',
    onAgree: answer(true),
    onClose: answer(false),
    onCheck: () => setDialog('reading'),
  };
}
