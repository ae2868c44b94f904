/*
 * Answers requests for the time, the heartbeat, the settings and the forenotice rewards. Options
 * and drawn rewards are held per player. Both are pushed whole when a player enters; a later draw
 * pushes the drawn list again, while a changed option is stored without a push.
 */
import { gain } from './common';
import { type Handlers, refuse } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { seconds } from './server/state';
import { column, number } from './server/tables';

const STATUS_NOT_YET = 1;
/** Numbered options of the settings, and the forenotices whose rewards were drawn. */
const kept = perRole(() => ({ options: new Map<number, number>(), drawn: [] as number[] }));

const tellDrawn = (player: Player): void => player.push('FuncForenoticeRewardNty', { gifts: kept(player).drawn });
export const entered = (player: Player): void => {
  player.push('SysOptionNty', { options: [...kept(player).options].map(([ck, cv]) => ({ ck, cv })) });
  tellDrawn(player);
};

export const handlers: Handlers = {
  ServerTimeReq: () => ({ serverTime: seconds() }),
  HeartBeatReq: () => ({}),
  SetSysOptionReq: ({ options }, player) => {
    for (const { ck, cv } of options) kept(player).options.set(ck, cv);
  },
  RecFuncForenoticeRewardReq: ({ id }, player) => {
    if (kept(player).drawn.includes(id) || player.role.lv < number('sysbase', id, 'open_lv')) refuse(STATUS_NOT_YET);
    kept(player).drawn.push(id);
    tellDrawn(player);
    // A row without `awardItems` gives nothing, yet its id already counts as drawn and is refused
    // next time.
    gain(player, column('sysforenotice', id, 'awardItems') ?? []);
  },
};
