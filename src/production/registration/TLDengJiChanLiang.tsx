import {useRegisteredOutput} from '@/core/state/registeredOutput';
import {TLDengJiChanLiangCGMS} from './TLDengJiChanLiangCGMS';
import {TLDengJiChanLiangHHMS} from './TLDengJiChanLiangHHMS';
import {TLDengJiChanLiangKJMS} from './TLDengJiChanLiangKJMS';
import type {RegistrationProps} from './useRegistration';

/** Registers what has been made of an order, in the way that the user has chosen in the settings. */
export function TLDengJiChanLiang(props: RegistrationProps) {
  const mode = useRegisteredOutput()?.code;
  if (mode === 'CGMS') return <TLDengJiChanLiangCGMS {...props} />;
  if (mode === 'KJMS') return <TLDengJiChanLiangKJMS {...props} />;
  if (mode === 'HHMS') return <TLDengJiChanLiangHHMS {...props} />;
  return null;
}
