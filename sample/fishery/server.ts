/*
 * Plays the cross-server fishing ground for one player among three invented rivals. A cast rod is
 * a timer that calls bite, which adds fish and score until the rod is drawn in or the player is
 * gone. Fights wear down the fish king; when he falls, or the event closes, end mails the prizes
 * of both rankings. entered then starts the next round once it is due. Rod, scores, creels and
 * logs share one state per role, and the notices are built from it.
 */
import { closesAt, isOn } from '../activity/server/calendar';
import { Activity_KuafuFishery } from '../../src/ids/activities';
import { FightType_KuafuFishery35, FightType_KuafuFisheryBoss } from '../../src/ids/fightTypes';
import { Map_KuafuFishery } from '../../src/ids/maps';
import { gain, summed } from '../common/server';
import { mailTo } from '../mail/server';
import { hasClosed, sharedPrizes } from '../play/server';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../sandbox/server/Player';
import { makeRoleId, seconds } from '../../sandbox/server/state';
import { number, placePrize, rowIds } from '../../sandbox/server/tables';

/**
 * The order of the table counts here: bite favours the ids that stand first.
 */
const fishIds = rowIds('kuafufishery_score');
/** Milliseconds until something bites. */
const BITES = 6000;
const KING = 203;
const KING_HP = 1_000_000;
/**
 * Five blows finish the king, 5 × 200 000 = 1 000 000.
 */
const BLOW = 200_000;
/** Seconds until another king comes. The event runs always, and begins anew with him. */
const RETURNS = 300;
/**
 * The type of a log entry. A fight for revenge is open at REVENGE and moves it to AVENGED or LOST,
 * from which no code here leads back.
 */
const REVENGE = 0;
const AVENGED = 1;
const LOST = 2;

const others = [
  { roleId: makeRoleId(1, 9002), name: '苏沐雪', career: 2, score: 64 },
  { roleId: makeRoleId(1, 9003), name: '一剑霜寒', career: 3, score: 41 },
  { roleId: makeRoleId(1, 9004), name: '云外听松', career: 4, score: 12 },
];
/**
 * rod is the running timer, or undefined with no rod out. score comes from fish and hurt from
 * blows at the king. The creels are fresh arrays for each player, since taking fish shortens them:
 * the first rival holds every fish, the second all but the first, the third all but the first two.
 */
const state = perRole(() => ({
  rod: undefined as NodeJS.Timeout | undefined,
  since: 0,
  score: 0,
  hurt: 0,
  kingHp: KING_HP,
  /** The second at which the next king comes. */
  returns: 0,
  looked: [] as number[],
  /** The fish in the creel of each role. */
  creels: new Map(others.map(({ roleId }, i) => [roleId, [...fishIds].slice(i)])),
  logs: [{ type: REVENGE, name: '云外听松', itemId: fishIds[1]!, roleId: makeRoleId(1, 9004), tick: seconds() - 60 }],
}));
const own = ({ role }: Player): { roleId: number; name: string; career: number } => ({
  roleId: role.roleId,
  name: role.roleName,
  career: role.career,
});

function tellState(player: Player): void {
  const { rod, since, kingHp } = state(player);
  player.push('FishingInfoNty', {
    isOpen: isOn(player, Activity_KuafuFishery),
    closeTime: closesAt(player, Activity_KuafuFishery),
    isFishing: !!rod,
    startTick: since,
  });
  player.push('FishKingInfoNty', { bossId: KING, hp: kingHp });
}
/** The rankings of the fishers, and of who has hurt the king most. */
function ranking(player: Player, ofKing: boolean) {
  const { score: selfScore, hurt } = state(player);
  const score = ofKing ? hurt : selfScore;
  // Rivals have no damage of their own, so it is their score times 5000: 320 000, 205 000 and 60
  // 000. One blow of 200 000 puts the player third, two put him first.
  const all = [{ ...own(player), score }, ...others.map((one) => ({ ...one, score: one.score * (ofKing ? 5000 : 1) }))];
  // The player was placed first in the list and the sort is stable, so he wins a tie.
  const ranks = all.sort((a, b) => b.score - a.score).map((one, i) => ({ roleId: one.roleId, name: one.name, score: one.score, rank: i + 1 }));
  // Without a score the player still stands in the list, but his own rank is sent as 0.
  return { ranks, selfRank: score ? ranks.find(({ roleId }) => roleId === player.role.roleId)!.rank : 0, selfScore: score };
}
const tellKing = (player: Player): void => player.push('LookFishingScoreRankNty', ranking(player, true));
/** The king is caught: both rankings pay. */
function end(player: Player): void {
  // Both ranks are read from the present score and hurt, so callers must reset those after end and
  // not before.
  const forKing = placePrize('kuafufishery_fishking_rankreward', ranking(player, true).selfRank);
  const forScore = placePrize('kuafufishery_rankreward', ranking(player, false).selfRank);
  mailTo(player, summed([...forKing, ...forScore, ...sharedPrizes(Activity_KuafuFishery)]), '瑶池渔场', '本场渔获已经结算，这是您的排名奖励。');
  state(player).returns = seconds() + RETURNS;
  // One second more than the wait, so that returns has passed when entered tests it and the new
  // king appears.
  later(player, RETURNS + 1, () => entered(player));
}
function bite(player: Player): void {
  const mine = state(player);
  // A timer outlives the player's leaving; the first bite after that stops it and gives nothing.
  if (!player.state.players.has(player)) return clearInterval(mine.rod);
  // Squaring a number below 1 draws it towards 0, so early fish bite more often. With four fish
  // the first comes in half of all bites (below 0.5), the last in about 13 percent (from 0.866).
  // The index stays below the length.
  const itemId = fishIds[Math.floor(Math.random() ** 2 * fishIds.length)]!;
  mine.score += number('kuafufishery_score', itemId, 'score');
  gain(player, [[itemId, 1]]);
  player.push('FishingScoreChangeNty', { type: 2, ranks: [{ ...own(player), score: mine.score, isFish: true }] });
}

export const isDaily = true;
/**
 * Settles what fell due before it tells the client anything. later calls it too, when the king's
 * absence ends.
 */
export const entered = (player: Player): void => {
  const mine = state(player);
  // A king at 0 has had his prizes paid by the fight, so the test of kingHp keeps the same round
  // from being paid twice.
  if (mine.kingHp > 0 && hasClosed(player, Activity_KuafuFishery, mine.score + mine.hurt)) {
    end(player);
    Object.assign(mine, { kingHp: KING_HP, hurt: 0, score: 0 });
  }
  // After a catch the old scores stay visible until returns is reached; only then does a new round
  // begin.
  if (mine.kingHp <= 0 && mine.returns <= seconds()) Object.assign(mine, { kingHp: KING_HP, hurt: 0, score: 0 });
  tellState(player);
  // The score is read again here, after a possible reset.
  player.push('FishingScoreNty', { ranks: [...others.map((one) => ({ ...one, isFish: true })), { ...own(player), score: state(player).score }] });
  player.push('FishingLogNty', { logs: state(player).logs });
  tellKing(player);
};

export const handlers: Handlers = {
  FishingStartReq: ({ isStart }, player) => {
    const mine = state(player);
    // The old timer goes first; casting twice would otherwise leave two timers biting side by
    // side.
    clearInterval(mine.rod);
    // unref lets the process end although a rod is still out.
    mine.rod = isStart ? setInterval(() => bite(player), BITES).unref() : undefined;
    mine.since = seconds();
    tellState(player);
    player.push('FishingScoreChangeNty', { type: 1, ranks: [{ roleId: player.role.roleId, isFish: isStart }] });
  },
  FishingLookReq: ({ roleId }, player) => {
    const fishList = state(player).creels.get(roleId) ?? [];
    // The same array is kept, not a copy, so fish taken through FishingGetReq are missing at the
    // next look. An unknown role gives an empty creel.
    state(player).looked = fishList;
    return { fighting: 880_000, fishList };
  },
  /** Takes fish from the creel that was looked at last. */
  FishingGetReq: ({ param }, player) => {
    const creel = state(player).looked;
    // From [a, b, c] a param of 1 takes b and leaves [a, c]. An index past the end yields
    // undefined and is refused, as is any request before a creel was looked at.
    gain(player, [[creel.splice(param, 1)[0] ?? refuse('unmet'), 1]]);
    return { fishList: creel };
  },
  LookFishingScoreRankReq: ({ rankType }, player) => {
    // A nonzero rankType asks for the damage ranking, which also goes out as a notice with the
    // player's own rank.
    if (rankType) tellKing(player);
    return { ranks: ranking(player, !!rankType).ranks };
  },
  MapLookLayerReq: ({ sceneId }) => ({
    sceneId,
    infos: sceneId === Map_KuafuFishery ? Array.from({ length: 9 }, (_, i) => ({ layer: i + 1, curCount: 40 - 4 * i })) : [],
  }),
};

export const fights: Record<number, FightHost> = {
  [FightType_KuafuFisheryBoss]: {
    // No fight while the king is away; he has to be above 0.
    foes: (player) => (state(player).kingHp > 0 ? [KING] : refuse('unmet')),
    prizes: () => [],
    // Damage counts whether the fight was won or not. end runs before the notices, and kingHp
    // stays at 0 or below until entered brings the next king.
    fought: (player) => {
      const mine = state(player);
      mine.kingHp -= BLOW;
      mine.hurt += BLOW;
      if (mine.kingHp <= 0) end(player);
      tellState(player);
      tellKing(player);
    },
  },
  [FightType_KuafuFishery35]: {
    // An index without a log entry is refused just like one already fought over.
    foes: (player, index) => (state(player).logs[index]?.type === REVENGE ? [112] : refuse('unmet')),
    prizes: (player, index) => [[state(player).logs[index]!.itemId, 1]],
    fought: (player, index, won) => {
      // A lost fight closes the entry as well, so each theft can be answered once.
      state(player).logs[index]!.type = won ? AVENGED : LOST;
      player.push('FishingLogNty', { logs: state(player).logs });
    },
  },
};
