/*
 * Keeps a hunt for each role and answers the client out of it. A won fight adds score, keys and
 * buffs, and against the boss on the last map it also takes hp. Keys open chests, whose prize
 * waits in the hunt until KFLotteryEndReq. When hp is used up, or the activity is found closed as
 * the role enters, end pays the prizes, puts a fresh hunt in place and tells the client. After
 * fights, chests and score rewards, tell sends the state again as a whole.
 */
import { closesAt, isOn } from '../activity/server/calendar';
import { Activity_KuafuHJXB } from '../../src/ids/activities';
import { FightType_HJXB40, FightType_HJXB41 } from '../../src/ids/fightTypes';
import { Map_HJXB1, Map_HJXB2, Map_HJXB3 } from '../../src/ids/maps';
import { asPairs, gain, give, summed, takeScoreReward } from '../common/server';
import { hasClosed, sharedPrizes } from '../play/server';
import { strangers } from '../../sandbox/people';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, phaseSwitch, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { COIN, column, number, rowIds } from '../../sandbox/server/tables';
import { friends } from '../team/server/teams';
import { fellBoss, mapOf } from '../world/server';

/** The hunt runs always, and begins anew when the boss of the last floor has fallen. */
const BOSS_HP = 900_000;
/**
 * Two won fights fell the boss: 900000, 450000, 0.
 */
const BLOW = 450_000;
const SCORE = 60;
const LAST_FLOOR = 10;
/** The map of each floor. */
const MAPS: readonly number[] = Array.from({ length: LAST_FLOOR }, (_, i) => (i < 4 ? Map_HJXB1 : i < LAST_FLOOR - 1 ? Map_HJXB2 : Map_HJXB3));
/** Guides between the floors. */
const DOWN = 1;
const UP = 2;
/** The monster of each special map. */
const BOSS_ON_MAP = 9101;
const Buff_Hurt = 21;
const Buff_Luck = 22;
const LASTS = 60;
/** Chests of the table whose prizes the chest on the map gives. */
const CHEST = 1018;
const MINUTE = 60;
/** Seconds until the next boss comes. */
const RETURNS = 5 * MINUTE;
/** The last row of prizes that tell the first of their places. */
const LAST_ROW = 4;

/**
 * The values of a fresh hunt, used for a new role and again by end. appearTime lies a second back,
 * so the boss is there from the start.
 */
const hunt = () => ({
  score: 0,
  curAwardedId: 0,
  hp: BOSS_HP,
  hurt: 0,
  wins: 0,
  appearTime: seconds() - 1,
  silverKey: 1,
  godKey: 1,
  universalKey: 0,
  buffUntil: 0,
  prize: undefined as [number, number] | undefined,
});
const hunts = perRole(hunt);

function tell(player: Player): void {
  const { score, curAwardedId, hp, appearTime, silverKey, godKey, universalKey, buffUntil } = hunts(player);
  player.push('KFHuanjingInfoNty', {
    isOpen: isOn(player, Activity_KuafuHJXB),
    closeTime: closesAt(player, Activity_KuafuHJXB),
    bossLv: 1,
    appearTime,
    maps: [...MAPS],
  });
  // Zero stands for no buff; otherwise both buffs end at the same second.
  const buffInfo = buffUntil ? [Buff_Hurt, Buff_Luck].map((ck) => ({ ck, cv: buffUntil })) : [];
  player.push('KFBagInfoNty', { silverKey, godKey, universalKey, buffInfo });
  player.push('KFHuanjingScoreNty', { score, curAwardedId });
  // Until the boss has come the message goes out empty, without hp. The test is strict, so in the
  // very second of appearTime the boss does not count as there yet.
  player.push('KFHuanjingBossHpNty', appearTime < seconds() ? { hp, maxHp: BOSS_HP } : {});
}
export const isDaily = true;
/**
 * A role that comes back after the close gets its prizes and a fresh hunt instead of the plain
 * state.
 */
export const entered = (player: Player): void => (hasClosed(player, Activity_KuafuHJXB, hunts(player).score) ? end : tell)(player);

/** The guides on a floor and where they lead; other maps have one guide. */
export function guidesOn(mapId: number, floor: number): number[] {
  if (!MAPS.includes(mapId)) return [DOWN];
  // Floor 1 gives [2], floor 5 gives [1, 2] and floor 10 gives [1], so no guide leads off either
  // end.
  return [...(floor > 1 ? [DOWN] : []), ...(floor < LAST_FLOOR ? [UP] : [])];
}
/** Takes the key that fits; the prize is given when the client has shown it. */
export function openChest(player: Player, mapId: number): boolean {
  // On a map outside the hunt nothing is touched, and false tells the caller that this was no
  // chest of the hunt.
  if (!MAPS.includes(mapId)) return false;
  const mine = hunts(player);
  // The universal key goes first and the god key after it; silver keys do not open this chest.
  if (mine.universalKey > 0) mine.universalKey--;
  else if (mine.godKey > 0) mine.godKey--;
  else refuse('unmet');
  const rows = rowIds('huanjing_chest').filter((id) => number('huanjing_chest', id, 'chest_id') === CHEST);
  const row = rows[Math.floor(Math.random() * rows.length)]!;
  // The prize is drawn now and kept, so that what KFLotteryEndReq gives is what the client was
  // shown.
  mine.prize = [number('huanjing_chest', row, 'item_id'), number('huanjing_chest', row, 'item_count')];
  player.push('KFLotteryStartNty', { itemList: [{ itemId: mine.prize[0], count: mine.prize[1] }] });
  tell(player);
  return true;
}

type Prizes = [itemId: number, count: number][];
/**
 * Places the role among strangers by score, which travels in the field hurt. The strangers have
 * 500, 445, 390 and so on, so 480 points come second, after the first of them. The role stands
 * first in the unsorted list and the sort is stable, so it wins a tie.
 */
function ranksOf(player: Player): { roleId: number; name: string; hurt: number; rank: number }[] {
  const own = { roleId: player.role.roleId, name: player.role.roleName, hurt: hunts(player).score };
  const others = strangers(player).map(({ id: roleId, name }, i) => ({ roleId, name, hurt: 500 - 55 * i }));
  return [own, ...others].sort((a, b) => b.hurt - a.hurt).map((one, i) => ({ ...one, rank: i + 1 }));
}
const ownRank = (player: Player): number => ranksOf(player).find(({ roleId }) => roleId === player.role.roleId)!.rank;
/**
 * Settles the hunt. Rank, shared prizes and hasFallen must be worked out before the reset, which
 * puts score and hp back to their starting values.
 */
function end(player: Player): void {
  const mine = hunts(player);
  const rank = ownRank(player);
  const shared = sharedPrizes(Activity_KuafuHJXB, 'huanjing_score_reward', mine);
  // Places after the fourth share the fourth row: rank 7 reads row 4.
  const own = summed([...column<Prizes>('huanjing_reward_rank', Math.min(rank, LAST_ROW), 'reward'), ...shared]);
  const hasFallen = mine.hp <= 0;
  const all = hasFallen ? column<Prizes>('huanjing_reward_ten_layer', 1, 'reward') : [];
  gain(player, [...own, ...all]);
  player.push('KFHuanjingEndNty', { rank, score: mine.score, scoreRewards: asPairs(own), campRewards: asPairs(all) });
  // The fields are overwritten in the same object, so the hunt that hunts returns is the renewed
  // one. This also clears keys, buffs and a prize still waiting.
  Object.assign(mine, hunt());
  if (hasFallen) {
    // Must follow the reset, whose appearTime would have the boss back at once. The client is told
    // now and again through the callback given to fellBoss.
    mine.appearTime = seconds() + RETURNS;
    fellBoss(player, RETURNS, () => tell(player));
  }
  tell(player);
}

const phase = phaseSwitch(Activity_KuafuHJXB);
const Phase_Hunt = 1;
const Phase_Boss = 2;
const Phase_End = 3;
/** `{"phases": {"40009": 1}}`: the boss comes in some minutes; 2: it is there; 3: it has fallen. */
export function switched(player: Player): void {
  const now = phase(player);
  if (now === Phase_Hunt) hunts(player).appearTime = seconds() + 5 * MINUTE;
  // One second back, because tell wants appearTime to be strictly past.
  if (now === Phase_Boss) hunts(player).appearTime = seconds() - 1;
  // Zero hp is what makes end treat the boss as fallen and add the prizes for it. end tells the
  // client itself, so this phase skips the tell below.
  if (now === Phase_End) hunts(player).hp = 0;
  if (now === Phase_End) end(player);
  else if (now) tell(player);
}

const fight: FightHost = {
  foes: () => [101, 102],
  friends,
  prizes: () => [[COIN, 2000]],
  fought: (player, id, won) => {
    if (!won) return;
    const mine = hunts(player);
    mine.score += SCORE;
    mine.silverKey++;
    mine.godKey++;
    // Wins 3, 6, 9 and so on of the same hunt bring a universal key.
    if (++mine.wins % 3 === 0) mine.universalKey++;
    mine.buffUntil = seconds() + LASTS;
    if (id === BOSS_ON_MAP && mapOf(player) === Map_HJXB3) {
      mine.hp = mine.hp - BLOW;
      mine.hurt = mine.hurt + BLOW;
    }
    // The score of this win is already added, so the blow that fells the boss still counts for the
    // rank.
    if (mine.hp <= 0) end(player);
    else tell(player);
  },
};
export const fights: Record<number, FightHost> = { [FightType_HJXB40]: fight, [FightType_HJXB41]: fight };

export const handlers: Handlers = {
  AwardHuanjingScoreReq: (_request, player) => {
    takeScoreReward(player, 'huanjing_score_reward', hunts(player));
    tell(player);
  },
  KFLotteryEndReq: (_request, player) => {
    const { prize } = hunts(player);
    // Removing the prize afterwards makes a repeated request give nothing.
    if (prize) give(player, [prize]);
    delete hunts(player).prize;
  },
  KFHuanjingRankReq: (_request, player) => {
    player.push('KFHuanjingRanNty', { ranks: ranksOf(player), myRank: ownRank(player), myHurt: hunts(player).score });
  },
};
