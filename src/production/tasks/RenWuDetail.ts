import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {NumberUtils} from '@/core/util/NumberUtils';
import {sumOf} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import type {BaseInfoText} from '@/documents/details/GenericDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {TLThemeManager} from '@/ui/theme/TLThemeManager';
import {badgeIf} from '../badgeIf';
import {showsProductionCost} from '../showsProductionCost';
import type {RenWuModel, RenWuProcessStep} from './RenWuModel';

const {Accessories, BaseInfo} = GenericDetailItemUtils;
const text = textsBelow('business:task_detail');

/** Own tasks (`owned`) and ended ones (`type`) are asked for by a parameter more. */
export class RenWuDetail extends DocumentDetail<RenWuModel> {
  protected override readonly endPoint = ServerEndpoints.renWuDetail;

  constructor(private readonly query: Params = {}) {
    super();
  }

  protected override getQuery() {
    return this.query;
  }

  /** The card of a list shows the cost, too, and takes it from here once the task has changed. */
  override async getDocumentDetail(document: DocumentRecord<RenWuModel>) {
    const task = await super.getDocumentDetail(document);
    return {
      ...task,
      cost: task.cost ?? (task.projectDetails?.length ? sumOf(task.projectDetails, 'cost') : undefined),
    };
  }

  protected override getSections(task: RenWuModel) {
    const showCost = showsProductionCost();
    const projectDetails = task.projectDetails ?? [];
    const total = NumberUtils.truncateNumber(sumOf(projectDetails, 'cost'));
    return [
      cardSection([getHeader(task)]),
      processSection(text('process.previous'), task.prevProcItems),
      processSection(text('process.completed'), task.completedProcItems),
      cardSection(DocumentItemsDetailUtil.renWu(projectDetails, showCost), {
        title: text('task.title'),
        desc: DocumentContentUtils.projectDetailInfo(projectDetails.length, total, showCost),
      }),
      cardSection(Accessories(task.accessories, task.download === 'N'), {title: text('attachments')}),
    ];
  }
}

function getHeader(task: RenWuModel) {
  const {distTimeLong, compTimeLong, stopTime, mark} = task;
  const titled = (title: string, ...values: (string | undefined)[]): BaseInfoText => ({
    value: title + StringUtils.join(' ', ...values),
  });
  return BaseInfo(
    task.billCode,
    task.customerName,
    [
      {
        value: DocumentContentUtils.processWithWorkCenter(task.processName, task.wcName),
        fontSize: TLThemeManager.theme.fontSizes.md,
        fontWeight: 'bold',
      },
      distTimeLong ? titled(text('receive_time'), distTimeLong, task.makerName) : {},
      compTimeLong ? titled(text('complete_time'), compTimeLong) : {},
      stopTime ? titled(text('stop_time'), task.operName, stopTime) : {},
      mark ? titled(text('stop_reason'), mark) : {},
    ],
    [
      badgeIf(task.stop === 'Y', text('status.paused'), 'muted'),
      badgeIf(task.urge === 'Y', text('status.urgent'), 'danger'),
      DocumentContentUtils.billTypeToBadge(task.billType),
    ],
  );
}

const processSection = (title: string, steps?: RenWuProcessStep[] | null) =>
  cardSection(DocumentItemsDetailUtil.renWuProcess(steps), {
    title,
    desc: StringUtils.join(' ', text('process.count_prefix'), steps?.length, text('process.count_suffix')),
  });
