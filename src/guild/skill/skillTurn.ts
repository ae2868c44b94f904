import { RoleMgr } from '../../role/RoleMgr';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg, raisedTo } from '../GuildCfg';
import { GuildTmpMgr } from '../GuildTmpMgr';

/** The number of the option by which the player hides the badge of these skills; the server keeps it. */
export const Option_HideSkillDot = 6;
const SKILL_CNT = 8;

/** The skill that is raised next, and the level of the round. The skills before it have that level, the others one less; when it is the first one's turn all have it. */
export interface SkillTurn {
  skill: number;
  lv: number;
}
/** The skill whose turn it is, as the server last told; before that all skills wait at level 0. */
export const serverTurn = (): SkillTurn => ({ skill: Guild2Mgr.ins().getSkillType() || 1, lv: Guild2Mgr.ins().getSkillLv() });

export const lvOf = ({ skill, lv }: SkillTurn, one: number): number => (skill === 1 || one < skill ? lv : Math.max(lv - 1, 0));
export const after = ({ skill, lv }: SkillTurn): SkillTurn => ({ skill: (skill % SKILL_CNT) + 1, lv: raisedTo(skill, lv) });

/** The price of the turn; none when the table ends there. */
export const turnCost = ({ skill, lv }: SkillTurn): number | undefined => GuildCfg.ins().getGuildSkillUpCost(skill, lv);
/** The guild's level allows no further round. */
export const isLimit = ({ skill, lv }: SkillTurn): boolean => raisedTo(skill, lv) > GuildCfg.ins().getGuildSkillLimit(GuildTmpMgr.ins().getGuildLv());

/** How many upgrades in a row the contribution pays, up to the end of the round. */
export function affordable(from: SkillTurn, contribution: number): number {
  let count = 0;
  let left = contribution;
  for (let turn = from; count === 0 || turn.skill !== 1; turn = after(turn)) {
    const cost = turnCost(turn);
    if (cost === undefined || cost > left) break;
    left -= cost;
    count++;
  }
  return count;
}
export const canUpSkill = (): boolean => {
  const turn = serverTurn();
  return Guild2Mgr.ins().getSkillType() > 0 && !isLimit(turn) && affordable(turn, RoleMgr.ins().getGuildContribute()) > 0;
};
