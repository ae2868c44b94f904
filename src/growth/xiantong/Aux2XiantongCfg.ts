import { type AttrPair, fcOfEach } from '../../common/growth/fcSums';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { Aux2BaseCfg } from '../aux2/Aux2BaseCfg';

const PLACES = 'xiantong_pskill_open';

/** The tables of the xiantong, child companions. Their star is also the level of their active skill. */
export class Aux2XiantongCfg extends Aux2BaseCfg {
  /** How many places for passive skills are open at a level. */
  getPskillOpenNum(lv: number): number {
    return this.ids(PLACES).filter((place) => this.getUnlockLv(place) <= lv).length;
  }
  /** The level at which a place opens; places count from 1. */
  getUnlockLv(place: number): number {
    return this.col(PLACES, place, 'lv', 0);
  }

  /** Among those that can be called, unless its row hides it. */
  isDisplay(typeId: number): boolean {
    return !!this.kind(typeId, 'display', 1);
  }
  getStarItemId(typeId: number): number {
    return this.kind(typeId, 'star_item_id', this.getActItemId(typeId));
  }
  /** Items for the next star; 0 where there is none. */
  getUpStarCost(star: number, typeId: number): number {
    return this.getUpstarItemCost(typeId, star);
  }
  getUpStarHp(star: number, typeId: number): number {
    return this.getUpstarHp(typeId, star);
  }
  getUpStarAtk(star: number, typeId: number): number {
    return this.getUpstarAtk(typeId, star);
  }
  getUpStarDef(star: number, typeId: number): number {
    return this.getUpstarDef(typeId, star);
  }
  getUpStarAttrs(star: number, typeId: number): AttrPair[] {
    return [
      [AttrType_Hp, this.getUpStarHp(star, typeId)],
      [AttrType_Atk, this.getUpStarAtk(star, typeId)],
      [AttrType_Defense, this.getUpStarDef(star, typeId)],
    ];
  }
  getUpstarFc(star: number, typeId: number): number {
    return fcOfEach(this.getUpStarAttrs(star, typeId));
  }
}
