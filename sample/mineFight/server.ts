/*
 * Plays the server's side of the mine fight: digging with carts, robbing strangers and taking
 * revenge on robbers. A player has one area per kind, holding mines, teams and the set of those
 * robbed, plus rob attempts and a log shared by the kinds. A rob request checks the target and
 * starts a fight; the matching host then spends the attempt and marks a beaten target. A cart goes
 * from idle to digging, by timer to holding a reward, and back to idle when the reward is drawn.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_MineFightBeRob, FightType_MineFightRob } from '../../src/ids/fightTypes';
import type { Messages } from '../../src/ids/messages';
import { gameObjectType2AuxType } from '../../src/common/gameObjects';
import { MINUTE } from '../../src/common/timeUnits';
import { Mine_Tianxian, Mine_Xiantong, Mine_Xingjun, MineFightBattleType, mineFightType } from '../../src/pvp/arena/mineFight/mineKinds';
import { getServerIdPart } from '../../src/boot/serverIdPart';
import { sameId } from '../../src/engine/ids';
import { instanceOf } from '../aux2/server';
import { challenge } from '../battle/server/battle';
import { gain } from '../common/server';
import { Challenges } from '../../sandbox/Challenges';
import { strangers } from '../../sandbox/people';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { COIN, column, number, rowIds } from '../../sandbox/server/tables';

type Pair = [itemId: number, count: number];
const TIERS = 'minefight_power_reward';
const limit = (name: string): number => number('minefight_rob_limit', 1, name);
/** The table row of the strangers' fighters: as strong as a monster of the first stages. */
const FIGHTER = 101;
const TICKET = 1001;
const LOOT: Pair[] = [
  [COIN, 6000],
  [TICKET, 1],
];
const OFFERED = 5;
const RENEWED_EVERY = 60 * MINUTE;
const companions: Readonly<Record<number, string>> = { [Mine_Xiantong]: 'xiantong', [Mine_Xingjun]: 'xingjun', [Mine_Tianxian]: 'tianxian' };

const mine = (isUnlock: boolean) => ({ isUnlock, isDigging: false, endTime: 0, hasReward: false, items: [] as Pair[] });
const team = (): Messages['MineFightTeam'] => ({ team: [], fc: 0 });
const area = () => ({
  mines: MineFightBattleType.map((_kind, i) => mine(i === 0)),
  digTeams: MineFightBattleType.map(team),
  robTeams: MineFightBattleType.map(team),
  /** Those whom the player has robbed since the last renewal; the next value is how often he has searched. */
  robbed: new Set<number>(),
  turn: 0,
});
const state = perRole(() => ({
  areas: new Map(MineFightBattleType.map((kind) => [kind, area()])),
  robberies: new Challenges(limit('thief_times'), limit('recover_times')),
  refreshTime: seconds() + RENEWED_EVERY,
  logs: [
    { type: Mine_Xiantong, teamIndex: 0, itemId: TICKET, status: 1 },
    { type: Mine_Xingjun, teamIndex: 1, itemId: COIN, status: 1 },
  ],
}));
const areaOf = (player: Player, kind: number): ReturnType<typeof area> => state(player).areas.get(kind) ?? refuse('unmet');
const mineOf = (player: Player, kind: number, index: number): ReturnType<typeof mine> => areaOf(player, kind).mines[index] ?? refuse('unmet');

function tellMines(player: Player): void {
  const kinds = [...state(player).areas].map(([type, { mines, digTeams, robTeams }]) => ({ type, mines, digTeams, robTeams }));
  player.push('Minefight30477Nty', { kinds });
}
function tellRobTimes(player: Player): void {
  const { currentAvaiableCount: robTimes, recoveryTick: restoreTime } = state(player).robberies.now;
  player.push('Minefight30479Nty', { robTimes, restoreTime });
}
/**
 * Computed from the turn and not stored, so the same turn gives the same people in the same
 * places. With 10 strangers, turn 1 offers positions 3 to 7 and turn 3 offers 9, 0, 1, 2, 3.
 */
function offered(player: Player, kind: number): ReturnType<typeof strangers> {
  const all = strangers(player);
  return Array.from({ length: OFFERED }, (_, i) => all[(i + 3 * areaOf(player, kind).turn) % all.length]!);
}
/** Others come to the mines, and who was robbed can be robbed again. */
function renewTargets(player: Player): void {
  const now = state(player);
  // No timer runs for this: the time is checked whenever targets are sent, and a long absence
  // still counts as one renewal.
  if (now.refreshTime > seconds()) return;
  now.refreshTime = seconds() + RENEWED_EVERY;
  for (const one of now.areas.values()) {
    one.robbed.clear();
    one.turn++;
  }
}
function tellTargets(player: Player, kind: number): void {
  renewTargets(player);
  const units = rowIds(companions[kind]!);
  const reward = LOOT.map(([ck, cv]) => ({ ck, cv }));
  // A target gets three teams of one unit, shifted by his place: with three units, place 1 shows
  // the second, third and first. Each team has a third of his strength, rounded down.
  const persons = offered(player, kind).map(({ id, name, fighting: fc = 0 }, i) => ({
    roleId: id,
    name,
    serverId: getServerIdPart(id),
    fc,
    defeat: areaOf(player, kind).robbed.has(id),
    teams: [0, 1, 2].map((t) => ({ team: [{ id: units[(i + t) % units.length]! }], fc: Math.floor(fc / 3), reward })),
  }));
  player.push('Minefight30475Nty', { type: kind, persons, refreshTime: state(player).refreshTime });
}
export const entered = (player: Player): void => {
  tellMines(player);
  tellRobTimes(player);
};

function comeBack(player: Player, cart: ReturnType<typeof mine>): void {
  Object.assign(cart, { isDigging: false, hasReward: true });
  tellMines(player);
}

const robbery = (kind: number): FightHost => ({
  foes: () => [FIGHTER],
  prizes: () => LOOT,
  fought: (player, place, won) => {
    state(player).robberies.spend();
    // Must precede tellTargets: that may renew the offer, and then place would point at someone
    // else.
    if (won) areaOf(player, kind).robbed.add(offered(player, kind)[place]!.id);
    tellTargets(player, kind);
    tellRobTimes(player);
  },
});
const revenge: FightHost = {
  // Status 1 is a robbery not yet answered. An index outside the log gives undefined and is
  // refused as well.
  foes: (player, index) => (state(player).logs[index]?.status === 1 ? [FIGHTER] : refuse('unmet')),
  prizes: () => LOOT,
  // Won or lost, the status leaves 1, so each robbery allows one revenge.
  fought: (player, index, won) => void (state(player).logs[index]!.status = won ? 2 : 3),
};
/**
 * The fight type carries the kind. Robbery needs a host per kind to find the right area, while one
 * revenge host serves all kinds, as the log is shared.
 */
export const fights: Record<number, FightHost> = Object.fromEntries(
  MineFightBattleType.flatMap((kind) => [
    [mineFightType(kind, FightType_MineFightRob), robbery(kind)],
    [mineFightType(kind, FightType_MineFightBeRob), revenge],
  ]),
);

export const handlers: Handlers = {
  MinefightRobInfoReq: ({ type }, player) => tellTargets(player, type),
  MinefightFindOtherReq: ({ type }, player) => {
    changeAmount(player, AttrType_Gold, -limit('cost_num'));
    // The robbed set is kept, so a stranger who turns up again after a search still shows as
    // defeated.
    areaOf(player, type).turn++;
    tellTargets(player, type);
  },
  MinefightRobReq: ({ type, roleId }, player) => {
    const place = offered(player, type).findIndex(({ id }) => sameId(id, roleId));
    if (place < 0 || areaOf(player, type).robbed.has(roleId)) refuse('unmet');
    state(player).robberies.need();
    challenge(player, mineFightType(type, FightType_MineFightRob), place);
  },
  MinefightSaveTeamReq: ({ type, index, isDig, unitIds }, player) => {
    // Each unit counts 3000 a level, a missing level as 1: levels 3 and 5 make 24,000.
    const fc = unitIds.reduce((sum, id) => sum + 3000 * (instanceOf(player, gameObjectType2AuxType(type), id).lv ?? 1), 0);
    areaOf(player, type)[isDig ? 'digTeams' : 'robTeams'][index] = { team: unitIds.map((id) => ({ id })), fc };
    tellMines(player);
  },
  MinefightSelectPlanReq: ({ type, index, plan }, player) => {
    const cart = mineOf(player, type, index);
    const power = areaOf(player, type).digTeams[index]!.fc;
    const isReached = (id: number): boolean =>
      number(TIERS, id, 'type') === type && number(TIERS, id, 'plan') === plan && number(TIERS, id, 'enegy') < power;
    // Takes the last matching row, so the table has to list its thresholds in rising order. The
    // comparison is strict: with thresholds 0, 10,000 and 20,000, a strength of 20,000 gets the
    // middle row.
    const tier = rowIds(TIERS).findLast(isReached) ?? refuse('unmet');
    // An undrawn reward blocks a new dig, which would overwrite its items.
    if (!cart.isUnlock || cart.isDigging || cart.hasReward) refuse('unmet');
    const lasts = number(TIERS, tier, 'cost_times') * MINUTE;
    Object.assign(cart, { isDigging: true, endTime: seconds() + lasts, items: column(TIERS, tier, 'display_reward') });
    // The timer holds the same cart object as the state, so comeBack changes the stored mine.
    // unref lets the process end while carts are out.
    setTimeout(() => comeBack(player, cart), lasts * 1000).unref();
    tellMines(player);
  },
  MinefightDigRewardReq: ({ type }, player) => ({
    harvesters: areaOf(player, type).mines.flatMap(({ hasReward, items }, index) =>
      hasReward ? [{ index, items: items.map(([ck, cv]) => ({ ck, cv })) }] : [],
    ),
  }),
  MinefightDigDrawReq: ({ type, index }, player) => {
    const cart = mineOf(player, type, index);
    if (!cart.hasReward) refuse('unmet');
    // Cleared before the items are given, so a repeated request is refused.
    cart.hasReward = false;
    gain(player, cart.items);
    tellMines(player);
  },
  MinefightUnlockMineReq: ({ type }, player) => {
    const next = areaOf(player, type).mines.findIndex(({ isUnlock }) => !isUnlock);
    if (next < 0) refuse('unmet');
    // next counts from 0 and the rows from 1, so the second mine is paid for by row 2.
    changeAmount(player, AttrType_Gold, -number('minefight_unlock', next + 1, 'cost_money'));
    areaOf(player, type).mines[next]!.isUnlock = true;
    tellMines(player);
  },
  BeRobLogReq: (_message, player) => ({
    logs: state(player).logs.map((log, index) => {
      // Log and strangers are paired by position; the times are reckoned back from now, one hour
      // for the first entry and two for the second.
      const robber = strangers(player)[index]!;
      return { ...log, index, name: robber.name, serverId: getServerIdPart(robber.id), time: seconds() - 3600 * (index + 1) };
    }),
  }),
};
