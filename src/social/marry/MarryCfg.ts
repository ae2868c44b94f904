import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import * as Attr from '../../ids/attrTypes';
import { single } from '../../platform/single';

const KIND = 'marrybase';
const PRESENT = 'marrypresent';
const HOUSE = 'housebase';
const levelColumns: Readonly<Record<number, string>> = { [Attr.AttrType_Hp]: 'hp', [Attr.AttrType_Atk]: 'atk', [Attr.AttrType_Defense]: 'defense' };
const stepColumns: Readonly<Record<number, string>> = {
  [Attr.AttrType_Hp]: 'per_hp',
  [Attr.AttrType_Atk]: 'per_atk',
  [Attr.AttrType_Defense]: 'per_def',
};

/** Kinds of marriage, from the plainest (1) to the grandest; flowers; and the levels of the couple's house. */
export class MarryCfg extends TableCfg {
  /** Experience in one step of the house, and the intimacy that a step costs. */
  static readonly UPGRADE_EXP = 1000;
  static ins = single(() => new MarryCfg());

  getMarryIds = (): number[] => this.ids(KIND);
  getMarryMaxCnt = (): number => this.getMarryIds().length;
  getMarryName = (kind: number): string => this.col(KIND, kind, 'name', '');
  /** The price of a kind of marriage, in the currency of `getMarryCostType`, an attribute type. */
  getMarryCost = (kind: number): number | undefined => this.col(KIND, kind, 'cost');
  getMarryCostType = (kind: number): number => this.col(KIND, kind, 'cost_type', 0);
  getMarryBuffId = (kind: number): number => this.col(KIND, kind, 'buff_id', 0);
  getMarryHouseName = (kind: number): string => this.col(KIND, kind, 'house_name', '');
  getMarryDisplayReward = (kind: number): RewardList => this.col(KIND, kind, 'display_reward', []);
  /** The lettering on the page of proposals; the next one is for a proposal that came. */
  getMarryModeImg1 = (kind: number): string => this.lettering(KIND, kind, 'marry_mode_img1');
  getMarryModeImg2 = (kind: number): string => this.lettering(KIND, kind, 'marry_mode_img2');
  getMarryHouseImgUrl = (kind: number): string => this.image('house', this.col(KIND, kind, 'house_img'));

  getPresentIds = (): number[] => this.ids(PRESENT);
  getPresentName = (id: number): string => this.col(PRESENT, id, 'name', '');
  getPresentItemId = (id: number): number => this.col(PRESENT, id, 'item_id', 0);
  getPresentCost = (id: number): number | undefined => this.col(PRESENT, id, 'cost');
  getPresentCostType = (id: number): number => this.col(PRESENT, id, 'cost_type', 0);
  getPresentReward = (id: number): RewardList => this.col(PRESENT, id, 'reward', []);

  getHouseMaxLv = (): number => this.ids(HOUSE).length;
  /** The exp that completes the level. */
  getHouseUpgradeExp = (lv: number): number => this.col(HOUSE, lv, 'upgrade_exp', 0);
  getHouseHp = (lv: number): number => this.getHouseAttrValByType(lv, Attr.AttrType_Hp);
  getHouseAtk = (lv: number): number => this.getHouseAttrValByType(lv, Attr.AttrType_Atk);
  getHouseDefense = (lv: number): number => this.getHouseAttrValByType(lv, Attr.AttrType_Defense);
  getHousePerHp = (lv: number): number => this.getHousePerAttrValByType(lv, Attr.AttrType_Hp);
  getHousePerAtk = (lv: number): number => this.getHousePerAttrValByType(lv, Attr.AttrType_Atk);
  getHousePerDefense = (lv: number): number => this.getHousePerAttrValByType(lv, Attr.AttrType_Defense);
  /** What reaching the level gives; the next value is what each step within it gives. The house has no other attributes than these three. */
  getHouseAttrValByType = (lv: number, attrType: number): number => this.houseValue(lv, levelColumns[attrType]);
  getHousePerAttrValByType = (lv: number, attrType: number): number => this.houseValue(lv, stepColumns[attrType]);
  private houseValue(lv: number, column: string | undefined): number {
    return column ? this.col(HOUSE, lv, column, 0) : 0;
  }
}
