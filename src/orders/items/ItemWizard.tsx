import {useState, type ReactNode} from 'react';
import {fillForm, pickValue} from '@/documents/creation/creationSteps';
import type {StepView} from '@/documents/creation/creationWizard';
import {readNumber} from '@/forms/fields/readNumber';
import type {Form} from '@/forms/Form';
import {useUploadFormImages} from '@/forms/images/useUploadFormImages';
import {PriceTypePicker, type PriceType} from '@/forms/pickers/values/itemPickers';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {Wizard} from '@/ui/Wizard';
import type {PriceItem} from '../prices/PriceItem';
import {priceBy, type PricedItem} from './itemPricing';
import {
  yeWuDanItemFormValuesToAmountAndPriceFormValues,
  yeWuDanItemFormValuesToSpecificationFormValues,
} from './itemStepValues';
import {MakeTypePicker, type MakeType} from './MakeTypePicker';
import {YeWuDanItemAmountAndPriceForm, type ItemAmountAndPriceValues} from './YeWuDanItemAmountAndPriceForm';
import {YeWuDanItemSpecificationForm, type ItemSpecificationValues} from './YeWuDanItemSpecificationForm';

type Step = 'pricing_type' | 'specification' | 'amount_and_price' | 'confirm_info';

type WizardState<Item> = {
  item: Item;
  /** How often each step has changed it. */
  changes: Partial<Record<'first' | Step, number>>;
};

type ItemWizardProps<Item extends PricedItem> = {
  title: string;
  /** The title while the prices show, where the steps after them depend on the chosen one. */
  startTitle?: string;
  /** What the bar calls the steps. The first one asks for a price or, without `pickPrice`, for a make type. */
  labels: Record<'first' | Step, string>;
  /** Shows prices to choose from. What the chosen one leaves open is asked for afterwards. */
  pickPrice?: (onPicked: (price: PriceItem) => void) => ReactNode;
  priceToItem: (price: PriceItem) => Item;
  makeTypeToItem: (makeType: MakeType) => Item;
  /** Where an item goes on that was made of a price. */
  getNextStep: (item: Item) => Step;
  /** Adds what follows from the answers: what the item is called and what it costs. */
  complete: (item: Item) => Item;
  /** Shows the whole item once more. */
  getForm: (item: Item) => Form<Item, object>;
  /** Receives the item when its picture is on the server. */
  onFinish: (item: Item) => void;
};

/**
 * Leads to a new item of a document. All steps work on one item, also with what nobody has submitted yet: a way back or
 * forth loses nothing.
 */
export function ItemWizard<Item extends PricedItem>(props: ItemWizardProps<Item>) {
  const {title, startTitle, labels, pickPrice} = props;
  const overlay = useLoadingModal();
  const upload = useUploadFormImages(overlay);
  const [makeTypePicker] = useState(() => new MakeTypePicker());
  const [{item, changes}, setState] = useState<WizardState<Item>>({item: {} as Item, changes: {}});
  const change = (by: 'first' | Step, changed: Item) => {
    if (JSON.stringify(changed) === JSON.stringify(item)) return;
    setState((now) => ({item: changed, changes: {...now.changes, [by]: (now.changes[by] ?? 0) + 1}}));
  };
  /** While all chosen prices say enough, the steps between the first and the last are left out. */
  const [isShort, setIsShort] = useState(Boolean(pickPrice));

  const first: StepView = pickPrice
    ? ({next}) =>
        pickPrice((price) => {
          const made = props.priceToItem(price);
          const step = props.getNextStep(made);
          change('first', made);
          if (step !== 'confirm_info') setIsShort(false);
          next(step);
        })
    : pickValue(
        () => makeTypePicker,
        ({extra: makeType}) => {
          if (!makeType) return 'first';
          change('first', props.makeTypeToItem(makeType));
          return makeType.pt ? 'specification' : 'pricing_type';
        },
      );

  const pricingType = pickValue(
    () => new PriceTypePicker(),
    ({value}) => change('pricing_type', priceBy(item, value as PriceType)),
    item.priceTypeName ? [{value: item.priceType}] : [],
  );

  const keepSpecification = (values: ItemSpecificationValues) => {
    const {width, height, lengthType} = values.specificationValue ?? {};
    change('specification', {
      ...item,
      content: values.content,
      productId: values.productId,
      productName: values.productName,
      specification: values.specification,
      makeRequire: values.makeRequire,
      width: readNumber(width) ?? 0,
      height: readNumber(height) ?? 0,
      lengthType,
      unit: values.unit,
    });
  };
  const specification = fillForm(
    () => new YeWuDanItemSpecificationForm(yeWuDanItemFormValuesToSpecificationFormValues(item)),
    keepSpecification,
    keepSpecification,
  );

  const keepAmountAndPrice = ({amount, price, innerBusi}: ItemAmountAndPriceValues) =>
    change('amount_and_price', props.complete({...item, amount, price, innerBusi}));
  const amountAndPrice = fillForm(
    () => new YeWuDanItemAmountAndPriceForm(yeWuDanItemFormValuesToAmountAndPriceFormValues(item)),
    keepAmountAndPrice,
    keepAmountAndPrice,
  );

  const confirmInfo = fillForm(
    () => props.getForm(item),
    (values) => upload(values, props.onFinish),
    (values) => change('confirm_info', {...item, ...values}),
  );

  /** A form begins anew when another step has changed the item. */
  const toStep = (name: Step, view: StepView) => ({
    label: labels[name],
    startsWith: JSON.stringify({...changes, [name]: undefined}),
    view,
  });
  return (
    <>
      <Wizard
        title={isShort && startTitle ? startTitle : title}
        steps={{
          first: {label: labels.first, hidesBar: isShort && Boolean(startTitle), view: first},
          ...(!isShort && {
            pricing_type: {label: labels.pricing_type, view: pricingType},
            specification: toStep('specification', specification),
            amount_and_price: toStep('amount_and_price', amountAndPrice),
          }),
          confirm_info: toStep('confirm_info', confirmInfo),
        }}
      />
      <TLLoadingModal controller={overlay} />
    </>
  );
}
