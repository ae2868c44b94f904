/*
 * Gathers the message handler, the cells and the badge rules of the guild skills into one object
 * checked against Feature.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/guildSkill';
import { GuildSkillAdvanceMsgHdlr } from './GuildSkillAdvanceMsgHdlr';
import { GuildAdvanceSkillCell, GuildSkillCell } from './GuildSkillCell';

export const guildSkill = {
  handlers: [GuildSkillAdvanceMsgHdlr],
  cells: { GuildAdvanceSkillCell, GuildSkillCell },
  dots,
} satisfies Feature;
