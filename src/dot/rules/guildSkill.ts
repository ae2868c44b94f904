/*
 * Two badge rules for the guild skill page, both wrapped by inGuild and sharing one list of
 * events. The ordinary upgrade also asks a player setting, while the advanced one goes by its
 * manager alone and adds an event of its own.
 */
import { rule } from '../../app/dot/rule';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { GuildSkillAdvanceMgr } from '../../guild/skill/GuildSkillAdvanceMgr';
import { canUpSkill, Option_HideSkillDot } from '../../guild/skill/skillTurn';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { inGuild } from '../inGuild';

const events = [Dot.DotEvent_GuildContributeChange, Dot.DotEvent_HideDotSettingChange];

/**
 * An option value other than 0 ends the test before canUpSkill is called.
 */
export const Dot_guildUI_subGuildSkillUI_upgrade = rule(
  () => inGuild({ events, test: () => SysSettingMgr.ins().getOptionVal(Option_HideSkillDot) === 0 && canUpSkill() }),
  Badge.GuildSkillUpgrade,
);
export const Dot_guildUI_subGuildSkillUI_AdvanceSkill_upgrade = rule(
  () =>
    inGuild({
      events: [...events, Dot.DotEvent_guildUI_subGuildSkillUI_AdvanceSkill_upgrade],
      test: () => GuildSkillAdvanceMgr.ins().hasUpgrade(),
    }),
  Badge.GuildSkillAdvance,
);
