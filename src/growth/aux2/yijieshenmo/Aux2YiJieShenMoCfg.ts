import type { AttrPair } from '../../../common/growth/fcSums';
import { Aux2BaseCfg } from '../Aux2BaseCfg';
import { type AttrVal, toAttrVals } from '../attrVals';

interface SoulRow {
  stage: number;
  level: number;
  item_cost: number;
}
/** Attributes that a level of a soul or of a tactics gives. */
const ATTRS = 2;
const SOULS = 'yijieshenmo_yinghun_upgrade';
const SOUL_CONDS = 'yijieshenmo_yinghun_open_cond';
const TACTICS = 'yijieshenmo_tactics_upgrade';
const TACTICS_CONDS = 'yijieshenmo_tactics_open_cond';
const SLOTS = 'yijieshenmo_skill_slot';
const SKILLS = 'yijieshenmo_shenmoskill';

/** The tables of the shenmo from other worlds: beside the family's those of their souls, their tactics and their skill slots. */
export class Aux2YiJieShenMoCfg extends Aux2BaseCfg {
  override getAllYingHunIds(): number[] {
    return this.ids(SOUL_CONDS);
  }
  getYinghunIcon(soulId: number): string {
    return this.image('item', this.col(SOUL_CONDS, soulId, 'icon', ''));
  }
  /** The level of a shenmo from which it has the soul. */
  getYinghunUnlockLevel(soulId: number): number {
    return this.col(SOUL_CONDS, soulId, 'lv', 0);
  }
  /** Levels are told as a stage and a level within it. */
  getYinghunStage(soulId: number, lv: number): number {
    return this.soul(soulId, lv)?.stage ?? 0;
  }
  getYinghunLevel(soulId: number, lv: number): number {
    return this.soul(soulId, lv)?.level ?? 0;
  }
  getYinghunCost(soulId: number, lv: number): number {
    return this.soul(soulId, lv)?.item_cost ?? 0;
  }
  getYinghunMaxLevel(soulId: number): number {
    return this.top(SOULS, { soulId }, 'real_lv');
  }
  /** Past the top those of the top, so that panels can say there that it is reached. */
  getYinghunAttrs(soulId: number, lv: number): AttrVal[] {
    return this.given(this.soul(soulId, Math.min(lv, this.getYinghunMaxLevel(soulId))));
  }
  private soul(soulId: number, lv: number): SoulRow | undefined {
    return this.at(SOULS, { soulId, real_lv: lv });
  }
  private given(row: object | undefined): AttrVal[] {
    return toAttrVals(this.attrs(row, ATTRS).filter(([attrType]) => attrType > 0));
  }

  getAllTacticsIds(): number[] {
    return this.ids(TACTICS_CONDS);
  }
  getTacticsName(tacticsId: number): string {
    return this.col(TACTICS_CONDS, tacticsId, 'name', '');
  }
  getTacticsIconUrl(tacticsId: number): string {
    return this.image('skill', this.col(TACTICS_CONDS, tacticsId, 'icon', ''));
  }
  getTacticsUnlockLevel(tacticsId: number): number {
    return this.col(TACTICS_CONDS, tacticsId, 'lv', 0);
  }
  /** Souls that a shenmo must have swallowed before the tactics can rise; they are not used up. */
  getTacticsCost(tacticsId: number, level: number): number {
    return this.at<{ soul_cnt: number }>(TACTICS, { tacticsId, level })?.soul_cnt ?? 0;
  }
  getTacticsMaxLevel(tacticsId: number): number {
    return this.top(TACTICS, { tacticsId }, 'level');
  }
  getTacticsAttrs(tacticsId: number, level: number): AttrVal[] {
    return this.given(this.at(TACTICS, { tacticsId, level }));
  }

  /** The slots for skills, from 1. */
  getSkillIndexIds(): number[] {
    return this.ids(SLOTS);
  }
  getSkillOpenLv(index: number): number {
    return this.col(SLOTS, index, 'open_lv', 0);
  }
  getSkillActiveGoldCost(index: number): number | undefined {
    return this.col<number>(SLOTS, index, 'active_gold');
  }
  getSkillChangeGoldCost(index: number): number | undefined {
    return this.col<number>(SLOTS, index, 'change_gold');
  }
  getSkillUpgradeCost(skillLv: number): readonly [itemId: number, count: number] {
    return this.col('yijieshenmo_skill_upgrade', skillLv, 'cost', [0, 0]);
  }
  getSkillUpgradeItemId(): number {
    return this.global('_skill_upgrade_item_id');
  }
  getSkillMaxLv(): number {
    return this.global('_skill_max_lv');
  }

  /** Each level of such a skill is a row with an id of its own; this is the row's level. */
  getShenmoPassiveSkillLv(skillId: number): number {
    return this.col(SKILLS, skillId, 'lv', 0);
  }
  getShenmoPassiveSkillIconUrl(skillId: number): string {
    return this.image('skill', this.col(SKILLS, skillId, 'icon', ''));
  }
  getShenmoPassiveSkillName(skillId: number): string {
    return this.col(SKILLS, skillId, 'name', '');
  }
  getShenmoPassiveSkillDesc(skillId: number): string {
    return this.col(SKILLS, skillId, 'desc', '');
  }
  /** The skills that the catalogue shows. */
  getShenmoPassiveSkillViewIds(): number[] {
    return this.ids(SKILLS).filter((skillId) => this.col(SKILLS, skillId, 'view', 0));
  }
  getShenmoPSkillPassiveType(skillId: number): number {
    return this.col(SKILLS, skillId, 'passive_type', 0);
  }
  getShenmoPSkillBattleNameUrl(skillId: number): string {
    return this.image('battlename', this.col(SKILLS, skillId, 'battlename', ''));
  }

  /** What a bare shenmo has beside life, attack and defence. */
  getBaseOtherAttr(typeId: number): AttrPair {
    return this.kind<AttrPair>(typeId, 'other_attr', [0, 0]);
  }
}
