/*
 * Supplies the shared fenjie panel with the ordinary neidans: their config, their row class and,
 * as spares, those in no slot of any pet.
 */
import type { BagItem } from '../../common/item/records';
import { NeidanFenjieUI } from './NeidanFenjieUI';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanFenjieItem_IR } from './PetNeidanFenjieItem_IR';
import { PetNeidanMgr } from './PetNeidanMgr';

export class PetNeidanFenjieUI extends NeidanFenjieUI {
  protected readonly cfg = PetNeidanCfg.ins();
  protected readonly ir = PetNeidanFenjieItem_IR;
  protected spares(): BagItem[] {
    return PetNeidanMgr.ins().getUnEquipedNeidans();
  }
}
