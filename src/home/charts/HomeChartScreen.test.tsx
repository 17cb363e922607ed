import {useNavigation} from '@react-navigation/native';
import {screen, userEvent} from '@testing-library/react-native';
import {Text} from 'react-native';
import type {AppNavigation} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import type {ModuleRecord} from '@/core/state/LoginData';
import {documentRoutes} from '@/documents/routes';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {Form} from '@/forms/Form';
import {HomeChartModule, type HomeChartViewProps} from '@/modules/HomeChartModule';
import {registerModules} from '@/modules/registerModules';
import {TLModuleService} from '@/modules/TLModuleService';
import {press, renderScreen} from '../../../tests/renderScreen';
import {HomeChartScreen} from './HomeChartScreen';

class FilterForm extends Form<object> {
  getFields() {
    return [new FormFieldTextInput({fieldName: 'customer', title: 'Customer'})];
  }
}

/** Shows what it is asked with. A press on it changes that, as a chart's own choice of days does. */
function ChartView({params, onChangeParams}: HomeChartViewProps) {
  return <Text onPress={() => onChangeParams({...params, customer: 'B'})}>{JSON.stringify(params)}</Text>;
}

class Chart extends HomeChartModule {
  readonly View = ChartView;
  readonly endPoint = '';
  getInitialParams = (): Params => ({days: 30, customer: 'A'});
  getFilterForm = () => new FilterForm();
}
registerModules({XSZB: () => Chart});
TLModuleService.load([{code: 'XSZB'} as ModuleRecord, {code: 'XSQS'} as ModuleRecord], []);

/** The screen as the first of the app. */
function Opened({moduleCode}: {moduleCode: string}) {
  const navigation = useNavigation<AppNavigation>();
  const route = {key: '', name: 'HomeChart', params: {moduleCode}} as const;
  return <HomeChartScreen navigation={navigation} route={route} />;
}

test('the filter opens with what the chart shows, and a reset brings back what it began with', async () => {
  renderScreen(<Opened moduleCode="XSZB" />, documentRoutes);
  await press('button', 'Sales Targets Filter');
  const box = await screen.findByDisplayValue('A');
  await userEvent.clear(box);
  await userEvent.type(box, 'C');
  await press('button', 'OK');
  await userEvent.press(await screen.findByText('{"days":30,"customer":"C"}'));

  await press('button', 'Sales Targets Filter');
  expect(await screen.findByDisplayValue('B')).toBeVisible();
  await press('button', 'Reset');
  expect(await screen.findByText('{"days":30,"customer":"A"}')).toBeVisible();
});

test('a chart that this version doesn’t know is named', () => {
  renderScreen(<Opened moduleCode="XSQS" />);
  expect(screen.getByRole('heading')).toHaveTextContent('Under Development');
  expect(screen.getByText('Module under development! Module code: XSQS')).toBeVisible();
});
