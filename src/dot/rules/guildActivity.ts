import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { canUpActive, dailyAwards } from '../../guild/activity/active';
import { DotEvent_GuildActiveChange } from '../../ids/dotEvents';
import { inGuild } from '../inGuild';

export const Dot_guildActiveUI_subGuildActiveUI_upgradeBtn = rule(() => inGuild({ events: [DotEvent_GuildActiveChange], test: canUpActive }), 456);
export const Dot_guildActiveUI_subGuildRewardUI_draw = rule(
  () => inGuild({ events: [DotEvent_GuildActiveChange], test: () => anyReady(dailyAwards) }),
  457,
);
