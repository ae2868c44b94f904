import type { Rule } from '../app/dot/rule';
import { GuildMgr } from '../guild/GuildMgr';
import { DotEvent_GuildInfo } from '../ids/dotEvents';
import { Func_Guild } from '../ids/functions';

/** Outside a guild all its badges are dark. */
export const inGuild = ({ events = [], test, ...more }: Rule): Rule => ({
  ...more,
  func: Func_Guild,
  events: [DotEvent_GuildInfo, ...events],
  test: () => GuildMgr.ins().hasGuild() && test(),
});
