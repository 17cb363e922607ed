/**
 * The company speaks Chinese with itself. Whoever asks in English reads its words in English, and what they send back is
 * stored in Chinese again. The own names of people, companies, streets and products stay.
 */
const dictionary = `
  业务单=Business Order|送货单=Delivery Order|安装单=Installation Order|领料单=Material Requisition|外协单=Outsourcing Order
  外协收货单=Outsourcing Receipt|采购单=Purchase Order|退货单=Return|采购退货单=Purchase Return|入库单=Stock-in Order
  出库单=Stock-out Order|调拨单=Stock Transfer|盘点单=Inventory Check|收款单=Receipt|其他收入单=Other Income|付款单=Payment
  费用单=Expense|调账单=Adjustment|开票单=Invoice|转账取款单=Transfer or Withdrawal|资金借入单=Loan In|资金借出单=Loan Out
  产值单=Output Record|报价单=Quotation

  总经办=Management|销售部=Sales|大客户组=Key Accounts|海外业务组=Overseas Sales|设计部=Design Office|制作部=Workshop
  喷绘写真车间=Printing Workshop|标识字牌车间=Sign Workshop|配送安装部=Delivery and Installation
  仓储采购部=Warehouse and Purchasing|财务部=Accounting
  喷绘车间=Printing Hall|标识车间=Sign Hall|喷绘写真=Printing|雕刻字牌=Engraving|灯箱焊接=Light Box Welding|后道包装=Finishing
  打印=Print|覆膜=Laminate|激光切割=Laser Cutting|打磨组装=Grinding and Assembly|框架焊接=Frame Welding|安装光源=Fit Lights
  质检包装=Check and Pack|按金额=By Amount|按面积=By Area|技工=Skilled Worker|财务=Accountant

  异形字打磨=Letter Grinding|喷绘拼接=Print Joining|返工=Rework|市区送货=City Delivery|搬运上楼=Carrying Upstairs
  高空作业=Work at Height|现场维修=On-Site Repair|客户拜访=Customer Visit|加班赶工=Overtime|现场返修=On-Site Rework
  夜间施工补贴=Night Work Bonus

  主仓库=Main Warehouse|喷绘材料仓=Printing Materials|半成品仓=Semi-Finished Goods|苏州仓=Suzhou Warehouse
  青浦工厂=Qingpu Factory|虹桥仓库=Hongqiao Warehouse
  上海=Shanghai|江苏=Jiangsu|浙江=Zhejiang|海外=Overseas
  浦东=Pudong|徐汇=Xuhui|闵行=Minhang|静安=Jing'an|嘉定=Jiading|苏州园区=Suzhou Park
  现金=Cash|门店=Shop|基本户=Main Account|备用金=Petty Cash

  餐饮=Food and Drink|零售=Retail|地产=Real Estate|酒店=Hotels|展会=Exhibitions|广告同行=Advertising Trade|重点=Key|普通=Standard
  价格过高=Price Too High|工期太长=Takes Too Long|选择同行=Chose a Competitor|项目取消=Project Cancelled
  关系=Relation|特点=Trait|长期合作=Long-Term|新客户=New Customer|价格敏感=Price-Sensitive|要求加急=Often Urgent
  采购入库=Purchased|生产退料=Returned by Production|盘盈入库=Found in Inventory|其他入库=Other Stock-in
  销售出库=Sold|生产领料=Used in Production|其他出库=Other Stock-out
  差旅费=Travel|办公费=Office|业务招待费=Hospitality|运费=Freight Charges|安装辅料=Installation Supplies|房租水电=Rent and Utilities
  车辆费用=Vehicles|其他=Other
  废料变卖=Scrap Sales|房租收入=Rent|利息收入=Interest|押金退回=Deposit Returned|其他收入=Other Earnings
  不开票=No Invoice|增值税普通发票=Ordinary VAT Invoice|增值税专用发票=Special VAT Invoice
  现结=Cash on Delivery|30天=30 Days|月结=Monthly
  自提=Self Pickup|送货=Delivery|安装=Installation|快递=Express|物流=Freight
  板材=Boards|喷绘耗材=Printing Supplies|光源电料=Lights and Electrics|五金型材=Hardware and Profiles|亚克力=Acrylic
  标准价格手册=Standard Price Book|会员价格手册=Member Price Book|未另行约定时适用=Applies unless agreed otherwise

  个=pc|张=sheet|平方米=sqm|米=metre|套=set|卷=roll|公斤=kg|千克=kilo|只=unit|本=copy|盒=box|小时=hour|次=time|趟=trip|层=floor
  公里=km|分钟=min

  货款=Payment for goods|加工费=Processing fee|尾款=Final payment|抹零=Rounding|尺寸变更补差价=Size was changed
  标识制作费=Sign making|安装服务费=Installation service|铝材边角料=Aluminium offcuts|存款利息=Interest on deposits
  提取备用金=Petty cash withdrawn|营业款存入=Takings paid in|临时周转=Short-term funds|预支工资=Wages in advance
  现场安装补料=Material bought on site|月度报销=Monthly expenses|发票后补=Invoice follows|业务收款=Payment Received
  采购付款=Purchase Payment|客户取消=Customer cancelled|客户取消了这一项=The customer cancelled this item
  股东 陈总=Shareholder 陈总|员工 赵磊=Employee 赵磊

  新店开业物料=New shop opening|季度促销更新=Seasonal promotion|展会搭建=Exhibition stand|日常补货=Regular restocking
  新店整体形象=New shop design|年度框架报价=Yearly frame quotation|楼层导视更新=New floor signs
  常用板材补货=Boards restocked|灯箱项目用料=For light boxes|车间补料=Workshop restocked|苏州项目用料=For the Suzhou project
  整理库位=Shelves tidied|月底例行盘点=Regular check at the end of the month
  颜色按小样，边缘打磨=Colours as in the sample, edges ground|需要回单签字=Delivery note to be signed
  高空作业，自带升降车=Work at height, bring a lift|商场只许闭店后施工=The mall allows work after closing time only
  客户要求先发小样确认颜色，确认后再批量生产；如有色差请及时与业务员联系=The customer wants to see a colour sample before production starts. If colours differ, call the salesperson at once.
  送货前请提前一小时电话联系=Please call an hour before delivery|送货到仓库后门=Deliver to the back door of the warehouse
  送到本厂后道包装车间=Deliver to our finishing workshop|急用，请优先发料=Urgent, please hand out first
  边角料请退回仓库=Please return offcuts|用小货车，轻拿轻放=Take the small van, handle with care
  部分材料外包装破损，已拍照=Some packaging was damaged, photos taken|外包装完好，数量已点清=Packaging intact, quantity checked
  电话回访=Phone call|上门拜访=Visit|微信沟通=Chat|需要更新报价=Needs a new quotation
  客户对上次安装很满意，下月有新店开业=Happy with the last installation, opens a new shop next month
  合同.pdf=Contract.pdf|发票.pdf=Invoice.pdf|效果图.png=Design.png|完工.png=Completed.png|拣货.png=Picked.png|签收.png=Signed.png

  客户=Customers|业务=Orders|送货安装=Delivery & Installation|制作=Production|外协采购=Outsourcing & Purchasing|库存=Stock
  账务=Finance|限制=Limits|营销=Marketing|接单=Order Taking|跟单=Order Follow-Up
  查询=View|新增=New|审核=Examine|反审核=Unexamine|作废=Void
  全部客户=All Customers|公海客户=Public Customers|转移客户=Transfer Customers|修改客户信用=Change Credit of Customers
  客户应收款=Receivables of Customers|客户回款汇总表=Payments by Customer|客户营业汇总表=Sales by Customer
  业务单加急=Mark Orders Urgent|暂停生产=Pause Production|查看交易历史=View Past Deals|查看内部金额=View Internal Amounts
  销售回款一览表=Sales Payments|业务单改单历史=Change History|单据作废历史=Void History|项目营业日报表=Daily Sales by Project
  项目营业汇总表=Sales by Project|扫码送货=Scan Deliveries|修改安装单=Correct Installation Orders
  安装完工图列表=Photos of Installations|要制作的业务单=Orders to Produce|自动派单任务管理=Manage Tasks|终止任务=End Tasks
  业务单完工=Complete Orders|业务单反完工=Reverse Completion|登记产量=Register Output|生产人员执行管理=Manage Production Staff
  员工生产产值统计表=Output by Employee|设置默认产值人员=Set Default Output Staff|外协商=Outsourcing Suppliers
  要外协的业务单=Orders to Outsource|手工录入外协项目=Enter Outsourcing Items by Hand|外协付款一览表=Outsourcing Payments
  供应商=Suppliers|采购明细表=Purchase Details|采购汇总表=Purchase Summary|采购付款一览表=Purchase Payments
  查看库存成本=View Stock Cost|应付账款=Payables|现金银行=Cash and Bank
  只登记自己的产量=Registers own output only|只登记本部门的产量=Registers output of own department only
  不能查看业务金额=No view of order amounts|不能查看安装金额=No view of installation amounts|不能查看合计=No view of totals
  不能修改单据日期=No change of dates|不能修改单据部门=No change of departments|不能查看早期数据=No view of early data
  不能查看客户名称=No view of customer names|不能查看客户标准价=No view of standard prices
  不能查看客户价格=No view of customer prices|不能查看外协标准价=No view of standard outsourcing prices
  不能查看外协价格=No view of outsourcing prices|不能修改单价=No change of prices`;

/**
 * The dictionary becomes pairs here, once, when the module loads. An entry ends at a bar or a line
 * break, and the blanks around it go too, so indentation and the empty lines between groups leave
 * no empty entries. The trim does the same for the line break right after the opening backtick.
 * Entries are cut at the equals sign and the maps read the first two pieces, so neither language
 * may use "|" or "=" within its words. Commas are allowed, as in "Please call an hour before
 * delivery" and its longer neighbours.
 */
const pairs = dictionary
  .trim()
  .split(/\s*[|\n]\s*/)
  .map((pair) => pair.split('=') as [chinese: string, english: string]);
/**
 * Keys must match a text exactly, with its punctuation: "送货" and "送货单" are separate entries. If
 * the same Chinese words were entered twice, the later entry would win. Texts without an entry,
 * such as names, dates and paths, are handed back as they are by the functions below, which is
 * what lets withWords pass them nearly every string of an answer.
 */
const toEnglish = new Map(pairs);
/**
 * The way back needs a different English text for every Chinese one, since a Map keeps the last
 * value set for a key. That is why 公斤 is "kg" but 千克 is "kilo": were both "kg", the later entry
 * would win and a 公斤 sent back would be stored as 千克. Check new entries for English words that are
 * already taken, capitals included, as "Print" and "print" would be different keys.
 */
const toChinese = new Map(pairs.map(([chinese, english]) => [english, chinese]));

/**
 * Looks up one piece and keeps it if unknown. inEnglish tries the whole text first, which "30天"
 * needs: it has its own entry, while 天 alone has none. Otherwise "12公里" is split into amount and
 * unit and gives "12km", and "新增业务单" gives "New Business Order". A verb before an unknown name is
 * left in Chinese, so that ordinary sentences don't come out half translated. Last, lists are cut
 * at their commas, which the brackets in the pattern keep as pieces of their own, so that join
 * puts them back; "、" becomes a comma and a blank.
 */
const inEnglishPart = (text: string) => toEnglish.get(text) ?? text;

/** Also lists ("新客户,价格敏感"), amounts ("12公里") and rights ("新增业务单"). */
export const inEnglish = (text: string) =>
  toEnglish.get(text) ??
  text
    .replace(
      /^([\d.]+)(\p{Script=Han}+)$/u,
      (_, amount: string, unit: string) => amount + inEnglishPart(unit),
    )
    .replace(/^(查询|新增|审核|反审核|作废)(.+)$/, (_, verb: string, name: string) =>
      toEnglish.has(name) ? `${inEnglishPart(verb)} ${inEnglishPart(name)}` : verb + name,
    )
    .split(/([,、])/)
    .map((part) => (part === '、' ? ', ' : inEnglishPart(part)))
    .join('');

/**
 * The whole text has to be looked up before it is cut, because many English entries hold commas
 * themselves: "Please return offcuts" would survive a cut, but "Urgent, please hand out first"
 * would fall into two unknown halves. Only then is it read as a list: "New
 * Customer,Price-Sensitive" becomes "新客户,价格敏感", as join without an argument uses a comma. Parts
 * are compared with their blanks and capitals, and unknown parts stay as the user typed them.
 */
export const inChinese = (text: string) =>
  toChinese.get(text) ??
  text
    .split(',')
    .map((part) => toChinese.get(part) ?? part)
    .join();

/** The same data with other words. The app knows the types of output by their Chinese words: those stay. */
export const withWords = <Data>(data: Data, change: (text: string) => string) =>
  JSON.parse(JSON.stringify(data), (field, value: unknown) =>
    typeof value === 'string' && field !== 'ovType' ? change(value) : value,
  ) as Data;
