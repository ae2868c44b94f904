/*
 * Keeps a sixteen-piece puzzle for each player and run, and counts the lights spent on it. Lights
 * of one's own and answers from the guild both go through light, which logs the piece, tells the
 * player and gives the reward for the full puzzle. Helping a friend changes only the helper's own
 * counts. dawned renews what is given daily, and paid adds a light that lasts.
 */
import { Activity_KaifuLianchongPic } from '../../src/ids/activities';
import { Channel_Guild } from '../../src/social/chat/channels';
import { perRun, runs as isRunning } from '../activity/server/calendar';
import { askForHelp } from '../chat/server';
import { gain } from '../common/server';
import { strangers } from '../../sandbox/people';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number } from '../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuLianchongPic] };

const TABLE = 'continuous_recharge_puzzle';
const PLAN = 1;
const PIECES = 16;
/** How many pieces a role can light each day, and how often it can help others. */
const GIVEN = { lights: 3, assists: 2 };
/** Seconds until the guild can be asked again. */
const QUIET = 300;
/** The row of "sysmsg" in which the guild is asked. */
const Template_Light = 24400;
const own = perRun([Activity_KaifuLianchongPic], () => ({
  lit: 0,
  bought: 0,
  used: 0,
  assisted: 0,
  given: 0,
  asked: 0,
  quietUntil: 0,
  logs: [] as { tick: number; name: string }[],
  /** Pieces that the player has lit for others. */
  helped: new Map<number, number>(),
}));

function tell(player: Player): void {
  // This also runs on entry, when the activity may not be on; nothing is sent then.
  if (!isRunning(player, Activity_KaifuLianchongPic)) return;
  const { lit, bought, used, assisted, given, asked, quietUntil, logs } = own(player);
  const info = { lightPuzzleCount: lit, lightCount: GIVEN.lights, rechargeLightCount: bought, lightedCount: used };
  const help = { canAssistedCount: GIVEN.assists, assistedCount: assisted, assistOtherCount: given, seekHelpedCount: asked };
  player.push('ContinuousPuzzleInfoNty', { info: { ...info, ...help }, seekHelpTick: quietUntil });
  player.push('ContinuousPuzzleLogNty', { logs });
}
export const entered = tell;
/** Of the lights that were used, those that came with recharges stay used. */
export function dawned(player: Player): void {
  const mine = own(player);
  // The daily lights come back by being taken off used. With two bought lights and all five used,
  // used becomes 2 and three are free again; a used of 2 becomes 0, not -1. The lit pieces and the
  // bought lights stay.
  Object.assign(mine, { used: Math.max(0, mine.used - GIVEN.lights), assisted: 0, given: 0 });
  mine.helped.clear();
}
export function paid(player: Player): void {
  if (!isRunning(player, Activity_KaifuLianchongPic)) return;
  own(player).bought++;
  tell(player);
}
function light(player: Player, name: string): void {
  const mine = own(player);
  mine.lit++;
  mine.logs.push({ tick: seconds(), name });
  tell(player);
  // Tested for equality after lit has grown, so the reward comes once, with the sixteenth piece,
  // and not again if lit goes higher.
  if (mine.lit === PIECES) gain(player, column(TABLE, PLAN, 'puzzle_reward'));
}

export const handlers: Handlers = {
  LightSelfPuzzleReq: (_request, player) => {
    const mine = own(player);
    // Refused when the puzzle is full, or when the lights of the day and the bought ones are used
    // up: with one bought, the fifth try fails.
    if (mine.lit >= PIECES || mine.used >= GIVEN.lights + mine.bought) refuse('tries');
    mine.used++;
    light(player, player.role.roleName);
    gain(player, column(TABLE, PLAN, 'light_reward'));
  },
  LightFriendPuzzleReq: ({ roleId }, player) => {
    const mine = own(player);
    const before = mine.helped.get(roleId) ?? 0;
    // Two limits hold at once: two pieces for any one friend, and assist_count for all friends
    // together. Both counts start again in dawned.
    if (before >= GIVEN.assists || mine.given >= number(TABLE, PLAN, 'assist_count')) refuse('tries');
    mine.helped.set(roleId, before + 1);
    mine.given++;
    tell(player);
    gain(player, column(TABLE, PLAN, 'assist_reward'));
  },
  /** Asks the guild for help; one of its members answers at once. */
  SeekGuildHelpReq: (_request, player) => {
    const mine = own(player);
    // Help comes at most twice until dawned runs, and not before the quiet time after the last
    // request is over.
    if (mine.assisted >= GIVEN.assists || seconds() < mine.quietUntil) refuse('unmet');
    mine.asked++;
    mine.quietUntil = seconds() + QUIET;
    askForHelp(player, Channel_Guild, '', Template_Light);
    mine.assisted++;
    // assisted has already grown here, so the first answer comes from index 1 of the strangers and
    // the second from index 2.
    light(player, strangers(player)[mine.assisted]!.name);
  },
  ViewFriendLightInfoReq: ({ roleIds }, player) => ({
    infos: roleIds.map((roleId, i) => {
      const assistedCount = own(player).helped.get(roleId) ?? 0;
      // The friend's count is made up from the place in the request: 3, 5, 7, 9, 11 and then from
      // 3 again, plus the pieces this player has lit for them. With at most two of those it stays
      // below sixteen.
      return { roleId, lightPuzzleCount: 3 + 2 * (i % 5) + assistedCount, canAssistedCount: GIVEN.assists, assistedCount };
    }),
  }),
};
