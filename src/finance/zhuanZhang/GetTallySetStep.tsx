import {useQuery} from '@tanstack/react-query';
import {useId} from 'react';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import type {TLSettingRow} from '@/core/state/TLSettings';
import {t} from '@/i18n/translate';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';

type GetTallySetStepProps = {onSuccess: (tallySet: TLSettingRow) => void};

/** Finds out in which tally set the user bills: the next steps offer the accounts of that one. */
export function GetTallySetStep({onSuccess}: GetTallySetStepProps) {
  const {error, isFetching, refetch} = useQuery({
    queryKey: ['GetTallySetStep', useId()],
    queryFn: async () => {
      const tallySet = await RequestParamsUtils.getBillTally();
      if (!tallySet) throw new Error(t('business:login.errors.no_tally_sets'));
      onSuccess(tallySet);
      return tallySet;
    },
  });
  return <ScreenLoadingView isLoading={isFetching} error={error} onRefresh={() => void refetch()} />;
}
