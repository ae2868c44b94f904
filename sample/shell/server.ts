/*
 * Answers the general requests of the game's shell: typed commands, time, heartbeat, settings and
 * the rewards of forenotices. Settings and drawn rewards are kept per role and pushed on entering.
 * The levels at which functions open come from one place, used both for what the client is told
 * and for deciding whether a reward may be drawn.
 */
import * as Func from '../../src/ids/functions';
import { showsEverything } from '../activity/server/calendar';
import { gain } from '../common/server';
import { attrsOf } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { type Role, seconds } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';

/** Numbered options of the settings, and the forenotices whose rewards were drawn; what is open from the beginning needs none. */
const kept = perRole((role) => ({ options: new Map<number, number>(), drawn: rowIds('sysforenotice').filter((id) => opensAt(role, id) <= role.lv) }));

const tellDrawn = (player: Player): void => player.push('FuncForenoticeRewardNty', { gifts: kept(player).drawn });
/** What opens on ordinary servers later than the table says, by the role's level: a new role would not know where to begin. */
const openLater: Readonly<Record<number, readonly number[]>> = {
  31: [Func.Func_JieBai, Func.Func_Paimai, Func.Func_AchievementQuickReward],
  32: [Func.Func_LuckyDial, Func.Func_StrongestTeam],
  33: [Func.Func_XiantongZhaoling, Func.Func_LingjieBoss, Func.Func_AttendGift],
  34: [Func.Func_GuildWar, Func.Func_DGTB],
  35: [Func.Func_FlyTrail, Func.Func_BangPhone],
  36: [Func.Func_ZhanwenTreasure, Func.Func_TXDY, Func.Func_Weiduan],
  37: [Func.Func_KuafuFight, Func.Func_CollectionGift],
  38: [Func.Func_KFBZ],
};
/**
 * Object keys are strings, hence the Number: the entry for 32 becomes two records, each with lv
 * 32.
 */
const funcInfos = Object.entries(openLater).flatMap(([lv, funcs]) => funcs.map((funcId) => ({ funcId, lv: Number(lv) })));
function opensAt(role: Role, func: number): number {
  // Roles that are shown everything skip the later levels and go by the table, which matches
  // entered sending them no funcInfos.
  const later = showsEverything(role) ? undefined : funcInfos.find(({ funcId }) => funcId === func);
  return later?.lv ?? number('sysbase', func, 'open_lv');
}

export const entered = (player: Player): void => {
  if (!showsEverything(player)) player.push('RoleFuncOpenSetNty', { funcInfos });
  player.push('SysOptionNty', { options: [...kept(player).options].map(([ck, cv]) => ({ ck, cv })) });
  tellDrawn(player);
};

/** What testers may type behind a "#"; the text is the answer. */
const gmCommands = new Map<string, (player: Player, ...numbers: number[]) => string | void>([
  ['additem', (player, itemId, count = 1) => (column('item', itemId, 'name') && count > 0 ? gain(player, [[itemId, count]]) : refuse('unmet'))],
  ['printAttr', (player) => JSON.stringify(attrsOf(player))],
]);

export const handlers: Handlers = {
  GMCommandReq: ({ content }, player) => {
    // The first character is dropped unread: "#additem 5 2" gives the name additem and the words 5
    // and 2, which are turned into numbers below.
    const [name, ...words] = content.slice(1).trim().split(/\s+/);
    const command = gmCommands.get(name) ?? refuse('unmet');
    // A command that returns nothing is answered with an empty text.
    return { content: command(player, ...words.map(Number)) ?? '' };
  },
  ServerTimeReq: () => ({ serverTime: seconds() }),
  HeartBeatReq: () => ({}),
  SetSysOptionReq: ({ options }, player) => {
    for (const { ck, cv } of options) kept(player).options.set(ck, cv);
  },
  RecFuncForenoticeRewardReq: ({ id }, player) => {
    // One reward per forenotice: drawn also holds those that were open from the beginning, so
    // these are refused too.
    if (kept(player).drawn.includes(id) || player.role.lv < opensAt(player.role, id)) refuse('unmet');
    // Noted before the push, so that the client hears of a list with this id already in it.
    kept(player).drawn.push(id);
    tellDrawn(player);
    // A forenotice without awardItems is still marked as drawn and gives nothing.
    gain(player, column('sysforenotice', id, 'awardItems') ?? []);
  },
};
