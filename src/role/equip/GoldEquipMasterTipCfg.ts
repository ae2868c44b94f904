import { fcOfMerged } from '../../common/growth/fcSums';
import { rowByThreshold } from '../../common/rowBy';
import { TableCfg } from '../../common/TableCfg';
import { AttrType_DirectAtk, AttrType_DirectAtkDel } from '../../ids/attrTypes';
import { single } from '../../platform/single';

const MASTER = 'equipment_goldequip_master';

/** What wearing many gold pieces of a level gives: rows that each need a number of pieces of a level. */
export class GoldEquipMasterTipCfg extends TableCfg {
  static ins = single(() => new GoldEquipMasterTipCfg());

  getGoldEquipMasterAllIds(): number[] {
    return this.ids(MASTER);
  }
  /** The levels of gold pieces that rows ask for. */
  getGoldEquipAllLevel(): number[] {
    return [...new Set(this.getGoldEquipMasterAllIds().map((id) => this.level(id)))];
  }
  /** The last of them that a piece of this level counts for. */
  getGoldEquipLevelGrade(level: number): number | undefined {
    return rowByThreshold<{ level: number }>(MASTER, 'level', level)?.level;
  }
  /** The row that so many pieces of a level reach. */
  getGoldEquipMasterInfo(level: number, count: number): [{ id: number; num: number; lv: number }] | null {
    const id = this.getGoldEquipMasterAllIds().findLast((row) => this.level(row) === level && this.num(row) <= count);
    return id === undefined ? null : [{ id, num: this.num(id), lv: level }];
  }
  getNextActiveInfo(id: number): [{ nextNum: number; nextLv: number }] {
    return [{ nextNum: this.num(id), nextLv: this.level(id) }];
  }

  getGoldEquipMasterAttrType1 = (id: number): number => this.col(MASTER, id, 'attrtype1', 0);
  getGoldEquipMasterAttrVal1 = (id: number): number => this.col(MASTER, id, 'attrval1', 0);
  getGoldEquipMasterAttrType2 = (id: number): number => this.col(MASTER, id, 'attrtype2', 0);
  getGoldEquipMasterAttrVal2 = (id: number): number => this.col(MASTER, id, 'attrval2', 0);
  getGoldEquipActiveFc(id: number): number {
    return fcOfMerged([
      [AttrType_DirectAtk, this.getGoldEquipMasterAttrVal1(id)],
      [AttrType_DirectAtkDel, this.getGoldEquipMasterAttrVal2(id)],
    ]);
  }

  private level = (id: number): number => this.col(MASTER, id, 'level', 0);
  private num = (id: number): number => this.col(MASTER, id, 'num', 0);
}
