import { PbUtil } from '../../boot/PbUtil';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import type { Equipment } from '../equip/EquipmentBag';
import { EquipMgr } from '../equip/EquipMgr';
import { EquipmentTypeList } from '../equip/slots';
import { RoleMgr } from '../RoleMgr';
import { AwakeGoldEquipCfg } from './AwakeGoldEquipCfg';

/** The awakened gold equipment that the role wears over its own. */
export class AwakeGoldEquipMgr {
  static ins = singleState(() => new AwakeGoldEquipMgr());
  /** Slot to the id of the piece, 0 for none. */
  private awakeGoldEquipId = new Map<number, number>();

  clear(): void {
    this.awakeGoldEquipId = new Map();
  }
  initPlayerAwakeGoldEquipData(list: readonly Messages['CommonKV1'][]): void {
    this.awakeGoldEquipId = PbUtil.KvArray2Map(list);
  }

  getEquipedByType(slot: number): Equipment | null {
    const id = this.awakeGoldEquipId.get(slot);
    return id ? EquipMgr.ins().getEquipmentById(id) : null;
  }
  isAwakeGoldEquipedById(id: number): boolean {
    return EquipmentTypeList.some((slot) => sameId(this.awakeGoldEquipId.get(slot), id));
  }
  getAwakeGoldEquipedCount(): number {
    return [...this.awakeGoldEquipId.values()].filter((id) => id > 0).length;
  }
  hasEquipedAllAwakeGoldEquip(): boolean {
    return EquipmentTypeList.every((slot) => this.getEquipedByType(slot));
  }

  /** The piece of the highest level that the role can wear there, the first of equals; its capacity plays no part. */
  getStrongestEquipByType(slot: number): Equipment | null {
    const cfg = AwakeGoldEquipCfg.ins();
    let best: Equipment | null = null;
    let bestLv = 0;
    for (const piece of EquipMgr.ins().getAllAwakeEquip()) {
      const lv = cfg.getEquipmentLv(piece.itemId);
      if (cfg.getEquipmentType(piece.itemId) !== slot || lv > RoleMgr.ins().getLv() || lv <= bestLv) continue;
      best = piece;
      bestLv = lv;
    }
    return best;
  }
  /** The best piece for the slot, unless the role wears it already. */
  getCanEquipable(slot: number): Equipment | null {
    const best = this.getStrongestEquipByType(slot);
    return best && !sameId(best.id, this.getEquipedByType(slot)?.id) ? best : null;
  }
  canEquipable(slot: number): boolean {
    return !!this.getCanEquipable(slot);
  }
}
