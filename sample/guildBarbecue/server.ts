/*
 * Runs a barbecue in which a player places one roast per round, has roasts seasoned to raise their
 * quality, and collects, gives away or eats them. The state in parties is kept per role and
 * renewed daily, and the roasts of strangers are filled in on first use. Handlers change that
 * state and mostly call tell, which sends the whole picture again. Seasoning ends later in a
 * timer, which raises the quality and reports to the player if still present.
 */
import { hoursToday, isOn } from '../activity/server/calendar';
import { Activity_PlayGuildBarbecue } from '../../src/ids/activities';
import { sameId } from '../../src/engine/ids';
import { MINUTE } from '../../src/common/timeUnits';
import type { Messages } from '../../src/ids/messages';
import { gain, take } from '../common/server';
import { practise } from '../lilian/server';
import { linesOf, strangers } from '../../sandbox/people';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { globals } from '../../sandbox/server/tables';

/** The roast of each quality is the item with this number and its quality. */
const ROAST = 16500;
const MAX_QUALITY = 4;
const minutes = (name: string): number => globals[`guild_barbecue_${name}`]! * MINUTE;
/**
 * A round and the pause after it count as one period, so a new round number begins only when the
 * pause is over.
 */
const PERIOD = minutes('one_round_time') + minutes('round_interval_time');
const SAUCE_TIME = globals.guild_barbecue_tiaowei_time!;

/**
 * A sauceEndTime of 0 means that no seasoning is running.
 */
interface Roast {
  roleId: number;
  name: string;
  quality: number;
  sauceEndTime: number;
}
/** Each player has a grill of its own, on which some strangers roast too. */
const parties = perRole(() => ({
  roasts: undefined as Roast[] | undefined,
  own: { placedRound: 0, selfSauceTimes: 0, toSbSauceTimes: 0, useSelfTimes: 0, useTimes: 0, sauceEndTime: 0 },
}));
function roastsOf(player: Player): Roast[] {
  const others = strangers(player).slice(0, 3);
  // Filled when first asked for, because choosing strangers needs the player. Up to three of them
  // start with qualities 1, 2 and 3, and the list is then kept until it is renewed.
  return (parties(player).roasts ??= others.map(({ id, name }, i) => ({ roleId: id, name, quality: i + 1, sauceEndTime: 0 })));
}
const ownRoast = (player: Player): Roast | undefined => roastsOf(player).find(({ roleId }) => sameId(roleId, player.role.roleId));
const itemOf = ({ quality }: Roast): number => ROAST + quality;
/**
 * 0 stands for having no roast on the grill.
 */
const ownItem = (player: Player): number => {
  const roast = ownRoast(player);
  return roast ? itemOf(roast) : 0;
};

function tell(player: Player): void {
  const { own } = parties(player);
  const [openTime, closeTime] = hoursToday(player, Activity_PlayGuildBarbecue);
  const roasts: Fields<Messages['GuildBarbecueRoast']>[] = roastsOf(player).map((roast) => ({ ...roast, itemId: itemOf(roast) }));
  player.push('GuildBarbecueInfoNty', { roasts });
  player.push('GuildBarbecueUserInfoNty', own);
  player.push('GuildBarbecueActInfoNty', {
    isOpen: isOn(player, Activity_PlayGuildBarbecue),
    openTime,
    closeTime,
    roastItemId: ownItem(player),
  });
}
export const isDaily = true;
export const dawned = parties.renew;
export const entered = tell;

function takeOff(player: Player): void {
  const roast = ownRoast(player) ?? refuse('unmet');
  // The roast is removed by identity, and a new list takes the old one's place. The item gained
  // depends on the quality reached so far.
  parties(player).roasts = roastsOf(player).filter((one) => one !== roast);
  gain(player, [[itemOf(roast), 1]]);
}
/** The player has eaten a roast of its own. */
export function ate(player: Player): void {
  const { own } = parties(player);
  if (own.useSelfTimes >= globals.guild_barbecue_roast_self_times!) refuse('unmet');
  own.useSelfTimes++;
  tell(player);
}

export const handlers: Handlers = {
  PutOnBarbecueReq: (_request, player) => {
    const { own } = parties(player);
    const [openTime] = hoursToday(player, Activity_PlayGuildBarbecue);
    // Rounds count from 1. If a period were 600 seconds, 1250 seconds after opening would give
    // floor(2.08) + 1 = round 3.
    const round = Math.floor((seconds() - openTime) / PERIOD) + 1;
    if (own.placedRound === round) refuse('unmet');
    // The old roast has to go before the new one is added at the front, since ownRoast returns the
    // first match and would no longer find it.
    if (ownRoast(player)) takeOff(player); // of the round before
    own.placedRound = round;
    practise(player, 'roast');
    roastsOf(player).unshift({ roleId: player.role.roleId, name: player.role.roleName, quality: 1, sauceEndTime: 0 });
    tell(player);
    return { placedRound: round, roastItemId: ownItem(player) };
  },
  BeginSeasoningReq: ({ roleId }, player) => {
    const { own } = parties(player);
    const roast = roastsOf(player).find((one) => sameId(one.roleId, roleId)) ?? refuse('unmet');
    // One player can season one roast at a time, and a roast at the top quality takes no more.
    if (roast.quality >= MAX_QUALITY || own.sauceEndTime > seconds()) refuse('unmet');
    own[roast === ownRoast(player) ? 'selfSauceTimes' : 'toSbSauceTimes']++;
    own.sauceEndTime = roast.sauceEndTime = seconds() + SAUCE_TIME;
    // Works on the very objects held when seasoning began, so a roast placed or a state renewed in
    // the meantime is not changed by it.
    const done = (): void => {
      roast.quality++;
      own.sauceEndTime = roast.sauceEndTime = 0;
      if (player.state.players.has(player)) tell(player);
    };
    // The sauce time is in seconds and the timer wants milliseconds. unref keeps a pending
    // seasoning from holding the process open.
    setTimeout(done, SAUCE_TIME * 1000).unref();
    tell(player);
    return own;
  },
  CollectBarbecueReq: (_request, player) => {
    takeOff(player);
    tell(player);
    return { roastItemId: 0 };
  },
  GiveBarbecueReq: ({ roleId, itemUniqueId }, player) => {
    take(player, itemUniqueId, 1); // a stack's id is that of its item
    for (const other of linesOf(player, roleId)) if (other.line === 'game') gain(other, [[itemUniqueId, 1]]);
    return { roastItemId: ownItem(player) };
  },
};
