import {useState, type ComponentType, type ReactNode} from 'react';
import {Pressable, Text, useWindowDimensions, View, type PressableProps} from 'react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {writeOnce} from '@/core/net/OneWrite';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {NotificationDocumentOperationSuccess} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {tallySetParams} from '@/core/state/tallySetParams';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {textsBelow} from '@/i18n/textsBelow';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {OpenInNewIcon, SwapIcon} from '@/ui/icons/AppIcons';
import type {IconProps} from '@/ui/icons/createIcon';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {getTextWidth, withWholeUnits} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {RenWuList} from '../tasks/RenWuList';
import type {
  ShengChanRenYuanZhiXingModel as Staffer,
  ShengChanRenYuanZhiXingProcItem as Process,
} from './ShengChanRenYuanZhiXingModel';

const text = textsBelow('components:sheng_chan_ren_yuan_zhi_xing_item');

type ProcessTableProps = {staffer: DocumentRecord<Staffer>; processes: Process[]};

/** The processes of a staffer: each shows the tasks that they have in it, and can be switched off for them. */
export function ProcessTable({staffer, processes}: ProcessTableProps) {
  const {colors, fontSizes} = useAppTheme();
  const open = useOpenScreen();
  const overlay = useLoadingModal();
  const [switching, setSwitching] = useState<number>();

  const switchProcess = async ({procId, procName = '', stat: before}: Process) => {
    const stat: Process['stat'] = before === 'Y' ? 'N' : 'Y';
    setSwitching(procId);
    try {
      const body = {stafId: staffer.stafferId, procId, stat};
      await writeOnce(
        () => createHTTPTask(ServerEndpoints.shengChanRenYuanZhiXingGuanLiJieDan, body).promise,
      );
      const procItem = processes.map((one) => (one.procId === procId ? {...one, stat} : one));
      const updated: typeof staffer = {...staffer, procItem};
      NotificationService.send(new NotificationDocumentOperationSuccess('update', updated));
    } catch (error) {
      const {stafferName = ''} = staffer;
      overlay.showFail(text('switch_failed', {staffer: stafferName, process: procName}), error);
    }
    setSwitching(undefined);
  };
  const openTasks = ({procId, procName}: Process) => {
    const initialParams = {
      procIds: `${procId || 0}`,
      processName: procName,
      makerId: staffer.stafferId,
      maker: staffer.stafferName,
      ...tallySetParams(TLTallySetService.allTallySet),
      // They may belong to any department.
      departmentId: undefined,
      departmentName: undefined,
    };
    open('DocumentList', {documentList: new RenWuList('RWGL'), initialParams});
  };

  const states = {on: text('status.enabled'), off: text('status.paused')};
  const letter = fontSizes.sm * useWindowDimensions().fontScale;
  const widthOf = (words: string[]) => Math.ceil(Math.max(...words.map(getTextWidth)) * letter);
  // With large letters the names give way: they can take more lines.
  const countWidth = widthOf(text('table.task_count').split(' '));
  const stateWidth = widthOf(Object.values(states)) + DEFAULT_SPACE + letter;

  return (
    <View style={{marginTop: DEFAULT_SPACE}}>
      <Row>
        <Cell isWide color={colors.SecondaryLabelColor}>
          {text('table.position')}
        </Cell>
        <Cell minWidth={countWidth} color={colors.SecondaryLabelColor}>
          {text('table.task_count')}
        </Cell>
        <Cell minWidth={stateWidth} color={colors.SecondaryLabelColor}>
          {text('table.status')}
        </Cell>
      </Row>
      {processes.map((process) => {
        const {procId, procName = '', stat} = process;
        const taskCount = process.taskCount || 0;
        const isOn = stat === 'Y';
        const color = isOn ? colors.LabelColor : colors.SecondaryLabelColor;
        return (
          <Row key={procId} isFaded={switching === procId}>
            <Cell isWide color={color}>
              {procName}
              <Text style={{fontSize: fontSizes.xs}}>{withWholeUnits(getSize(process))}</Text>
            </Cell>
            <Cell
              minWidth={countWidth}
              color={color}
              Icon={taskCount ? OpenInNewIcon : undefined}
              role={taskCount ? 'button' : undefined}
              accessibilityLabel={`${procName} ${text('table.task_count')} ${taskCount}`}
              onPress={taskCount ? () => openTasks(process) : undefined}
            >
              {taskCount}
            </Cell>
            <Cell
              minWidth={stateWidth}
              color={color}
              Icon={SwapIcon}
              role="switch"
              aria-checked={isOn}
              accessibilityLabel={procName}
              onPress={switching === undefined ? () => void switchProcess(process) : undefined}
            >
              {isOn ? states.on : states.off}
            </Cell>
          </Row>
        );
      })}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

function getSize({area, leng}: Process) {
  if (area) return ` ${area}㎡`;
  return leng ? ` ${leng}cm` : '';
}

function Row({isFaded, children}: {isFaded?: boolean; children: ReactNode}) {
  return (
    <View style={{flexDirection: 'row', gap: DEFAULT_SPACE, opacity: isFaded ? 0.5 : 1}}>
      {children}
      <TLSeparatorLine left={0} right={0} />
    </View>
  );
}

type CellProps = Omit<PressableProps, 'children' | 'style' | 'disabled'> & {
  isWide?: boolean;
  minWidth?: number;
  color: string;
  Icon?: ComponentType<IconProps>;
  children: ReactNode;
};

function Cell({isWide, minWidth, color, Icon, children, ...pressable}: CellProps) {
  const {fontSizes} = useAppTheme();
  return (
    <Pressable
      {...pressable}
      disabled={!pressable.onPress}
      style={({pressed}) => ({
        flex: isWide ? 2 : 1,
        minWidth,
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        minHeight: TOUCH_TARGET,
        paddingVertical: 3,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <Text style={{flexShrink: 1, fontSize: fontSizes.sm, color}}>{children}</Text>
      {Icon && <Icon size={fontSizes.sm} color={color} />}
    </Pressable>
  );
}
