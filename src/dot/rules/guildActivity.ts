/*
 * Two badges of the guild's activity, one for raising its level and one for the daily awards, both
 * built with `inGuild` and tied to the same event, `DotEvent_GuildActiveChange`.
 */
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { canUpActive, dailyAwards } from '../../guild/activity/active';
import { Badge } from '../../ids/badges';
import { DotEvent_GuildActiveChange } from '../../ids/dotEvents';
import { inGuild } from '../inGuild';

export const Dot_guildActiveUI_subGuildActiveUI_upgradeBtn = rule(
  () => inGuild({ events: [DotEvent_GuildActiveChange], test: canUpActive }),
  Badge.GuildActiveUpgrade,
);
/**
 * One award ready among `dailyAwards` lights it.
 */
export const Dot_guildActiveUI_subGuildRewardUI_draw = rule(
  () => inGuild({ events: [DotEvent_GuildActiveChange], test: () => anyReady(dailyAwards) }),
  Badge.GuildRewardDraw,
);
