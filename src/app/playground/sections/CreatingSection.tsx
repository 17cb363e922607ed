import {useState} from 'react';
import {View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {CreateDocumentScreenView} from '@/documents/creation/CreateDocumentScreenView';
import {pickValue, skippable} from '@/documents/creation/creationSteps';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {Wizard} from '@/ui/Wizard';
import {CreateStockIn} from '../SampleStockIn';

export function CreatingSection() {
  const navigation = useAppNavigation();
  const [hasSteps, setHasSteps] = useState(false);
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      <TLButtonSubtle
        title="New stock-in"
        onPress={() => navigation.navigate('CreateDocument', {creater: new CreateStockIn()})}
      />
      <TLButtonSubtle title="New stock-in, in steps" onPress={() => setHasSteps(!hasSteps)} />
      {hasSteps && <StockInWizard onClose={() => setHasSteps(false)} />}
    </View>
  );
}

function StockInWizard({onClose}: {onClose: () => void}) {
  const [creater] = useState(() => new CreateStockIn());
  return (
    <View style={{height: 500, marginHorizontal: -DEFAULT_MARGIN}}>
      <Wizard
        title="New stock-in"
        steps={{
          storehouse: {
            label: 'Warehouse',
            view: skippable(
              pickValue(
                () => new StorehouseAuthorizedPicker(),
                ({label, value}) => creater.fill({storehouseId: Number(value), storehouseName: label}),
              ),
            ),
          },
          confirm: {
            label: 'Confirm',
            view: ({finish}) => (
              <CreateDocumentScreenView creater={creater} onRequestClose={onClose} onSuccess={finish} />
            ),
          },
        }}
      />
    </View>
  );
}
