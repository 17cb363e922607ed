import {t} from '@/i18n/translate';
import {QrCodeHandler, type QrCodeHandlerContext} from '@/forms/scan/QrCodeHandler';
import type {ProductItemOptions, ProductItemValues} from './ProductItemValues';
import {QRCodeToMaterialView} from './QRCodeToMaterialView';

/** Takes a line, or says why it doesn't. */
export type AddMaterial = (line: ProductItemValues) => string | undefined;

/** Adds one material after the other by the codes on them, while the scanner stays open. */
export class MaterialCodeHandler extends QrCodeHandler {
  readonly name = t('components:form_view_item_product_items.scan_to_add_material');
  /** The navigation warns of functions that it finds in the parameters of a screen. Here it finds none. */
  readonly #add: AddMaterial;

  constructor(
    private readonly options: ProductItemOptions,
    add: AddMaterial,
  ) {
    super();
    this.#add = add;
  }

  override getView() {
    const [options, add] = [this.options, this.#add];
    return (scan: QrCodeHandlerContext) => <QRCodeToMaterialView {...scan} options={options} add={add} />;
  }
}
