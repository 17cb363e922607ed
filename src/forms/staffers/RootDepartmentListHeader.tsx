import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {TLOptionItem, TLOptionItemDownIcon, TLOptionItemUpIcon} from '@/ui/rows/TLOptionItem';
import {HistoryStafferIcon, UserIcon} from './stafferIcons';
import {StafferItem} from './StafferItem';
import {StafferPickHistoryUtils} from './StafferPickHistoryUtils';

const SHORT_HISTORY = 3;

/** Whom the user is likely to look for: the user, and those picked lately. */
export function RootDepartmentListHeader() {
  const {t} = useTranslation('components');
  const [isExpanded, setIsExpanded] = useState(false);
  const {data: history = []} = useQuery({
    queryKey: ['StafferPickHistory'],
    queryFn: () => StafferPickHistoryUtils.get(),
  });
  const user = {
    id: LoginDataServiceUtils.getStafferId(),
    stafferName: LoginDataServiceUtils.getStafferName(),
  };
  const others = history.filter(({id}) => id !== user.id);
  return (
    <>
      <StafferItem staffer={user} leftIcon={UserIcon} />
      {others.slice(0, isExpanded ? undefined : SHORT_HISTORY).map((staffer) => (
        <StafferItem key={staffer.id} staffer={staffer} leftIcon={HistoryStafferIcon} />
      ))}
      {others.length > SHORT_HISTORY && (
        <TLOptionItem
          title={t(isExpanded ? 'staffer_picker.history.collapse' : 'staffer_picker.history.expand')}
          leftIcon={isExpanded ? TLOptionItemUpIcon : TLOptionItemDownIcon}
          aria-expanded={isExpanded}
          onPress={() => setIsExpanded((wasExpanded) => !wasExpanded)}
        />
      )}
    </>
  );
}
