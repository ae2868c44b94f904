import type { AttrPair } from '../../common/growth/fcSums';
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const GRADE = 'jiebai_level';
const HOUSE = 'jiebai_house_lv_upgrade';
const HEAD = 'jiebai_title_head';
const FOOT = 'jiebai_title_foot';
const TITLE = 'jiebai_title_map';

/** Sworn brothers: the grades of their ceremony and house, and the two words of their title. */
export class JieBaiCfg extends TableCfg {
  static ins = single(() => new JieBaiCfg());

  getHouseGradeIds = (): number[] => this.ids(GRADE);
  getHouseMaxGradeId = (): number => this.getHouseGradeIds().at(-1) ?? 0;
  getHouseGradeNameByGrade = (grade: number): string => this.col(GRADE, grade, 'name', '');
  getHouseHouseNameByGrade = (grade: number): string => this.col(GRADE, grade, 'house_name', '');
  /** What each member pays; the next value names the currency, an attribute type. */
  getHouseCostNumByGrade = (grade: number): number | undefined => this.col(GRADE, grade, 'cost');
  getHouseCostTypeByGrade = (grade: number): number => this.col(GRADE, grade, 'cost_type', 0);
  getHouseRewardByGrade = (grade: number): RewardList => this.col(GRADE, grade, 'reward', []);
  /** Attribute types that count in a house of the grade, and how the others open. */
  getHouseAttrTypeByGrade = (grade: number): number[] => this.col(GRADE, grade, 'open_attr_type', []);
  getHouseOpenLimitDesc = (grade: number): string => this.col(GRADE, grade, 'open_limit', '');

  getHouseUpgradeMinLv = (): number => this.ids(HOUSE)[0] ?? 0;
  getHouseUpgradeMaxLv = (): number => this.ids(HOUSE).at(-1) ?? 0;
  getHouseUpgradeNeedExpByLv = (lv: number): number => this.col(HOUSE, lv, 'need_exp', 0);
  /** Affection points of a step, which are its experience too. */
  getHouseUpgradeCostNumByLv = (lv: number): number | undefined => this.col(HOUSE, lv, 'cost_num');
  /** What the level gives by itself; the next value is what each step in it adds. */
  getHouseUpgradeBaseAttrsyLv = (lv: number): AttrPair[] => this.col(HOUSE, lv, 'lv_attrs', []);
  getHouseUpgradeAddAttrsyLv = (lv: number): AttrPair[] => this.col(HOUSE, lv, 'up_attrs', []);

  getTitleHeadIds = (): number[] => this.ids(HEAD);
  getTitleHeadNameById = (id: number): string => this.col(HEAD, id, 'title_head', '');
  getTitleFootIds = (): number[] => this.ids(FOOT);
  getTitleFootNameById = (id: number): string => this.col(FOOT, id, 'title_foot', '');
  /** The number under which a group of so many members stands in players' records. */
  getJieBaiId = (headId: number, count: number, footId: number): number => headId * 1000 + count * 100 + footId;
  getTitleSkinId = (headId: number, count: number, footId: number): number | undefined =>
    this.col(TITLE, this.getJieBaiId(headId, count, footId), 'title_id');
  /** The title of a player's group, in words. */
  getTitleHeadById = (jiebaiId: number): string => this.col(TITLE, jiebaiId, 'title_head', '');
}
