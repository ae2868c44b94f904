import type { RewardList } from '../common/item/records';
import { TableCfg } from '../common/TableCfg';
import { type AttrPair, totalOf } from '../common/growth/fcSums';
import { single } from '../platform/single';

const CREATE = 'guild_create';
const LEVELS = 'guild_lv';
const DONATE = 'guild_donate';
const CONVERT = 'guild_convert';
const ACTIVE_LEVELS = 'guild_active_lv';
const ACTIVE_AWARDS = 'guild_active_award';
const ACTIVE_TASKS = 'guild_active_task';
const INCENSE = 'guild_incense';
const INCENSE_BOXES = 'guild_incense_box';
const SKILLS = 'guild_skill';

export type CostPair = readonly [attrType: number, amount: number];

/** The guild's numbers. */
export class GuildCfg extends TableCfg {
  static ins = single(() => new GuildCfg());

  /** The VIP level that founding a guild takes, by the kind of guild, which is also the level that it begins with. */
  getGuildCreateVip = (kind: number): number => this.col(CREATE, kind, 'vip', 0);
  getGuildCreateGoldCost = (kind: number): number | undefined => this.col<number>(CREATE, kind, 'gold_cost');

  getGuildCapacity = (lv: number): number => this.col(LEVELS, lv, 'capacity', 0);
  /** Fund for the next level; none at the top. */
  getGuildUpCost = (lv: number): number | undefined => this.col<number>(LEVELS, lv, 'up_cost');
  getGuildSkillLimit = (lv: number): number => this.col(LEVELS, lv, 'skill_limit', 0);
  getGuildSkillAdvanceLimit = (lv: number): number => this.col(LEVELS, lv, 'advance_skill_limit', 0);

  getDonateItemIds = (): number[] => this.ids(DONATE);
  /** What one such item adds to the guild's fund. */
  getGuildDonateMoney = (itemId: number): number => this.col(DONATE, itemId, 'money', 0);

  /** The price of an exchange: one or two amounts, of which all must be paid. */
  getConvertCost = (id: number): readonly CostPair[] => this.col<readonly CostPair[]>(CONVERT, id, 'cost', []);
  getConvertItemId = (id: number): number => this.col(CONVERT, id, 'item_id', 0);
  getConvertItemName = (id: number): string => this.col(CONVERT, id, 'name', '');
  getConvertItemQuality = (id: number): number => this.col(CONVERT, id, 'quality', 1);

  getMaxActiveLv = (): number => this.ids(ACTIVE_LEVELS).at(-1) ?? 0;
  /** The exp that leads out of the level; none at the top. */
  getUpActiveExp = (lv: number): number | undefined => this.col<number>(ACTIVE_LEVELS, lv, 'exp');
  /** The levels that bring a reward. */
  getGuildActiveLvIds = (): number[] => this.ids(ACTIVE_LEVELS).filter((lv) => this.getActiveLvDisplayReward(lv).length > 0);
  getActiveLvDisplayReward = (lv: number): RewardList => this.col<RewardList>(ACTIVE_LEVELS, lv, 'display_reward', []);

  getGuildActiveAwardIds = (): number[] => this.ids(ACTIVE_AWARDS);
  /** The activity points of the day that the reward takes. */
  getGuildActiveAwardActivity = (awardId: number): number | undefined => this.col<number>(ACTIVE_AWARDS, awardId, 'activity');
  getActiveAwardDisplayReward = (awardId: number): RewardList => this.col<RewardList>(ACTIVE_AWARDS, awardId, 'display_reward', []);

  getGuildActiveTaskIds = (): number[] => this.ids(ACTIVE_TASKS);
  getGuildActiveContent = (taskId: number): string => this.col(ACTIVE_TASKS, taskId, 'content', '');
  /** How often a day the task counts. */
  getGuildActiveTimes = (taskId: number): number => this.col(ACTIVE_TASKS, taskId, 'times', 0);
  getGuildActivePerExp = (taskId: number): number => this.col(ACTIVE_TASKS, taskId, 'exp', 0);

  getIncenseKinds = (): number[] => this.ids(INCENSE);
  getIncenseName = (kind: number): string => this.col(INCENSE, kind, 'name', '');
  getIncenseCost = (kind: number): CostPair | undefined => this.col<CostPair>(INCENSE, kind, 'cost');
  /** Points for the guild, and what the role gets. */
  getIncenseVal = (kind: number): number => this.col(INCENSE, kind, 'incense', 0);
  getIncenseReward = (kind: number): RewardList => this.col<RewardList>(INCENSE, kind, 'reward', []);

  /** Incense points of the guild that open the box. */
  getBoxIncenseVal = (box: number): number | undefined => this.col<number>(INCENSE_BOXES, box, 'incense');
  getDisplayReward = (box: number): RewardList => this.col<RewardList>(INCENSE_BOXES, box, 'reward', []);

  getSkillIconImg = (skill: number): string => this.image('guildskill', `skill_${skill}`);
  getMaxGuildSkillLv = (): number => this.ids(SKILLS).at(-1) ?? 0;
  /** Contribution for the next upgrade, when it is that skill's turn; none at the top. */
  getGuildSkillUpCost = (skill: number, lv: number): number | undefined => this.col<number>(SKILLS, raisedTo(skill, lv), 'cost');
  /** The type of the skill's first or second attribute; 0 for a skill without a second. */
  getGuildSkillUpAttrtype(skill: number, lv: number, place: number): number {
    const level = Math.min(raisedTo(skill, lv), this.getMaxGuildSkillLv());
    return this.skillAttrs(skill, level)[place - 1]?.[0] ?? 0;
  }
  getGuildSkillUpAttrVal = (skill: number, lv: number, place: number): number => this.skillAttrs(skill, lv)[place - 1]?.[1] ?? 0;
  /** What the skill gives of one attribute at a level. */
  getAttrVal = (skill: number, lv: number, attrType: number): number => totalOf(this.skillAttrs(skill, lv), attrType);
  private skillAttrs = (skill: number, lv: number): readonly AttrPair[] => this.col<readonly AttrPair[]>(SKILLS, lv, `attr_${skill}`, []);
}

/** The skills take turns, eight to a round. With the first one's turn begins the next round. */
export const raisedTo = (skill: number, roundLv: number): number => (skill === 1 ? roundLv + 1 : roundLv);
