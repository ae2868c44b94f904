/*
 * Ties the shared fenjie row to the config of the exclusive neidans, and opens the common tip by
 * item id alone.
 */
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import { NeidanFenjieItem_IR } from './NeidanFenjieItem_IR';
import { PetExcNeidanCfg } from './PetExcNeidanCfg';

export class PetExcNeidanFenjieItem_IR extends NeidanFenjieItem_IR {
  protected readonly cfg = PetExcNeidanCfg.ins();
  protected openTip(): void {
    loadCommonItemTip(this.data.item.itemId);
  }
}
