import { getCnfMaxId } from '../../common/cnfRows';
import { GlobalUtil } from '../../common/GlobalUtil';
import type { AttrPair } from '../../common/growth/fcSums';
import { TableCfg } from '../../common/TableCfg';
import { SN } from '../../boot/SN';
import { auxType2Str } from '../../growth/aux1/auxTypes';
import { AuxType_devilring80 } from '../../ids/auxTypes';
import { single } from '../../platform/single';

const DESTINIES = 'pet_tm_active';
const LEVELS = 'pet_tm_upgrade';
const ATTRS_OF_LEVEL = 4;

/** The pets' destinies: spirits that are activated once and then raised with one common item. */
export class PetDestinyCfg extends TableCfg {
  static ins = single(() => new PetDestinyCfg());

  getAuxIds(): number[] {
    return this.ids(DESTINIES);
  }
  getName(id: number): string {
    return this.col(DESTINIES, id, 'name', '');
  }
  getQuality(id: number): number {
    return this.col(DESTINIES, id, 'quality', 0);
  }
  getIcon(id: number): string {
    return this.image('tianming', this.col(DESTINIES, id, 'icon'));
  }
  getActiveAttrs(id: number): AttrPair[] {
    return this.col(DESTINIES, id, 'active_attrs', []);
  }
  /** The clip of the destiny's spirit; empty without a row. */
  getPetDestinyResKey(id: number): string {
    const resId = this.col<number>(DESTINIES, id, 'res_id');
    return resId ? `${auxType2Str(AuxType_devilring80)}_${resId}` : '';
  }
  getActiveConsume(id: number): readonly [itemId: number, count: number] {
    return this.col(DESTINIES, id, 'active_consume', [0, 0]);
  }
  getActiveCostItemId(id: number): number {
    return this.getActiveConsume(id)[0];
  }
  getActiveCostItemCount(id: number): number {
    return this.getActiveConsume(id)[1];
  }
  /** What its activation adds to the energy with which fate is broken through. */
  getEnergy(id: number): number {
    return this.col(DESTINIES, id, 'energy', 0);
  }
  getOrder(id: number): number {
    return this.col(DESTINIES, id, 'order', 0);
  }
  /** The destiny is not shown before the player has it or the item that activates it. */
  getHiden(id: number): boolean {
    return !!this.col(DESTINIES, id, 'hiden', 0);
  }
  /** The position that it can take in the links, from 1 to 10. */
  getConnectPosition(id: number): number {
    return this.col(DESTINIES, id, 'connect_pos', 0);
  }

  getUpItemId(): number {
    return GlobalUtil.ins().getValue('pet_tm_upgrade_item');
  }
  getDestinyMaxLv(): number {
    return getCnfMaxId(SN.CNF(LEVELS));
  }
  /** Items for the next level; 0 where there is none. */
  getDestinyUpItemCost(lv: number): number {
    return this.col(LEVELS, lv, 'count', 0);
  }
  getDestinyExp(lv: number): number {
    return this.col(LEVELS, lv, 'exp', 0);
  }
  getAttr(lv: number): AttrPair[] {
    return this.attrs(this.row(LEVELS, lv), ATTRS_OF_LEVEL).filter(([attrType]) => attrType);
  }
}
