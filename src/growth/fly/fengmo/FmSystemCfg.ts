/*
 * Answers questions about the fengmo tables: names, icons, costs, top levels and attributes. Most
 * getters read one column or row and fall back to a neutral value such as 0, 1, an empty text or
 * an empty list, so callers needn't test for a missing row. It holds no progress of the player:
 * levels and lit points come in as arguments. The one thing taken from the role is its profession,
 * which decides the skill that stands for a juexue. Single settings that belong to no table go
 * through `value`.
 */
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { fillMarkup } from '../../../common/fillMarkup';
import { single } from '../../../platform/single';
import { RoleMgr } from '../../../role/RoleMgr';
import { RoleUtil } from '../../../role/RoleUtil';
import type { AttrVal } from '../../aux2/attrVals';

const HUNYU = 'fm_hunyu';
const SLOTS = 'fm_hunyu_slot';
const ZHULING = 'fm_zhuling';
const ZHULING_SKILLS = 'fm_zhuling_skill';
const QISHUS = 'fm_lingqiao_qishu';
const POINTS = 'fm_lingqiao';
const STAGES = 'fm_lingqiao_stage';
const SKILLS = 'fm_skill';
const JUEXUE = 'fm_juexue';
const PROFESSIONS = 'fm_profession';
const JUEXUE_SKILLS = 'fm_system_juexue_skill_map_role_skill';
/** Skills of the professions 3 and 4 follow those of 1 and 2 at this distance. */
const SECOND_RACE = 100;

type Cost = [itemId: number, count: number];
/**
 * Puts the common prefix before the key, so 'zhuling_add_exp' is looked up as
 * 'fm_system_zhuling_add_exp'. A missing setting reads as 0, which lets a caller put its own
 * default after `||`.
 */
const value = (key: string): number => GlobalUtil.ins().getValue(`fm_system_${key}`) ?? 0;

/** The tables of fengmo, what a role can grow in after its second change of profession. */
export class FmSystemCfg extends TableCfg {
  static ins = single(() => new FmSystemCfg());

  private attrList(row: object | undefined, count: number): AttrPair[] {
    // Drops pairs whose attribute type is 0 or absent, so a row that fills two of three pairs
    // gives a list of two.
    return this.attrs(row, count).filter(([attrType]) => attrType);
  }
  private attrVals(row: object | undefined): AttrVal[] {
    // At most three pairs, turned from tuples into the objects that the attribute lists of the
    // panels take.
    return this.attrList(row, 3).map(([attrType, attrVal]) => ({ attrType, attrVal }));
  }

  // Hunyu: jades that are worn in six slots.
  getHunyuNameById = (itemId: number): string => this.col(HUNYU, itemId, 'name', '');
  getHunyuIconById = (itemId: number): string => this.image('item', this.col(HUNYU, itemId, 'icon'));
  getHunyuTypeById = (itemId: number): number => this.col(HUNYU, itemId, 'type', 0);
  getHunyuSlotUpgradeItemId = (): number => value('hunyu_slot_item_id');
  /**
   * Looked up by level alone, so all six slots share one ladder of costs. A level without a row
   * costs 0.
   */
  getHunyuSlotUpgradeCostNumByLv = (lv: number): number => this.at<{ item_cost?: number }>(SLOTS, { lv })?.item_cost ?? 0;
  getHunyuSlotUpgradeMaxLv = (): number => this.top(SLOTS, {}, 'lv');
  getHunyuSlotAttrsNumByLv = (lv: number): AttrVal[] => this.attrVals(this.at(SLOTS, { lv }));
  getBuildHunyuItemId1 = (): number => value('hunyu_build_item_id1');
  getBuildHunyuItemId1Count = (): number => value('hunyu_build_item_num1');
  getBuildHunyuItemId2 = (): number => value('hunyu_build_item_id2');
  getBuildHunyuItemId2Count = (): number => value('hunyu_build_item_num2');

  // The catalogue of all hunyu.
  getMapIds = (): number[] => this.ids(HUNYU);
  /**
   * The item id serves as the key here too, so the name, type and quality of a hunyu come from the
   * same row.
   */
  getMapQualityById = (id: number): number => this.col(HUNYU, id, 'quality', 1);
  getMapAttrsById = (id: number): AttrVal[] => this.attrVals(this.row(HUNYU, id));
  /** A hunyu has the id of its item, whose icon it shows. */
  getMapIconById = (id: number): number => id;

  // Lingqiao: points that are lit one by one on each qishu.
  getLingqiaoQishuIds = (): number[] => this.ids(QISHUS);
  getLingqiaoUpgradeItemId = (): number => value('lingqiao_item_id');
  /** Points on one page of the panel. */
  getLingqiaoMapStarNum = (): number => value('lingqiao_star_num') || 7;
  /**
   * A row is found by qishu and number of lit points together. The caller names the columns that
   * it reads through `Row`.
   */
  private points = <Row extends object>(qishuId: number, lv: number): Row | undefined => this.at<Row>(POINTS, { qishu_id: qishuId, lv });
  getLingqiaoUpgradeCostNum = (qishuId: number, points: number): number => this.points<{ item_cost?: number }>(qishuId, points)?.item_cost ?? 0;
  /**
   * Filtered by qishu, so each may have a different number of points.
   */
  getLingqiaoUpgradeMaxLv = (qishuId: number): number => this.top(POINTS, { qishu_id: qishuId }, 'lv');
  getLingqiaoAttrsByLv = (qishuId: number, points: number): AttrVal[] => this.attrVals(this.points(qishuId, points));
  private stage(points: number): number {
    // Takes the last stage whose `lv` is not above the points, which needs the ids to run in
    // rising order of `lv`. If stages began at 0, 10 and 20 points, 15 points would give the
    // second. 0 means that the points fall short of the first stage.
    return this.ids(STAGES).findLast((id) => this.col(STAGES, id, 'lv', 0) <= points) ?? 0;
  }
  /** At this many points a qishu waits for the others; 0 when none follows. */
  getLingqiaoLimitLvByLv = (points: number): number => this.col(STAGES, this.stage(points), 'limit_lv', 0);
  getLingqiaoQualityByLv = (points: number): number => this.col(STAGES, this.stage(points), 'quality', 1);
  getQishuName = (qishuId: number): string => this.col(QISHUS, qishuId, 'name', '');
  getQishuSkillIconById = (qishuId: number, points: number): string =>
    this.image('item', this.col<number[]>(QISHUS, qishuId, 'icons', [])[this.stage(points) - 1]);
  /** `position` counts from 1 over all points of the qishu. */
  getIsLingqiaoStarBook = (qishuId: number, position: number): boolean => this.col<number[]>(QISHUS, qishuId, 'books', []).includes(position);

  // Zhuling: one level that is filled in steps, and the passive skills that it unlocks.
  getZhulingMinLv = (): number => this.ids(ZHULING)[0] ?? 0;
  /**
   * The level is the row id itself, so the last id is the top as long as the ids rise. The manager
   * caps its level here before it sums attributes.
   */
  getZhulingMaxLv = (): number => this.ids(ZHULING).at(-1) ?? 0;
  /**
   * Must stay an arrow function: the manager hands this getter and the one for the attributes to
   * `sumLevels` without their object, and a plain method would lose `this`.
   */
  getZhulingNeedExpByLv = (lv: number): number => this.col(ZHULING, lv, 'exp', 0);
  /**
   * Up to four pairs here, against three in the other tables, and left as tuples for the sums.
   */
  getZhulingAddAttrsByLv = (lv: number): AttrPair[] => this.attrList(this.row(ZHULING, lv), 4);
  getZhulingUpgradeItemId = (): number => value('zhuling_item_id');
  getZhulingCostNumByLv = (lv: number): number => this.col(ZHULING, lv, 'item_cost', 0);
  getZhulingStepExp = (): number => value('zhuling_add_exp');
  getZhulingSkillIds = (): number[] => this.ids(ZHULING_SKILLS);
  getUnlockLvByZhulingLv = (skillId: number): number => this.col(ZHULING_SKILLS, skillId, 'unlock_lv', 0);
  /**
   * The unlock level itself is enough: at 10, level 9 is locked and level 10 is not. A skill with
   * no unlock level counts as 0 and so is open from the start.
   */
  isUnlockByZhulingSkill = (skillId: number, lv: number): boolean => lv >= this.getUnlockLvByZhulingLv(skillId);
  getZhulingSkillQuality = (skillId: number): number => this.col(ZHULING_SKILLS, skillId, 'quality', 1);
  getZhulingSkillIcon = (skillId: number): string => this.image('item', this.col(ZHULING_SKILLS, skillId, 'icon'));
  getZhulingSkillName = (skillId: number): string => this.col(ZHULING_SKILLS, skillId, 'name', '');
  getZhulingSkillDesc = (skillId: number): string => this.col(ZHULING_SKILLS, skillId, 'desc', '');
  /**
   * Reads through `attrs` and not `attrList`, so a pair of type 0 is not dropped before the first
   * one is taken.
   */
  getZhulingSkillAttrs = (skillId: number): AttrPair => this.attrs(this.row(ZHULING_SKILLS, skillId), 1)[0];

  // The active skills that come with the change of profession.
  getFmActSkillName = (id: number): string => this.col(SKILLS, id, 'name', '');
  getFmActSkillIcon = (id: number): string => this.image('item', this.col(SKILLS, id, 'icon'));
  getFmActSkillDesc = (id: number): string => this.col(SKILLS, id, 'desc', '');
  getFmActSkillParam1 = (id: number): number[] => this.col(SKILLS, id, 'param1', []);
  getFmActSkillParam2 = (id: number): number[] => this.col(SKILLS, id, 'param2', []);
  getFmActSkillParam3 = (id: number): number[] => this.col(SKILLS, id, 'param3', []);
  /** With the values of a level; without one, those of the top level. */
  fillFmActSkillDesc(id: number, lv?: number): string {
    // Each parameter is a list with one value per level, and the three fill the description in
    // this order.
    const params = [this.getFmActSkillParam1(id), this.getFmActSkillParam2(id), this.getFmActSkillParam3(id)];
    // Levels count from 1 and the lists from 0. With the values 10, 20 and 30, level 2 gives 20
    // and no level gives 30. Level 4 has no value and fills in an empty text, as does an empty
    // list.
    return fillMarkup(
      this.getFmActSkillDesc(id),
      params.map((values) => (lv === undefined ? values.at(-1) : values[lv - 1]) ?? ''),
    );
  }

  // Juexue: those skills as the player raises them.
  getJuexueIds = (): number[] => [...new Set(this.ids(JUEXUE_SKILLS).map((id) => this.col(JUEXUE_SKILLS, id, 'juexue_skill_id', 0)))];
  /** The role's skill that it is in a fight. */
  roleSkill(juexueId: number): number {
    // Several rows may name the same juexue, which is why the list of ids is made unique; the
    // first of them decides here.
    const row = this.ids(JUEXUE_SKILLS).find((id) => this.col(JUEXUE_SKILLS, id, 'juexue_skill_id') === juexueId);
    const skillId = row === undefined ? 0 : this.col(JUEXUE_SKILLS, row, 'role_skill_id', 0);
    // The table holds the skills of professions 1 and 2. If it says 5, a role whose old profession
    // is 3 or 4 gets 105. The test of `skillId` comes first so that 0, for no skill, is not
    // shifted to 100.
    return skillId && RoleUtil.calcOldProfession(RoleMgr.ins().getProfession()) > 2 ? skillId + SECOND_RACE : skillId;
  }
  /**
   * Icon, name and text are found through the role's skill and not the juexue id, so they follow
   * the profession.
   */
  getJuexueIcon = (juexueId: number): string => this.getFmActSkillIcon(this.roleSkill(juexueId));
  getJuexueName = (juexueId: number): string => this.getFmActSkillName(this.roleSkill(juexueId));
  getJuexueDesc = (juexueId: number, lv: number): string => this.fillFmActSkillDesc(this.roleSkill(juexueId), lv);
  getJuexueRealSkillId(roleSkillId: number): number | undefined {
    const row = this.ids(JUEXUE_SKILLS).find((id) => this.col(JUEXUE_SKILLS, id, 'role_skill_id') === roleSkillId);
    // A role skill that no row names gives undefined, where `roleSkill` answers 0 for an unknown
    // juexue.
    return row === undefined ? undefined : this.col(JUEXUE_SKILLS, row, 'juexue_skill_id');
  }
  getJuexueUpgradeMaxLv = (juexueId: number): number => this.top(JUEXUE, { juexue_id: juexueId }, 'lv');
  getUpgradeJuexueCostInfo = (juexueId: number, lv: number): Cost =>
    this.at<{ item_cost?: Cost }>(JUEXUE, { juexue_id: juexueId, lv })?.item_cost ?? [0, 0];
  /** Yuchong, the skill with which a second pet fights. */
  getJuexueYcSkilId = (): number => value('juexue_yc_id');
  /**
   * The top level and cost of yuchong come from the same table as those of the other juexue; just
   * the id is a setting.
   */
  getJuexueYcUpgradeMaxLv = (): number => this.getJuexueUpgradeMaxLv(this.getJuexueYcSkilId());
  getJuexueYcUpgradeCostInfo = (lv: number): Cost => this.getUpgradeJuexueCostInfo(this.getJuexueYcSkilId(), lv);

  // The change of profession; 0 for who can't change yet.
  getFmProfession = (profession: number): number => this.col(PROFESSIONS, profession, 'fm_profession', 0);
  getFmAddAttrs = (profession: number): AttrVal[] => this.attrVals(this.row(PROFESSIONS, profession));
  /**
   * One skill for each juexue, whether or not the player has raised it. The manager's
   * `getRoleSkills` keeps those above level 0.
   */
  getProfessionSkillIds = (): number[] => this.getJuexueIds().map((id) => this.roleSkill(id));
  getChangeCost = (): Cost => [value('zhuanzhi_cost_item_id'), value('zhuanzhi_cost_item_num')];

  // In a fight.
  getPSkillPassiveType = (pskillId: number): number => this.col(ZHULING_SKILLS, pskillId, 'passive_type', 0);
  /**
   * The names of passive skills come from the zhuling skills, those of active ones from the skill
   * table, so the two kinds of id must not be mixed.
   */
  getPSkillBattleNameUrl = (pskillId: number): string => this.image('battlename', this.col(ZHULING_SKILLS, pskillId, 'battlename'));
  getBattleNameUrl = (skillId: number): string => this.image('battlename', this.col(SKILLS, skillId, 'battlename'));
}
