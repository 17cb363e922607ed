import {useQuery, useQueryClient} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useState, type ReactNode} from 'react';
import {t} from '@/i18n/translate';
import {textsBelow} from '@/i18n/textsBelow';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLOptionItem} from '@/ui/rows/TLOptionItem';
import {ChooseStep} from '../ChooseStep';
import {ChooseWorkCenterStep} from './ChooseWorkCenterStep';
import {RegisterEntriesView} from './RegisterEntriesView';
import {
  getProgress,
  type ProcessTaskCheckResult,
  type RegisterInfo,
  type RegisterProcess,
  type RegisterProject,
} from './RegisterInfo';
import {getNormalTexts} from './RegisterTexts';
import {RegistrationSteps} from './RegistrationSteps';
import {
  checkTasks,
  getProcesses,
  getProcessesOfProject,
  getProjects,
  getRegisterInfo,
  mustReceiveTasks,
} from './registrationRequests';
import {StepBar} from './StepBar';
import {TLDengJiChanLiangProjectItem} from './TLDengJiChanLiangProjectItem';
import {useRegistration, type Registration, type RegistrationProps} from './useRegistration';
import {useSteps} from './useSteps';

const text = textsBelow('components:deng_ji_chan_liang');

type Step = 'chooseProject' | 'chooseWorkCenter' | 'chooseProcess' | 'register';

/** Without a project, a process is registered for all items of the order at once. */
type Choice = {project?: RegisterProject; wcId?: number; process?: RegisterProcess};

/** Registers one process of an item, or of the whole order, with a value, a remark and photos. */
export function TLDengJiChanLiangCGMS(props: RegistrationProps) {
  const {businessBill, initialWcId, onPressScan} = props;
  const {id: billId, billCode} = businessBill;
  const {step, choosesAlone, goOn, goBack} = useSteps<Step>('chooseProject');
  const [{project, wcId = initialWcId, process}, setChoice] = useState<Choice>({});
  const registration = useRegistration(props);

  const choose = (next: Step, choice: Choice) => {
    setChoice(choice);
    goOn(next);
  };
  const titles: Record<Step, string> = {
    chooseProject: text('steps.choose_project'),
    chooseWorkCenter: text('steps.choose_work_center'),
    chooseProcess: text('steps.choose_process'),
    register: process?.processName ?? '',
  };
  const toProjects = {title: text('previous_step'), onPress: () => goBack('chooseProject')};
  return (
    <RegistrationSteps
      {...props}
      step={step}
      title={titles[step]}
      stoppedText={text('business_bill_stopped', {billCode})}
      overlay={registration.overlay}
    >
      {step === 'chooseProject' && (
        <ChooseProjectStep
          billCode={billCode}
          wcId={initialWcId}
          choosesAlone={choosesAlone}
          onChoose={(chosen) => choose('chooseProcess', {project: chosen})}
          onPressBatch={() => choose(initialWcId ? 'chooseProcess' : 'chooseWorkCenter', {})}
          onPressScan={onPressScan}
        />
      )}
      {step === 'chooseWorkCenter' && (
        <ChooseWorkCenterStep
          billCode={billCode}
          emptyText={text('no_workcenter')}
          choosesAlone={choosesAlone}
          onChoose={({id}) => choose('chooseProcess', {wcId: id})}
        >
          <StepBar back={toProjects} />
        </ChooseWorkCenterStep>
      )}
      {step === 'chooseProcess' && (
        <ChooseProcessStep
          billId={billId}
          projectId={project?.id}
          wcId={wcId}
          choosesAlone={choosesAlone}
          onChoose={(chosen) => choose('register', {project, wcId, process: chosen})}
        >
          <StepBar back={toProjects} />
        </ChooseProcessStep>
      )}
      {step === 'register' && (
        <RegisterStep
          billId={billId}
          itemId={project?.id}
          wcId={wcId ?? project?.wcId}
          process={process}
          registration={registration}
          onEnd={() => goBack('chooseProcess')}
        />
      )}
    </RegistrationSteps>
  );
}

type ChooseProjectStepProps = {
  billCode: string;
  wcId?: number;
  choosesAlone: boolean;
  onChoose: (project: RegisterProject) => void;
  onPressBatch: () => void;
  onPressScan?: () => void;
};

function ChooseProjectStep({
  billCode,
  wcId,
  choosesAlone,
  onChoose,
  onPressBatch,
  onPressScan,
}: ChooseProjectStepProps) {
  const projects = useQuery({
    queryKey: ['ChooseProject', billCode, wcId],
    queryFn: () => getProjects(billCode, wcId),
  });
  return (
    <ChooseStep
      rows={projects}
      emptyText={text('no_project')}
      onOnlyRow={choosesAlone ? onChoose : undefined}
      renderRow={(project) => (
        <TLDengJiChanLiangProjectItem project={project} onPress={() => onChoose(project)} />
      )}
    >
      <StepBar
        back={onPressScan && {title: text('back_to_scan'), onPress: onPressScan}}
        actions={[{title: text('batch_register'), disabled: !projects.data, onPress: onPressBatch}]}
      />
    </ChooseStep>
  );
}

type ChooseProcessStepProps = {
  billId: number;
  projectId?: number;
  wcId?: number;
  choosesAlone: boolean;
  onChoose: (process: RegisterProcess) => void;
  children: ReactNode;
};

function ChooseProcessStep({
  billId,
  projectId,
  wcId,
  choosesAlone,
  onChoose,
  children,
}: ChooseProcessStepProps) {
  const processes = useQuery({
    queryKey: ['ChooseProcess', billId, projectId, wcId],
    queryFn: () => (projectId ? getProcessesOfProject(projectId) : getProcesses(billId, wcId?.toString())),
  });
  return (
    <ChooseStep
      rows={processes}
      emptyText={text('no_process')}
      onOnlyRow={choosesAlone ? onChoose : undefined}
      renderRow={(process) => (
        <TLOptionItem
          title={text('process_name', {
            sequCode: process.sequCode ?? '',
            processName: process.processName ?? '',
          })}
          desc={text('process_percent', {percent: getProgress(process)})}
          onPress={() => onChoose(process)}
        />
      )}
    >
      {children}
    </ChooseStep>
  );
}

type RegisterStepProps = {
  billId: number;
  itemId?: number;
  wcId?: number;
  process?: RegisterProcess;
  registration: Registration;
  onEnd: () => void;
};

function RegisterStep({billId, itemId, wcId, process, registration, onEnd}: RegisterStepProps) {
  const {overlay, receive} = registration;
  const client = useQueryClient();
  const isBatch = !itemId;
  const ids = {wcIds: wcId?.toString(), procIds: (process?.id ?? 0).toString()};
  const queryKey = ['GetRegisterInfo', billId, ids, itemId];
  const infos = useQuery({
    queryKey,
    queryFn: async (): Promise<(RegisterInfo & ProcessTaskCheckResult)[]> => {
      const item = {itemId: itemId?.toString()};
      const info = await getRegisterInfo<RegisterInfo>('NORMAL_MODE', {...ids, ...item, billId});
      const check = mustReceiveTasks() ? await checkTasks({...ids, itemId, billId}) : undefined;
      // A dialog asks to receive the task, not a button in its place.
      return info ? [{...info, ...check, taskRece: undefined}] : [];
    },
  });

  const receiveTask = () =>
    runWithOverlay(overlay, {
      loading: t('components:dengji_chanliang.receiving'),
      run: () => receive({...ids, itemIds: itemId?.toString()}),
      success: t('components:dengji_chanliang.receive_success'),
      fail: t('components:dengji_chanliang.receive_fail'),
      then: () => void client.resetQueries({queryKey, exact: true}),
    });
  const mustReceive = infos.data?.[0]?.hasUnrece === 'Y';
  const askToReceive = useEffectEvent(() =>
    overlay.showDialog(
      isBatch ? text('unreceived_task.batch_mode') : text('unreceived_task.single_mode'),
      text('unreceived_task.cannot_register'),
      receiveTask,
      () => overlay.dismiss(onEnd),
    ),
  );
  useEffect(() => {
    if (mustReceive) askToReceive();
  }, [mustReceive, infos.dataUpdatedAt]);

  return (
    <RegisterEntriesView
      infos={infos}
      batchTitle={isBatch ? text('cgms.process_title', {procName: process?.processName ?? ''}) : undefined}
      registration={registration}
      getTexts={getNormalTexts}
      getParams={([entry]) => ({
        ...ids,
        roType: isBatch ? 'NORMAL_MULT' : 'NORMAL',
        procIds: process?.id ? ids.procIds : undefined,
        itemIds: itemId?.toString(),
        mark: entry?.remark,
      })}
      onEnd={onEnd}
    />
  );
}
