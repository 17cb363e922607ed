import {registerKinds} from './kinds';
import {appRoutes} from './routes';

/** Every screen that others may open by its name. A room that app/routes.ts forgets is missed here. */
const allNames = `
  MainBottomTabNavigator Playground
  CommonSetting DarkModeSetting TarselSetting RegisteredOutputSetting SetFavoriteModule EditHome
  EditUser ModifyPassword EditQueryTallyset OperationList PhotoBrowser
  About Feedback CustomerService PrivacyPolicy NewerVersionApp
  Picker RequirerTypePicker StafferPicker StafferAndRatioPicker CustomerLabelPicker Form Filter ScanQRCode InputBillCode
  DocumentList MultipleDocumentList DocumentPicker DocumentDetail CreateDocument EditDocument CancelDocument
  HomeChart Interest
  CreateYeWuDan CreateYeWuDanItem ExamineYeWuDan
  PriceHandbook PriceHandbookMakeTypeList PriceHandbookMakeTypeDetail MakeTypePrice
  MyTask TaskManage TaskSplit TransferTask CancelTask CheckTaskProgress YaoZhiZuoDeYeWuDan
  ShengChanRenYuanZhiXingGuanLi DengJiChanLiang TakePhotoCompleteWork
  CreateChanZhiDan CreateChanZhiDanItem CreateLingLiaoDan ChanZhiMingXi AnZhuangChanZhiMingXi XiaoShouChanZhiMingXi
  CreateSongHuoDan JianHuo SongHuoQianShou SongHuoWuLiuDanHao
  DeliveryRoute DeliveryRouteDetail EditDeliveryRouteSorting
  CreateAnZhuangDan AnZhuangWanGong
  CreateCustomer CustomerLabel TransferCustomer AccessoryManagement CreateBaoJiaDan BaoJiaLiuShi
  CreateRuKuDan CreateChuKuDan CreateDiaoBoDan CreatePanDianDan CreateProductItem KuCunChuKu
  CreateWaiXieDan CreateWaiXieDanItem CreateWaiXieShouHuoDan
  CreateCaiGouTuiHuoDan CaiGouTuiHuoChuRuKu CaiGouTuiHuoGuanLianDan CaiGouHuiZong
  CreateShouKuanDan CreateFuKuanDan CreateKaiPiaoDan CreateTiaoZhangDan CreateQiTaShouRuDan
  CreateFeiYongDan CreateFeiYongDanItem CreateZiJinJieChuJieRuDan CreateZhuanZhangQuKuanDan
  ExamineFeiYongDan ExamineFuKuanDan PaymentQRCode
`
  .trim()
  .split(/\s+/);

test('every screen has its name', () => {
  expect(appRoutes.map(({name}) => name).sort()).toEqual(allNames.sort());
});

test('every room introduces itself, and tells each thing once', () => {
  expect(registerKinds).not.toThrow();
});
