import { PbUtil } from '../../../boot/PbUtil';
import { sameId } from '../../../engine/ids';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import type { Equipment } from '../../../role/equip/EquipmentBag';
import { EquipMgr } from '../../../role/equip/EquipMgr';
import { EquipmentTypeList } from '../../../role/equip/slots';
import { RoleMgr } from '../../../role/RoleMgr';
import { FlyMgr } from '../fly/FlyMgr';
import { FlyEquipCfg } from './FlyEquipCfg';

/** The fly equipment that the role wears, and what of its bag it could wear. */
export class FlyEquipMgr {
  static ins = singleState(() => new FlyEquipMgr());
  /** Slot to the id of the piece. */
  private worn = new Map<number, number>();

  clear(): void {
    this.worn = new Map();
  }
  initFlyEquipInfo({ worn }: Messages['FlyEquipInfoNty']): void {
    this.worn = PbUtil.KvArray2Map(worn);
  }

  getEquipedByType(slot: number): Equipment | null {
    const id = this.worn.get(slot);
    return id ? EquipMgr.ins().getEquipmentById(id) : null;
  }
  checkHasFlyEquip(slot: number): boolean {
    return !!this.getEquipedByType(slot);
  }
  /** 0 for an empty slot. */
  getFlyEquipItemId(slot: number): number {
    return this.getEquipedByType(slot)?.itemId ?? 0;
  }
  isFlyEquipedById(id: number): boolean {
    return [...this.worn.values()].some((worn) => sameId(worn, id));
  }

  /** The piece of the highest level that the player may hold, if it beats the worn one. */
  getCanFlyEquipable(slot: number): Equipment | undefined {
    const cfg = FlyEquipCfg.ins();
    let best: Equipment | undefined;
    let bestLv = cfg.getEquipmentLv(this.getFlyEquipItemId(slot));
    for (const piece of EquipMgr.ins().getAllFlyEquip()) {
      const lv = cfg.getEquipmentLv(piece.itemId);
      if (cfg.getEquipmentType(piece.itemId) !== slot || lv <= bestLv || !mayHold(piece.itemId)) continue;
      best = piece;
      bestLv = lv;
    }
    return best;
  }
  canFlyEquipable(slot: number): boolean {
    return !!this.getCanFlyEquipable(slot);
  }
  /** A set resonates when all ten slots are filled: an empty one counts as 0. */
  getFlyEquipedMinLv(): number {
    return Math.min(...EquipmentTypeList.map((slot) => FlyEquipCfg.ins().getEquipmentLv(this.getFlyEquipItemId(slot))));
  }
}

function mayHold(itemId: number): boolean {
  const profession = FlyEquipCfg.ins().getEquipmentProfession(itemId);
  const fits = !profession || profession === RoleMgr.ins().getOldProfession();
  return fits && FlyMgr.ins().getLv() >= FlyEquipCfg.ins().getEquipmentFlyLv(itemId);
}
