import { TableCfg } from '../../common/TableCfg';
import type { AttrPair } from '../../common/growth/fcSums';
import { single } from '../../platform/single';

const SKILLS = 'guild_advanced_skill_openday';
const LEVELS = 'guild_advanced_skill';

/** The guild's advanced skills. Each gives one attribute, and all cost the same. */
export class GuildSkillAdvanceCfg extends TableCfg {
  static ins = single(() => new GuildSkillAdvanceCfg());

  getAllSkillIds = (): number[] => this.ids(SKILLS).filter((id) => id > 0);
  getSkillIconImg = (id: number): string => this.image('guildskill', this.col<string>(SKILLS, id, 'icon'));
  /** The day since the server opened from which the skill can be raised. */
  getSkillOpenDay = (id: number): number => this.col(SKILLS, id, 'open_day', 0);
  /** The place of its attribute among the totals. */
  getSkillAttrOrder = (id: number): number => this.col(SKILLS, id, 'order', 0);

  getMaxSkillLv = (): number => this.ids(LEVELS).at(-1) ?? 0;
  /** Contribution for the next level; none at the top. */
  getGuildSkillUpCost = (lv: number): number | undefined => this.col<number>(LEVELS, lv, 'cost');
  getAttr = (id: number, lv: number): AttrPair | undefined => this.col<AttrPair>(LEVELS, lv, `attr_${id}`);
}
