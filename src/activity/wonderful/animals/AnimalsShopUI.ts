import { ShopBaseUI } from '../../../shop/base/ShopBaseUI';

/** The shop as a page of the hub, below its icons. */
export class AnimalsShopUI extends ShopBaseUI {
  protected override getSkinName(): string {
    return 'animalsShopUISkin';
  }
}
