/** What the company has chosen once and its documents refer to. Ids count from 1 in the order of the lists. */

const numbered = <T extends object>(rows: T[]) => rows.map((row, index) => ({id: index + 1, ...row}));
const words = <Name extends string>(name: Name, text: string) =>
  numbered(text.split(' ').map((word) => ({[name]: word}) as Record<Name, string>));

export const tallySets = numbered([
  {name: '华彩标识有限公司', innerBusi: 'N'},
  {name: '华彩标识苏州分公司', innerBusi: 'N'},
  {name: 'Huacai Signs International', innerBusi: 'Y'},
]);

/** Each has its people in one department. `flowAuto`: its work is handed out by itself. */
export const workCenters = numbered([
  {wcName: '喷绘写真', plan: 'N', flowAuto: 'N', departmentId: 7},
  {wcName: '雕刻字牌', plan: 'Y', flowAuto: 'N', departmentId: 8},
  {wcName: '灯箱焊接', plan: 'Y', flowAuto: 'N', departmentId: 8},
  {wcName: '后道包装', plan: 'N', flowAuto: 'Y', departmentId: 8},
]);

/** Steps of production. A price is for one piece; a `percent` is that share of the item's amount instead. */
export const processes = numbered([
  {wcId: 1, processName: '打印', price: 2, percent: 0},
  {wcId: 1, processName: '覆膜', price: 0.8, percent: 0},
  {wcId: 2, processName: '激光切割', price: 12, percent: 0},
  {wcId: 2, processName: '打磨组装', price: 0, percent: 0.05},
  {wcId: 3, processName: '框架焊接', price: 0, percent: 0.08},
  {wcId: 3, processName: '安装光源', price: 15, percent: 0},
  {wcId: 4, processName: '质检包装', price: 1.5, percent: 0},
]);

/** What work is paid by where somebody credits it by hand. `ovInfo` is the price of one unit. */
export const outputStandards = numbered([
  {ovType: '制作', projectName: '异形字打磨', unit: '个', ovInfo: 18.5},
  {ovType: '制作', projectName: '喷绘拼接', unit: '平方米', ovInfo: 3.2},
  {ovType: '制作', projectName: '返工', unit: '小时', ovInfo: 35},
  {ovType: '送货', projectName: '市区送货', unit: '趟', ovInfo: 60},
  {ovType: '送货', projectName: '搬运上楼', unit: '层', ovInfo: 8},
  {ovType: '安装', projectName: '高空作业', unit: '小时', ovInfo: 80},
  {ovType: '安装', projectName: '现场维修', unit: '次', ovInfo: 120},
  {ovType: '营销', projectName: '客户拜访', unit: '次', ovInfo: 50},
]);

export const storehouses = words('stoName', '主仓库 喷绘材料仓 半成品仓 苏州仓');

export const bankAccounts = numbered([
  {bankName: '工商银行', accountName: '华彩标识有限公司', tallySetId: 1},
  {bankName: '建设银行', accountName: '华彩标识苏州分公司', tallySetId: 2},
  {bankName: 'HSBC', accountName: 'Huacai Signs International', tallySetId: 3},
  {bankName: '现金', accountName: '门店', tallySetId: 1},
]);

export const areas = words('areaName', '上海 江苏 浙江 海外');
/** "SELF": the company's own people deliver. "LOGI": a logistics company does. */
export const deliveryAreas = words('areaName', '浦东 徐汇 闵行 静安 嘉定 苏州园区').map((area) => ({
  ...area,
  deliType: area.areaName === '苏州园区' ? 'LOGI' : 'SELF',
}));
export const customerTypes = words('typeName', '餐饮 零售 地产 酒店 展会 广告同行');
export const customerLevels = words('levelName', 'VIP 重点 普通');
/** Why quotations are lost. */
export const lostTypes = words('type_name', '价格过高 工期太长 选择同行 项目取消');

export const inTypes = words('typeName', '采购入库 生产退料 盘盈入库 其他入库');
export const feeTypes = words('typeName', '差旅费 办公费 业务招待费 运费 安装辅料 房租水电 车辆费用 其他');
export const incomeTypes = words('typeName', '废料变卖 房租收入 利息收入 押金退回 其他收入');
export const units = words('unitName', '个 张 平方米 米 套 卷 公斤 千克 只 pcs');

export const outTypes = numbered([
  {typeName: '销售出库', defa: 'N'},
  {typeName: '生产领料', defa: 'Y'},
  {typeName: '其他出库', defa: 'N'},
]);

export const noteTypes = numbered([
  {typeName: '不开票', taxRate: 0},
  {typeName: '增值税普通发票', taxRate: 0.03},
  {typeName: '增值税专用发票', taxRate: 0.13},
]);

/** "DATE": so many days after the order; "MONTH": that day of the next month. */
export const payModes = numbered([
  {modeName: '现结', days: 0, type: 'DATE'},
  {modeName: '30天', days: 30, type: 'DATE'},
  {modeName: '月结', days: 10, type: 'MONTH'},
]);

export const pickUpModes = [
  {code: 'ZT', name: '自提', isDefault: 'N'},
  {code: 'SH', name: '送货', isDefault: 'Y'},
  {code: 'AZ', name: '安装', isDefault: 'N'},
  {code: 'KD', name: '快递', isDefault: 'N'},
  {code: 'WL', name: '物流', isDefault: 'N'},
];

export const customerLabels = numbered([
  {labelName: '长期合作', labelTypeName: '关系'},
  {labelName: '新客户', labelTypeName: '关系'},
  {labelName: '价格敏感', labelTypeName: '特点'},
  {labelName: '要求加急', labelTypeName: '特点'},
  {labelName: 'English speaking', labelTypeName: '特点'},
]);

/** What the company makes: a tree of which orders name the leaves. */
export const makeTypes = (
  [
    [1, 0, '户外标识', '', '', 0],
    [2, 0, '喷绘写真', '', '', 0],
    [3, 0, '印刷品', '', '', 0],
    [4, 1, '不锈钢发光字', 'AMOUNT', '个', 2],
    [5, 1, '亚克力灯箱', 'AREA', 'm²', 3],
    [6, 1, '门头招牌', 'AREA', 'm²', 3],
    [7, 1, '导视牌', 'AMOUNT', '套', 2],
    [8, 1, '软膜灯条', 'LENG_M', 'cm', 3],
    [9, 2, '户外喷绘', 'AREA', 'm²', 1],
    [10, 2, '背胶写真', 'AREA', 'm²', 1],
    [11, 2, '车贴', 'AREA', 'm²', 1],
    [12, 2, '展架', 'AMOUNT', '套', 4],
    [13, 3, '画册', 'AMOUNT', '本', 4],
    [14, 3, '名片', 'AMOUNT', '盒', 4],
  ] as const
).map(([id, parentId, typeName, pt, unit, wcId]) => ({
  id,
  parentId,
  typeName,
  pt,
  unit,
  wcId,
  wcName: workCenters.find((center) => center.id === wcId)?.wcName ?? '',
  coop: 'N',
  desi: 'Y',
  setu: parentId === 1 ? 'Y' : 'N',
  deli: 'Y',
}));

export const productTypes = numbered([
  {pid: 0, typeName: '板材'},
  {pid: 0, typeName: '喷绘耗材'},
  {pid: 0, typeName: '光源电料'},
  {pid: 0, typeName: '五金型材'},
  {pid: 1, typeName: '亚克力'},
]);

const productTable = `
  5 张 168 亚克力板 透明 3mm|5 张 286 亚克力板 透明 5mm|5 张 175 亚克力板 乳白 3mm|5 张 182 亚克力板 红色 3mm
  1 张 95.5 铝塑板 银灰 4mm|1 张 98 铝塑板 黑色 4mm|1 张 42 PVC发泡板 5mm|1 张 66.8 PVC发泡板 10mm|1 张 320 不锈钢板 拉丝 1.2mm
  2 平方米 3.2 户外灯布 520g|2 平方米 2.6 户外喷绘布 440g|2 平方米 4.5 背胶PP 哑膜|2 平方米 7.8 车贴 单透|2 卷 260 冷裱膜 1.27m
  2 公斤 188 弱溶剂墨水 青|2 公斤 188 弱溶剂墨水 品红|2 公斤 188 弱溶剂墨水 黄|2 公斤 176 弱溶剂墨水 黑
  3 只 0.85 LED模组 3灯 白光|3 只 0.92 LED模组 3灯 暖光|3 米 6.5 LED软灯条 12V|3 个 78 防雨电源 12V 400W|3 米 2.4 护套线 2×1.5
  4 米 11.6 镀锌方管 25×25|4 米 16.9 镀锌方管 40×40|4 米 13.5 铝型材 灯箱边|4 套 38 X展架 80×180|4 套 96 门型展架 80×200|4 个 1.2 膨胀螺丝 M8`;

export const products = productTable
  .trim()
  .split(/\n|\|/)
  .map((line, index) => {
    const [type, unit = '', price, ...name] = line.trim().split(' ');
    const productTypeId = Number(type);
    return {
      id: index + 1,
      productCode: `CL${String(index + 1).padStart(4, '0')}`,
      productName: name.join(' '),
      unit,
      inPric: Number(price),
      productTypeId,
      typeName: productTypes.find(({id}) => id === productTypeId)?.typeName ?? '',
      attachFile: `/pictures/material-${index + 1}.png`,
    };
  });

/** What a storehouse holds of a material in the morning. */
export const stockOf = (productId: number, storehouseId: number) =>
  (productId * 37 + storehouseId * 53) % 240;

/** The least and the most that there should be of a material in all storehouses; 0 for no limit. */
export const limitsOf = (productId: number) => ({
  minLimit: productId % 5 === 0 ? 560 : productId % 3 === 0 ? 80 : 0,
  maxLimit: productId % 4 === 0 ? 600 : 0,
});
