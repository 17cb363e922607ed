import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {textsBelow} from '@/i18n/textsBelow';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {useWorkCenters} from './ChooseWorkCenterStep';
import {RegisterEntriesView} from './RegisterEntriesView';
import {joinEntries, type RegisterEntry} from './RegisterEntry';
import {getProcessTitle, getProgress, type RegisterInfo, type RegisterProcess} from './RegisterInfo';
import {getMultipleTexts} from './RegisterTexts';
import {getProcesses, getRegisterInfo} from './registrationRequests';
import {RegistrationSteps} from './RegistrationSteps';
import {TickStep} from './TickStep';
import {useRegistration, type Registration, type RegistrationProps} from './useRegistration';
import {useSteps} from './useSteps';

const text = textsBelow('components:production_registration_hhms');

type Step = 'chooseWorkCenter' | 'chooseProcess' | 'register';

/** Registers many processes of many items at once. */
export function TLDengJiChanLiangHHMS(props: RegistrationProps) {
  const {businessBill, initialWcId, onPressScan} = props;
  const {id: billId, billCode} = businessBill;
  const {step, choosesAlone, goOn, goBack} = useSteps<Step>(
    initialWcId ? 'chooseProcess' : 'chooseWorkCenter',
  );
  const [wcIds, setWcIds] = useState(initialWcId?.toString() ?? '');
  const [processes, setProcesses] = useState<RegisterProcess[]>([]);
  const registration = useRegistration(props);
  const titles: Record<Step, string> = {
    chooseWorkCenter: text('production_registration.choose_work_center'),
    chooseProcess: text('production_registration.choose_process'),
    register: processes.map(({processName}) => processName).join(','),
  };
  return (
    <RegistrationSteps
      {...props}
      step={step}
      title={titles[step]}
      stoppedText={text('production_registration.business_bill_stopped', {billCode})}
      overlay={registration.overlay}
    >
      {step === 'chooseWorkCenter' && (
        <ChooseWorkCenterStep
          billCode={billCode}
          choosesAlone={choosesAlone}
          onPressScan={onPressScan}
          onChoose={(ids) => {
            setWcIds(ids);
            goOn('chooseProcess');
          }}
        />
      )}
      {step === 'chooseProcess' && (
        <ChooseProcessStep
          billId={billId}
          wcIds={wcIds}
          choosesAlone={choosesAlone}
          onPressBack={initialWcId ? undefined : () => goBack('chooseWorkCenter')}
          onChoose={(chosen) => {
            setProcesses(chosen);
            goOn('register');
          }}
        />
      )}
      {step === 'register' && (
        <RegisterStep
          billId={billId}
          wcIds={wcIds}
          procIds={idsOf(processes)}
          registration={registration}
          onEnd={() => goBack('chooseProcess')}
        />
      )}
    </RegistrationSteps>
  );
}

const idsOf = (rows: {id?: number}[]) => rows.map(({id}) => id ?? 0).join(',');

type ChooseWorkCenterStepProps = {
  billCode: string;
  choosesAlone: boolean;
  onPressScan?: () => void;
  onChoose: (wcIds: string) => void;
};

function ChooseWorkCenterStep({billCode, choosesAlone, onPressScan, onChoose}: ChooseWorkCenterStepProps) {
  return (
    <TickStep
      rows={useWorkCenters(billCode)}
      emptyText={text('choose_work_center.no_work_centers')}
      choosesAlone={choosesAlone}
      describe={({wcName}) => ({title: wcName})}
      back={onPressScan && {title: text('choose_work_center.return_to_scan'), onPress: onPressScan}}
      confirmTitle={text('choose_work_center.confirm')}
      onChoose={(workCenters) => onChoose(idsOf(workCenters))}
    />
  );
}

type ChooseProcessStepProps = {
  billId: number;
  wcIds: string;
  choosesAlone: boolean;
  onPressBack?: () => void;
  onChoose: (processes: RegisterProcess[]) => void;
};

function ChooseProcessStep({billId, wcIds, choosesAlone, onPressBack, onChoose}: ChooseProcessStepProps) {
  const processes = useQuery({
    queryKey: ['ChooseProcess', billId, wcIds],
    queryFn: () => getProcesses(billId, wcIds),
  });
  return (
    <TickStep
      rows={processes}
      emptyText={text('choose_process_step.no_data_message')}
      choosesAlone={choosesAlone}
      describe={(process) => ({title: getProcessTitle(process), desc: `${getProgress(process)}%`})}
      forgetsTicks
      back={onPressBack && {title: text('choose_process_step.previous_step'), onPress: onPressBack}}
      confirmTitle={text('choose_process_step.confirm')}
      onChoose={onChoose}
    />
  );
}

type RegisterStepProps = {
  billId: number;
  wcIds: string;
  procIds: string;
  registration: Registration;
  onEnd: () => void;
};

function RegisterStep({billId, wcIds, procIds, registration, onEnd}: RegisterStepProps) {
  const infos = useQuery({
    queryKey: ['GetRegisterInfo', billId, wcIds, procIds],
    queryFn: async () => (await getRegisterInfo<RegisterInfo[]>('MULT_MODE', {wcIds, procIds, billId})) ?? [],
  });
  const receive = (entries: RegisterEntry[]) =>
    runWithOverlay(registration.overlay, {
      loading: text('register_step.receiving'),
      run: async () => {
        await registration.receive({wcIds, ...getTaskIds(entries)});
        await infos.refetch(); // never fails: the list says itself that it could not be read
      },
      success: text('register_step.receive_success'),
      fail: text('register_step.receive_fail'),
    });
  return (
    <RegisterEntriesView
      infos={infos}
      areOptional
      registration={registration}
      getTexts={getMultipleTexts}
      getParams={(entries) => ({
        roType: 'MULT',
        ...getTaskIds(entries),
        // The sign that parts the remarks would move them to other rows.
        mark: joinEntries(entries, ({remark}) => remark.replaceAll(';', '；')),
      })}
      onPressReceive={(entry) => receive([entry])}
      receiveAll={{
        title: text('register_step.receive_all_tasks'),
        onPress: (entries) => receive(entries.filter(({info}) => info.taskRece !== 'Y')),
      }}
      onEnd={onEnd}
    />
  );
}

const getTaskIds = (entries: RegisterEntry[]) => ({
  itemIds: joinEntries(entries, ({info}) => info.itemId ?? 0),
  procIds: joinEntries(entries, ({info}) => info.procId ?? 0),
});
