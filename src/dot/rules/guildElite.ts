import { comp, dot } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { FuncMgr } from '../../app/FuncMgr';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import { Badge } from '../../ids/badges';
import { Func_GuildElite } from '../../ids/functions';
import { inGuild } from '../inGuild';

const inContest = (test: () => boolean) => inGuild({ test: () => FuncMgr.ins().isFuncOpen(Func_GuildElite) && test() });

/** The page about the contest has not been seen yet; it closes this for ever. */
const Dot_guildEliteUI_subGuildEliteRuleUI_new = rule(() => inContest(() => true), Badge.GuildEliteRuleNew);
/** The guild can be enrolled. */
const Dot_guildEliteUI_subGuildEliteRuleUI_enroll = rule(() => inContest(() => GuildEliteMgr.ins().canEnroll()), Badge.GuildEliteEnroll);
export const reg_guildEliteUI = [
  comp(Badge.GuildEliteRule, [dot(Dot_guildEliteUI_subGuildEliteRuleUI_new), dot(Dot_guildEliteUI_subGuildEliteRuleUI_enroll)]),
];
