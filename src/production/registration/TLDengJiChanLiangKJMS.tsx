import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {textsBelow} from '@/i18n/textsBelow';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLActionSheetModal} from '@/ui/modals/TLActionSheetModal';
import {useSheetChoice} from '@/ui/modals/useSheetChoice';
import {TLOptionItem} from '@/ui/rows/TLOptionItem';
import {ChooseStep} from '../ChooseStep';
import {ChooseWorkCenterStep} from './ChooseWorkCenterStep';
import {
  getProcessTitle,
  getProgress,
  type ProcessTaskCheckResult,
  type RegisterProcess,
} from './RegisterInfo';
import {checkTasks, getProcesses, mustReceiveTasks} from './registrationRequests';
import {RegistrationSteps} from './RegistrationSteps';
import {StepBar} from './StepBar';
import {useRegistration, type Registration, type RegistrationProps} from './useRegistration';
import {useSteps} from './useSteps';

const text = textsBelow('components:production_registration_kjms');

/** Registers a process as done with one tap. */
export function TLDengJiChanLiangKJMS(props: RegistrationProps) {
  const {businessBill, initialWcId, onPressScan} = props;
  const {id: billId, billCode} = businessBill;
  const {step, choosesAlone, goOn, goBack} = useSteps<'chooseWorkCenter' | 'chooseProcess'>(
    initialWcId ? 'chooseProcess' : 'chooseWorkCenter',
  );
  const [wcId = 0, setWcId] = useState(initialWcId);
  const registration = useRegistration(props);
  return (
    <RegistrationSteps
      {...props}
      step={step}
      title={step === 'chooseProcess' ? text('choose_process') : text('choose_work_center')}
      stoppedText={text('bill_stopped_error', {billCode})}
      overlay={registration.overlay}
    >
      {step === 'chooseWorkCenter' ? (
        <ChooseWorkCenterStep
          billCode={billCode}
          emptyText={text('no_work_center')}
          choosesAlone={choosesAlone}
          onChoose={({id}) => {
            setWcId(id);
            goOn('chooseProcess');
          }}
        >
          <StepBar back={onPressScan && {title: text('back_to_scan'), onPress: onPressScan}} />
        </ChooseWorkCenterStep>
      ) : (
        <ChooseProcessStep
          billId={billId}
          wcId={wcId}
          registration={registration}
          onPressBack={initialWcId ? undefined : () => goBack('chooseWorkCenter')}
          onPressScan={onPressScan}
        />
      )}
    </RegistrationSteps>
  );
}

type ChooseProcessStepProps = {
  billId: number;
  wcId: number;
  registration: Registration;
  onPressBack?: () => void;
  onPressScan?: () => void;
};

type Tapped = {process: RegisterProcess; check: ProcessTaskCheckResult};

function ChooseProcessStep({billId, wcId, registration, onPressBack, onPressScan}: ChooseProcessStepProps) {
  const {overlay, receive, register} = registration;
  const processes = useQuery({
    queryKey: ['ChooseProcess', billId, wcId],
    queryFn: () => getProcesses(billId, String(wcId)),
  });
  const [{process, check}, setTapped] = useState<Partial<Tapped>>({});
  const [isAsking, setIsAsking] = useState(false);
  const {choose, onDismiss} = useSheetChoice(setIsAsking);
  const idsOf = ({id = 0}: RegisterProcess) => ({wcIds: String(wcId), procIds: String(id)});

  const isRegistered = async (chosen: RegisterProcess) => {
    const {data = []} = await processes.refetch({throwOnError: true});
    const now = data.find(({id}) => id === chosen.id);
    if (!now) return undefined;
    if (getProgress(now) >= 100) return true;
    return getProgress(now) === getProgress(chosen) ? false : undefined;
  };
  const doRegister = (chosen: RegisterProcess) =>
    runWithOverlay(overlay, {
      loading: text('registering'),
      run: async () => {
        await register({roType: 'FAST', ...idsOf(chosen)}, () => isRegistered(chosen));
        await processes.refetch(); // never fails: the list says itself that it could not be read
      },
      success: text('register_success'),
      fail: text('register_fail'),
    });
  const doReceive = (chosen: RegisterProcess) =>
    runWithOverlay(overlay, {
      loading: text('receiving'),
      run: () => receive(idsOf(chosen)),
      success: text('receive_success'),
      fail: text('receive_fail'),
      then: () => void processes.refetch(),
    });

  const onPressProcess = (pressed: RegisterProcess) => {
    if (!mustReceiveTasks()) return doRegister(pressed);
    runWithOverlay(overlay, {
      run: () => checkTasks({billId, ...idsOf(pressed)}),
      fail: (error) => overlay.showFail(undefined, error),
      then: (result) => {
        if (result?.hasUnrece === 'N' && result.hasRece === 'Y') return doRegister(pressed);
        setTapped({process: pressed, check: result ?? {}});
        setIsAsking(true);
      },
    });
  };

  return (
    <ChooseStep
      rows={processes}
      emptyText={text('no_process')}
      renderRow={(row) => (
        <TLOptionItem
          title={getProcessTitle(row)}
          desc={`${getProgress(row)}%`}
          onPress={() => onPressProcess(row)}
        />
      )}
    >
      <StepBar
        back={onPressBack && {title: text('previous_step'), onPress: onPressBack}}
        actions={[onPressScan !== undefined && {title: text('continue_scan'), onPress: onPressScan}]}
      />
      <TLActionSheetModal
        visible={isAsking}
        title={process?.processName}
        onRequestClose={setIsAsking}
        onDismiss={onDismiss}
      >
        {process && check?.hasUnrece === 'Y' && (
          <TLButtonSubtle
            colorScheme="primary"
            title={text('task_receive')}
            onPress={() => choose(() => doReceive(process))}
          />
        )}
        {process && check?.hasRece === 'Y' && (
          <TLButtonSubtle
            title={text('register_production')}
            onPress={() => choose(() => doRegister(process))}
          />
        )}
      </TLActionSheetModal>
    </ChooseStep>
  );
}
