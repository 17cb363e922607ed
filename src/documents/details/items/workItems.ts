import type {AccessoryModel} from '@/core/files/AccessoryModel';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {StringUtils} from '@/core/util/StringUtils';
import {countWithUnit} from '../../display/measureUnits';
import {imageABCToImageModels, imageBigImageSmallToImageModel} from '../ImageModelUtils';
import {detailText, headline, itemRows, money, photos, picture, quantity, small} from './itemRows';

/** A product on its way through production, delivery and installation. */
type ProjectLine = {
  projectName?: string;
  imageSmall?: string;
  imageBig?: string;
  productName?: string;
  specification?: string;
  makeRequire?: string;
};

type TaskLine = ProjectLine & {
  cost?: number;
  finishedContent?: string;
  amount?: number;
  squareNum?: number;
  unit?: string;
};

export const renWu = itemRows((line: TaskLine, showCost: boolean) => ({
  ...picture(line),
  title: line.projectName,
  desc: showCost ? money(line.cost) : undefined,
  items: [
    small('task.content', line.finishedContent),
    small('task.material', line.productName),
    small('task.specification', line.specification),
    small('task.quantity', countWithUnit(line.amount, line.unit)),
    small('task.total', quantity(line.squareNum, line.unit)),
    small('task.make_requirement', line.makeRequire),
  ],
}));

type ProcessStep = Parameters<typeof imageABCToImageModels>[0] & {
  procName?: string;
  makerName?: string;
  distTimeLong?: string;
  compTimeLong?: string;
};

export const renWuProcess = itemRows((step: ProcessStep) => ({
  title: StringUtils.join(' / ', step.procName, step.makerName),
  items: [
    small('task_process.receive_time', step.distTimeLong),
    small('task_process.complete_time', step.compTimeLong),
    photos('task_process.completion_photos', imageABCToImageModels(step)),
  ],
}));

type DeliveryLine = ProjectLine & {
  currentDeliveryQuantity?: number;
  finishedContent?: string;
  orderQuantity?: number;
};

export const songHuo = itemRows((line: DeliveryLine) => ({
  ...picture(line),
  title: line.projectName,
  desc: headline(detailText('delivery.current_delivery'), line.currentDeliveryQuantity || 0),
  items: [
    small('delivery.content', line.finishedContent),
    small('delivery.material', line.productName),
    small('delivery.specification', line.specification),
    SystemConfigService.data?.deliMr === 'Y' && small('delivery.make_requirement', line.makeRequire),
    small('delivery.order_quantity', quantity(line.orderQuantity || undefined)),
  ],
}));

type InstallationLine = ProjectLine & {
  currentSetupQuantity?: number;
  content?: string;
  orderQuantity?: number;
  remark?: string;
  completionImages?: AccessoryModel[] | null;
};

export const anZhuang = itemRows((line: InstallationLine) => ({
  ...picture(line),
  title: line.projectName,
  desc: headline(detailText('installation.current_installation'), line.currentSetupQuantity || 0),
  items: [
    small('installation.content', line.content),
    small('installation.material', line.productName),
    small('installation.specification', line.specification),
    small('installation.make_requirement', line.makeRequire),
    small('installation.order_quantity', quantity(line.orderQuantity)),
    small('installation.remark', line.remark),
    photos(
      'installation.completion_photos',
      (line.completionImages ?? [])
        .map(({filePath, smallImg, fileDesc, fileName}) =>
          imageBigImageSmallToImageModel(filePath, smallImg, fileDesc, fileName),
        )
        .filter((image) => image !== undefined),
    ),
  ],
}));

type ReceiptLine = {
  makeTypeName?: string;
  currentGatherQuantity?: number;
  content?: string;
  specification?: string;
  makeRequire?: string;
  cooperQuantity?: number;
};

export const shouHuo = itemRows((line: ReceiptLine) => ({
  title: line.makeTypeName,
  desc: headline(detailText('receipt.current_receipt'), line.currentGatherQuantity || 0),
  items: [
    small('receipt.content', line.content),
    small('receipt.specification', line.specification),
    small('receipt.make_requirement', line.makeRequire),
    small('receipt.coop_quantity', quantity(line.cooperQuantity)),
  ],
}));

type OutputLine = {
  stafferName?: string;
  cost?: number;
  ovType?: string;
  ovStandard?: string;
  amount?: number;
  unitPrice?: number;
  unit?: string;
  description?: string;
};

export const chanZhi = itemRows((line: OutputLine) => ({
  title: line.stafferName,
  desc: money(line.cost),
  items: [
    small('output_value.output_type', line.ovType),
    small('output_value.output_project', line.ovStandard),
    small('output_value.quantity', quantity(line.amount)),
    small('output_value.unit_price', money(line.unitPrice)),
    small('output_value.unit', line.unit),
    small('output_value.description', line.description),
  ],
}));
