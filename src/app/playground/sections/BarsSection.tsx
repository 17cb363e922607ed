import {useState} from 'react';
import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLBottomToolBar, TLBottomToolBarSkip, TLBottomToolBarSubmit} from '@/ui/bars/TLBottomToolBar';
import {
  TLNavigationBar,
  TLNavigationBarButtonContainer,
  TLNavigationBarTitleButton,
} from '@/ui/bars/TLNavigationBar';
import {TLNavigationBarSegmented} from '@/ui/bars/TLNavigationBarSegmented';
import {TLNavigationBarSteps} from '@/ui/bars/TLNavigationBarSteps';
import {TLStepInfoView} from '@/ui/bars/TLStepInfoView';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {SettingsIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLPageControl} from '@/ui/TLPageControl';

const tabs = ['Supplier Purchase Summary', 'Material Purchase Summary'];
const steps = ['Select Business Order', 'Select Supplier', '选择外协商', 'Confirm Information'];

export function BarsSection() {
  const {colors, fontSizes} = useAppTheme();
  const [tab, setTab] = useState(0);
  const [step = '', setStep] = useState(steps[1]);
  const settings = () => (
    <TLNavigationBarButtonContainer accessibilityLabel="Settings" onPress={() => setStep(steps[3])}>
      <SettingsIcon size={fontSizes.xl} color={colors.NavigationBarTintColor} />
    </TLNavigationBarButtonContainer>
  );
  return (
    <View style={{marginHorizontal: -DEFAULT_MARGIN, gap: DEFAULT_MARGIN}}>
      <TLNavigationBar
        title="上海市浦东新区世纪大道广告制作有限公司第一分公司"
        renderBarRightItems={() => <TLNavigationBarTitleButton title="Save" />}
      />
      <TLNavigationBar
        title="Business Orders to Produce"
        widerLeftRightContainer
        showBackButton={false}
        renderBarRightItems={settings}
      />
      <TLNavigationBarSegmented
        values={tabs}
        selectedIndex={tab}
        onChangedIndex={setTab}
        renderBarRightItems={settings}
      />
      <TLNavigationBarSegmented values={['全部', '未完工', '已完工']} selectedIndex={1} />
      <TLNavigationBarSteps title="New Outsourcing Order" steps={steps} step={step} onPressStep={setStep} />
      <TLNavigationBarSteps
        title="新增送货单"
        steps={['选择业务单', '确认信息']}
        step="选择业务单"
        screenPresentation="modal"
      />
      <TLStepInfoView steps={['Design', 'Print', 'Mount']} step="Print" />
      <TLStepInfoView steps={['Design', 'Print', 'Mount']} isFinished />
      <TLPageControl count={3} index={1} style={{alignSelf: 'center'}} />
      <TLBottomToolBarSubmit onPressSubmit={() => {}} />
      <TLBottomToolBarSubmit submitTitle="Save" disabled onPressSubmit={() => {}} />
      <TLBottomToolBarSkip onPressSkip={() => {}} />
      <TLBottomToolBar bgColor={null} hasDivider={false}>
        <TLButtonOutline title="On no background" />
      </TLBottomToolBar>
    </View>
  );
}
