/*
 * Supplies the shared fenjie panel with the exclusive neidans: their config, their row class and,
 * as spares, the ones that the manager's inset list doesn't name as worn.
 */
import type { BagItem } from '../../common/item/records';
import { NeidanFenjieUI } from './NeidanFenjieUI';
import { PetExcNeidanCfg } from './PetExcNeidanCfg';
import { PetExcNeidanFenjieItem_IR } from './PetExcNeidanFenjieItem_IR';
import { PetExcNeidanMgr } from './PetExcNeidanMgr';

export class PetExcNeidanFenjieUI extends NeidanFenjieUI {
  protected readonly cfg = PetExcNeidanCfg.ins();
  protected readonly ir = PetExcNeidanFenjieItem_IR;
  protected spares(): BagItem[] {
    return PetExcNeidanMgr.ins().getUnEquipedExcNeidans();
  }
}
