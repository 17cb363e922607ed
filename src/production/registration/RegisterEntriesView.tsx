import type {UseQueryResult} from '@tanstack/react-query';
import {useCallback, useState} from 'react';
import type {Params} from '@/core/net/SimpleHTTPService';
import {useLatest} from '@/core/util/useLatest';
import {t} from '@/i18n/translate';
import {FormArea} from '@/forms/FormArea';
import {useImageUploader} from '@/forms/images/useImageUploader';
import {ManyRows} from '@/ui/lists/ManyRows';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {
  getEntryParams,
  getInputError,
  hasValue,
  isFaulty,
  isReceived,
  isRegistered,
  toEntry,
  type EntryInput,
  type RegisterEntry,
} from './RegisterEntry';
import {RegisterEntryView} from './RegisterEntryView';
import type {RegisterInfo} from './RegisterInfo';
import type {RegisterTexts} from './RegisterTexts';
import {StepBar} from './StepBar';
import type {Registration} from './useRegistration';

type RegisterEntriesViewProps = {
  infos: UseQueryResult<RegisterInfo[]>;
  /** The user needn't enter a value for each of them. */
  areOptional?: boolean;
  batchTitle?: string;
  registration: Registration;
  getTexts: () => RegisterTexts;
  /** What the server is told besides the entries' values and photos. */
  getParams: (entries: RegisterEntry[]) => Params;
  onPressReceive?: (entry: RegisterEntry) => void;
  /** Offered while there are tasks to receive. */
  receiveAll?: {title: string; onPress: (entries: RegisterEntry[]) => void};
  /** The user turns back, or everything is registered. */
  onEnd: () => void;
};

/** From the title of an entry to its photos. */
const USUAL_HEIGHT = 600;

/** The last step: the user enters what was done, and registers it. */
export function RegisterEntriesView({
  infos: {data: infos, error, isFetching, refetch},
  areOptional,
  batchTitle,
  registration,
  getTexts,
  getParams,
  onPressReceive,
  receiveAll,
  onEnd,
}: RegisterEntriesViewProps) {
  const {overlay} = registration;
  const [texts] = useState(getTexts); // the same ones, or each key would draw all entries again
  const upload = useImageUploader();
  const {entries, change} = useEntries(infos, batchTitle !== undefined);
  const latestReceive = useLatest(onPressReceive);
  const receive = useCallback((entry: RegisterEntry) => latestReceive.current?.(entry), [latestReceive]);
  const [isTried, setIsTried] = useState(false);
  const errors = entries.map((entry) => getInputError(entry, texts, areOptional));
  const hasErrors = errors.some(isFaulty);
  const [refusals, setRefusals] = useState(0);

  const register = () => {
    setIsTried(true);
    if (hasErrors) return setRefusals((count) => count + 1);
    const done = entries.filter(hasValue);
    if (!done.length) {
      const reason = t('components:production_registration_hhms.register_step.no_quantity_input');
      return overlay.showFail(texts.registerFailed, reason);
    }
    runWithOverlay(overlay, {
      run: async () => {
        const photos = entries.flatMap((entry) => entry.photos);
        const uploaded = await upload(photos, overlay, photos);
        overlay.showLoading(texts.registering);
        await registration.register({...getParams(done), ...getEntryParams(done, uploaded)}, async () => {
          const {data = []} = await refetch({throwOnError: true});
          return isRegistered(done, data);
        });
      },
      success: texts.registered,
      fail: texts.registerFailed,
      then: onEnd,
    });
  };

  return (
    <>
      <FormArea refusals={refusals} refreshControl={<TLRefreshControl refetchFn={refetch} />}>
        <TLErrorMessage error={error} onRetry={() => void refetch()} />
        {!infos && isFetching && <SimpleScreenLoadingView />}
        {infos?.length === 0 && (
          <TLErrorMessage
            error={t('components:production_registration_hhms.register_step.no_register_info')}
          />
        )}
        <ManyRows
          rows={entries}
          usualHeight={USUAL_HEIGHT}
          renderRow={(entry, place) => (
            <RegisterEntryView
              key={`${entry.info.itemId}-${entry.info.procId}`}
              {...{entry, place, texts, batchTitle}}
              valueError={isTried ? errors[place]?.value : undefined}
              photoError={isTried ? errors[place]?.photos : undefined}
              onChange={change}
              onPressReceive={receive}
            />
          )}
        />
      </FormArea>
      <StepBar
        back={{title: texts.back, onPress: onEnd}}
        actions={[
          receiveAll !== undefined &&
            !entries.every(isReceived) && {
              title: receiveAll.title,
              colorScheme: 'primary',
              onPress: () => receiveAll.onPress(entries),
            },
          (!entries.length || entries.some(isReceived)) && {
            title: texts.register,
            disabled: !entries.length,
            onPress: register,
          },
        ]}
      />
    </>
  );
}

type Entries = {infos?: RegisterInfo[]; entries: RegisterEntry[]};

/** The server's rows with what the user has entered for them. A row that comes changed begins anew. */
function useEntries(infos: RegisterInfo[] | undefined, isBatch: boolean) {
  const [state, setState] = useState<Entries>({entries: []});
  if (state.infos !== infos) {
    // Those that come again as they were are known by what they say: rows before them may have gone.
    const held = new Map(state.entries.map((entry) => [JSON.stringify(entry.info), entry]));
    const toHeld = (info: RegisterInfo) => held.get(JSON.stringify(info)) ?? toEntry(info, isBatch);
    setState({infos, entries: (infos ?? []).map(toHeld)});
  }
  const change = useCallback(
    (place: number, input: EntryInput) =>
      setState(({entries, ...rest}) => ({
        ...rest,
        entries: entries.map((entry, i) => (i === place ? {...entry, ...input} : entry)),
      })),
    [],
  );
  return {entries: state.entries, change};
}
