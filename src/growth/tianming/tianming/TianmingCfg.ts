import type { AttrPair } from '../../../common/growth/fcSums';
import { rowByThreshold } from '../../../common/rowBy';
import { single } from '../../../platform/single';
import { type Cost, costOf, QishouTables } from './QishouTables';

const LEVELS = 'tm_level';
const GUARD = 'tm_huyou';
const SKILLS = 'tm_huyou_skill';
const SKILL_LEVELS = 'tm_huyou_skill_level';
const BODIES = 'tm_zhenshen';
const BODY_LEVELS = 'tm_zhenshen_level';
/** The three items with which bodies are fed, by slot. */
const FOOD = 'tm_zhenshen_item';
/** Tiers: the lowest body lifts the ceiling of all. */
const CEILINGS = 'tm_zhenshen_limit';
const TEMPERING = 'tm_duanti';

interface BodyLevel {
  /** Items that the level takes, by slot. */
  counts: readonly number[];
  /** In ten thousandths. */
  add: number;
}
const given = (attrs: AttrPair[]): AttrPair[] => attrs.filter(([attrType]) => attrType);

/** The tables of destiny (tianming): its own level, the guard (huyou) with its skills, the true bodies (zhenshen) and their tempering (duanti), and the beasts. */
export class TianmingCfg extends QishouTables {
  static ins = single(() => new TianmingCfg());
  /** Slots count from 1. */
  static ZHENSHEN_ITEM_NUM = 3;

  getTianmingMaxLv = (): number => this.top(LEVELS, {}, 'lv');
  getTianmingUpCost = (lv: number): Cost => costOf(this.col(LEVELS, lv, 'cost'));
  getTianmingUpgradeItemId = (): number => this.getTianmingUpCost(1)[0];
  /** Positions count from 1; [0, 0] for one without an attribute. */
  getTianmingUpAttr = (lv: number, position: number): AttrPair => this.attrs(this.row(LEVELS, lv), position)[position - 1]!;
  getTianmingLvAttrs = (lv: number): AttrPair[] => [1, 2, 3].map((position) => this.getTianmingUpAttr(lv, position));

  getHuyouMaxLv = (): number => this.top(GUARD, {}, 'lv');
  getHuyouUpCost = (lv: number): Cost => costOf(this.col(GUARD, lv, 'cost'));
  getHuyouUpgradeItemId = (): number => this.getHuyouUpCost(1)[0];
  getHuyouUpAttrs = (lv: number): AttrPair[] => this.attrs(this.row(GUARD, lv), 6);

  getHuyouSkillIds = (): number[] => this.ids(SKILLS);
  getHuyouSkillName = (id: number): string => this.col(SKILLS, id, 'name', '');
  getHuyouSkillIconUrl = (id: number): string => this.image('skill', this.col(SKILLS, id, 'icon'));
  getHuyouSkillQualityLv = (id: number): number => this.col(SKILLS, id, 'quality', 1);
  getHuyouSkillMaxLv = (id: number): number => this.top(SKILL_LEVELS, { skill_id: id }, 'lv');
  /** The guard's level that unlocks the skill. */
  getHuyouSkillActiveLv = (id: number): number => this.getHuyouSkillNextUnlockLv(id, 0);
  getHuyouSkillDesc = (id: number, lv: number): string => this.skillLevel(id, lv)?.desc ?? '';
  /** The guard's level that the skill's next one needs. */
  getHuyouSkillNextUnlockLv = (id: number, lv: number): number => this.skillLevel(id, lv + 1)?.huyou_lv ?? 0;
  getHuyouSkillLvAttrs = (id: number, lv: number): AttrPair[] => given(this.attrs(this.skillLevel(id, lv), 2));
  private skillLevel(id: number, lv: number): { huyou_lv: number; desc: string } | undefined {
    return this.at(SKILL_LEVELS, { skill_id: id, lv });
  }

  /** 1 to the number of bodies. */
  getZhenshenIds = (): number[] => this.ids(BODIES);
  getZhenshenName = (id: number): string => this.col(BODIES, id, 'name', '');
  getZhenshenResKey = (id: number): string => this.col(BODIES, id, 'res_key', '');
  getZhenshenActiveCost = (id: number): Cost => costOf(this.col(BODIES, id, 'act_cost'));
  getZhenshenActiveAttrs = (id: number): AttrPair[] => given(this.attrs(this.row(BODIES, id), 3));
  getZhenshenUpgradeMinLv = (id: number): number => this.col(BODIES, id, 'min_lv', 0);
  getZhenshenUpgradeMaxLv = (id: number): number => this.top(BODY_LEVELS, { type: id }, 'lv');

  getZhenshenUpgradeItemId = (slot: number): number => this.col(FOOD, slot, 'item_id', 0);
  getZhenshenUpgradeItemId1 = (): number => this.getZhenshenUpgradeItemId(1);
  getZhenshenUpgradeItemId2 = (): number => this.getZhenshenUpgradeItemId(2);
  getZhenshenUpgradeItemId3 = (): number => this.getZhenshenUpgradeItemId(3);
  /** 0 at the top. */
  getZhenshenUpgradeCostCnt = (id: number, lv: number, slot: number): number => this.bodyLevel(id, lv)?.counts[slot - 1] ?? 0;
  getZhenshenUpgradeCostCnt1 = (id: number, lv: number): number => this.getZhenshenUpgradeCostCnt(id, lv, 1);
  getZhenshenUpgradeCostCnt2 = (id: number, lv: number): number => this.getZhenshenUpgradeCostCnt(id, lv, 2);
  getZhenshenUpgradeCostCnt3 = (id: number, lv: number): number => this.getZhenshenUpgradeCostCnt(id, lv, 3);
  /** What one item of the slot gives at that level. */
  getZhenshenUpgradePerAttr = (id: number, lv: number, slot: number): AttrPair[] => given([this.attrs(this.bodyLevel(id, lv), slot)[slot - 1]]);
  /** On all attributes of the body, in ten thousandths. */
  getZhenshenUpgradeAttrAdd = (id: number, lv: number): number => this.bodyLevel(id, lv)?.add ?? 0;
  private bodyLevel(type: number, lv: number): BodyLevel | undefined {
    return this.at(BODY_LEVELS, { type, lv });
  }

  /** By the lowest level of all bodies. */
  getZhenshenCurLimitId = (minLv: number): number => rowByThreshold(CEILINGS, 'need_lv', Math.max(minLv, 0))?.id ?? 0;
  getZhenshenPerMaxLv = (tier: number): number => this.col(CEILINGS, tier, 'max_lv', 0);
  /** 0 past the last tier. */
  getZhenshenNeedLv = (tier: number): number => this.col(CEILINGS, tier, 'need_lv', 0);

  getDuantiMaxLv = (): number => this.top(TEMPERING, {}, 'lv');
  /** What all bodies have reached together; 0 below the first level. */
  getDuantiLvByZhenshen = (minLv: number): number => rowByThreshold(TEMPERING, 'zhenshen_lv', minLv)?.id ?? 0;
  getDuantiAttrs = (lv: number): AttrPair[] => this.attrs(this.row(TEMPERING, lv), 4);
  getDuantiDesc = (lv: number): string => this.col(TEMPERING, lv, 'desc', '');
}
