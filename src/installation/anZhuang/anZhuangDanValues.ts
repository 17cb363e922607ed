import type {TLImageData} from '@/core/files/TLImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {costOf, numbersOf, remaining, sumOf, textsOf, toText} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {toItemImages} from '@/orders/items/yeWuDanItemConverters';
import type {BusinessOrder, BusinessOrderItem} from '@/orders/yeWu/BusinessOrder';
import type {InstallationItem, InstallationOrder} from './InstallationOrder';
import {getSetupToolTypeName, type SetupTool} from './SetupToolPicker';

/** What the form of an installation order holds beside the fields of the order. */
export type InstallationFormValues = Partial<Omit<InstallationOrder, 'items'>> & {
  operType?: 'NEW' | 'EDIT';
  /** With commas. */
  setupToolValues?: string;
  setupToolNames?: string;
  examImages?: TLImageData[];
  items?: InstallationItemValues[];
};

export type InstallationItemValues = Partial<Omit<InstallationItem, 'currentSetupQuantity' | 'unitPrice'>> & {
  currentSetupQuantity: string;
  unitPrice: string;
  images: TLImageData[];
  /** Whether this order installs it. */
  enabled: boolean;
  summary: string;
};

/** The company sells its installations at the price of what they install. In others they have a price of their own. */
export const isPricedAsSold = () => SystemConfigService.data?.setuBillCost === 'BUSI';

const setupTools: SetupTool[] = ['needCar', 'needHigh', 'needStee', 'needWeld'];

/** The form reads the fields that it has rows for from the order itself. */
export function anZhuangDanModelToFormValuesModel(order: InstallationOrder): InstallationFormValues {
  const tools = setupTools.filter((tool) => order[tool] === 'Y');
  return {
    ...order,
    billCode: order.setupBillCode || order.billCode,
    operType: 'EDIT',
    setupToolValues: tools.join(','),
    setupToolNames: tools.map(getSetupToolTypeName).join(','),
    examImages: toItemImages(order.examImg, order.examImgSmall),
    items: (order.items ?? []).map(anZhuangDanItemModelToFormValuesModel),
  };
}

/** A new installation begins with what is left to install of a sales order. */
export function yeWuDanModelToAnZhuangDanFormValuesModel(order: BusinessOrder): InstallationFormValues {
  return {
    customerName: order.customerName,
    linkman: order.linkman,
    phone: order.phone,
    address: order.address,
    setupRequire: order.setupRequire,
    remark: order.remark,
    tallySetId: order.tallySetId,
    tallySetName: order.tallySetName,
    businessBillId: order.id,
    businessBillCode: order.billCode,
    items: (order.items ?? [])
      .filter(({isSetup}) => isSetup === 'Y')
      .map(yeWuDanItemModelToAnZhuangDanItemFormValuesModel)
      .filter(({currentSetupQuantity}) => currentSetupQuantity),
  };
}

function anZhuangDanItemModelToFormValuesModel(item: Partial<InstallationItem>): InstallationItemValues {
  return {
    ...item,
    currentSetupQuantity: toText(item.currentSetupQuantity),
    unitPrice: toText(item.unitPrice),
    images: toItemImages(item.imageBig, item.imageSmall),
    enabled: true,
    summary: StringUtils.join('-', item.projectName, item.productName, item.specification),
  };
}

function yeWuDanItemModelToAnZhuangDanItemFormValuesModel(item: BusinessOrderItem) {
  const {amount, setuAmount} = item;
  return anZhuangDanItemModelToFormValuesModel({
    businessBillItemId: item.id,
    projectName: item.makeTypeName,
    content: item.finishedContent,
    productName: item.productName,
    specification: item.specification,
    makeRequire: item.makeRequire,
    imageBig: item.imageBig,
    imageSmall: item.imageSmall,
    orderQuantity: amount,
    // Items without this amount aren't for installation. Servers write null before the first one is planned.
    currentSetupQuantity: setuAmount === undefined ? undefined : remaining(amount, setuAmount),
    unitPrice: isPricedAsSold() ? item.unitPrice : undefined,
  });
}

/** What the server saves. Every save sends all items that are switched on: one that is missing is deleted. */
export function anZhuangDanFormValuesToSaveOrUpdateModel(values: InstallationFormValues) {
  const items = (values.items ?? [])
    .filter(({enabled}) => enabled)
    .map(anZhuangDanItemFormValuesToSaveOrUpdateModel);
  const [sample] = imageDatasToUploadSuccessResults(values.examImages);
  const tools = (values.setupToolValues ?? '').split(',');
  return {
    id: values.id,
    billCode: values.billCode,
    operType: values.operType ?? 'EDIT',
    ...numbersOf(values, 'businessBillId', 'managerId', 'departmentId', 'tallySetId'),
    ...textsOf(values, 'billDate', 'planStar', 'planDate', 'linkman', 'phone', 'address'),
    ...textsOf(values, 'managerName', 'setupIdStr', 'setupNameStr', 'setupRequire', 'remark'),
    ...Object.fromEntries(setupTools.map((tool) => [tool, tools.includes(tool) ? 'Y' : 'N'])),
    examImg: sample?.filePath ?? '',
    examImgSmall: sample?.smallImg ?? '',
    items,
    /** Changes of the attachments: the form has none. */
    accessories: [],
    cost: sumOf(items, 'cost'),
  };
}

function anZhuangDanItemFormValuesToSaveOrUpdateModel(item: InstallationItemValues) {
  const {businessBillItemId, currentSetupQuantity, unitPrice} = numbersOf(
    item,
    'businessBillItemId',
    'currentSetupQuantity',
    'unitPrice',
  );
  return {
    businessBillItemId,
    currentSetupQuantity,
    price: unitPrice,
    cost: costOf(currentSetupQuantity, unitPrice),
    remark: item.remark ?? '',
  };
}
