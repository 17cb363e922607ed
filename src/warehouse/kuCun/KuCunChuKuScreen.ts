import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {fillForm, pickValue} from '@/documents/creation/creationSteps';
import {creationWizard} from '@/documents/creation/creationWizard';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {kuCunDanModelToProductItemFormValuesModel} from '../lines/productItemConverters';
import {ProductItemForm} from '../lines/ProductItemForm';
import type {WarehouseRoutes} from '../routes';
import {CreateChuKuDanKCCX} from './CreateChuKuDanKCCX';

/** Issues a material from a row of the stock query: how much, from where if the row doesn't tell, and the rest. */
export const KuCunChuKuScreen = creationWizard(({target: row}: WarehouseRoutes['KuCunChuKu']) => {
  const creater = new CreateChuKuDanKCCX({storehouseId: row.stoId, storehouseName: row.stoName}, row);
  const getLineForm = () =>
    new ProductItemForm(kuCunDanModelToProductItemFormValuesModel(row), {}, row.amount);
  return {
    title: t('screens:ku_cun_chu_ku.title'),
    creater,
    labels: textsBelow('screens:ku_cun_chu_ku.steps'),
    steps: (form) => ({
      chu_ku_ming_xi: fillForm(getLineForm, (line) => {
        const {storehouseId, storehouseName} = creater.initialFormValues;
        creater.fill({itemsValue: {initialStorehouseId: storehouseId, items: [line]}});
        return storehouseId && storehouseName ? 'que_ren_xin_xi' : 'chu_ku_cang_ku';
      }),
      chu_ku_cang_ku: pickValue(
        () => new StorehouseAuthorizedPicker(),
        ({value, label}) => {
          const storehouseId = Number(value);
          const {items = []} = creater.initialFormValues.itemsValue ?? {};
          creater.fill({
            storehouseId,
            storehouseName: label,
            itemsValue: {initialStorehouseId: storehouseId, items},
          });
        },
      ),
      que_ren_xin_xi: form,
    }),
  };
});
