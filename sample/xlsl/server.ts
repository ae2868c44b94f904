/*
 * Plays the server's part of the XLSL event. Won fights add score and wear down a boss, chests
 * carried from the maps open one at a time, and a death brings a rest. What the role has earned
 * lives in events, while place holds its current map and the timer of its rest. visit has to
 * record the map before carry, die and isBoss can judge by it. When the boss falls, end pays the
 * prizes and resets the state, and the tell functions then push what is left.
 */
import { closesAt, isOn } from '../activity/server/calendar';
import { Activity_KuafuXLSL } from '../../src/ids/activities';
import { GuanqiaUtil } from '../../src/battle/GuanqiaUtil';
import { AoiState_Dead, AoiState_Normal } from '../../src/ids/aoiStates';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_XLSL } from '../../src/ids/fightTypes';
import { Map_XLSL1, Map_XLSL2 } from '../../src/ids/maps';
import { asPairs, gain, summed, takeScoreReward } from '../common/server';
import { hasClosed, sharedPrizes } from '../play/server';
import { strangers } from '../../sandbox/people';
import { changeAmount } from '../role/server/role';
import type { FightHost, Handlers } from '../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { fellBoss } from '../world/server';
import { COIN, column, globals, number, rowIds } from '../../sandbox/server/tables';

/** The event runs always, and begins anew once the role has felled the boss. */
const BOSS = { hp: 900_000, blow: 300_000 };
const MONSTERS = 3;
const SCORE = 60;
const SURVIVED = 100;
/** Seconds. */
const COOLDOWN = 5;
const REST = 30;
/** Until the next boss comes. */
const RETURNS = 300;
const OPENS_IN = 40;
const CHEST = 6011;
const TREASURE = 6012;
const POINTS = 32;
const WON = [
  [COIN, 2000],
  [POINTS, 5],
  [1001, 1],
] as const;

/**
 * Builds a fresh state, both for a new role and for the reset in end. appearTime lies one second
 * back because tell counts the boss as present when that time is less than now.
 */
const event = () => ({
  score: 0,
  curAwardedId: 0,
  surviveScore: 0,
  killCount: 0,
  buffLv: 0,
  challengeTime: 0,
  bossHp: BOSS.hp,
  hurt: 0,
  appearTime: seconds() - 1,
  curOpenTick: 0,
  chestList: [] as number[],
});
const events = perRole(event);
const place = perRole(() => ({ map: 0, rests: undefined as NodeJS.Timeout | undefined }));

/**
 * With the defaults it tells of a role on its feet, with no countdown and nothing lost.
 */
function tellState(player: Player, reviveCountdown = 0, lost: readonly number[] = []): void {
  // Groups equal chests: [6011, 6012, 6011] becomes 6011 with 2 and 6012 with 1.
  const lostBoxs = [...new Set(lost)].map((ck) => ({ ck, cv: lost.filter((box) => box === ck).length }));
  player.push('KFXiuluoReviveInfoNty', { ...events(player), reviveCountdown, lostBoxs });
}
function tell(player: Player): void {
  const mine = events(player);
  player.push('KFXiuluoInfoNty', {
    isOpen: isOn(player, Activity_KuafuXLSL),
    isCanTotal: true,
    bossLv: 1,
    appearTime: mine.appearTime,
    closeTime: closesAt(player, Activity_KuafuXLSL),
  });
  player.push('KFXiuluoScoreNty', mine);
  player.push('KFXiuluoChestInfoNty', mine);
  // While the next boss is awaited, appearTime lies ahead and the message goes out empty.
  player.push('KFXiuluoBossHpNty', mine.appearTime < seconds() ? { hp: mine.bossHp, maxHp: BOSS.hp } : {});
}
export const isDaily = true;
export const entered = (player: Player): void => {
  // Settling comes before the pushes, so that they carry the state that end has reset.
  if (hasClosed(player, Activity_KuafuXLSL, events(player).score)) end(player);
  tell(player);
  tellState(player);
};

/** The role has come to a map, or to none. Whoever lay dead on the last one stands up. */
export function visit(player: Player, map: number): void {
  const mine = place(player);
  mine.map = map;
  // The timer set in die would otherwise still fire and wake the role after it has moved on.
  clearTimeout(mine.rests);
  tellState(player);
}
/** On the event's maps chests are carried, and open one after the other. */
export function carry(player: Player): boolean {
  const { map } = place(player);
  if (map !== Map_XLSL1 && map !== Map_XLSL2) return false;
  const mine = events(player);
  mine.chestList.push(map === Map_XLSL1 ? CHEST : TREASURE);
  // A length of 1 means the list was empty before this chest, so no timer is running for it. Later
  // chests wait for openNext to reach them.
  if (mine.chestList.length === 1) openNext(player);
  tell(player);
  return true;
}
/**
 * Starts the timer for the chest at the head of the list and calls itself for the next one once
 * that has opened. The list must not be empty.
 */
function openNext(player: Player): void {
  const mine = events(player);
  const [chest] = mine.chestList;
  mine.curOpenTick = seconds() + OPENS_IN;
  later(player, OPENS_IN, () => {
    // A timer can't be called back once its chest is lost, so it checks on firing. Say a chest
    // starts at second 0, is lost, and one of the same kind starts at second 20: the old timer
    // fires at 40, finds curOpenTick at 60 and leaves the new chest alone.
    if (mine.chestList[0] !== chest || seconds() < mine.curOpenTick) return;
    // The opened chest must leave the list first, since openNext reads the new head.
    mine.chestList.shift();
    gain(player, [[POINTS, chest === CHEST ? 10 : 30]]);
    if (mine.chestList.length) openNext(player);
    tell(player);
  });
}

/**
 * Ends a lost fight: the buff rises by one level and the role lies down for REST seconds, unless
 * it pays to stand up or changes map sooner.
 */
function die(player: Player): void {
  const mine = events(player);
  // splice(0) hands over the chests and empties the list in place, before tell pushes it. On other
  // maps the chests are kept.
  const lost = place(player).map === Map_XLSL2 ? mine.chestList.splice(0) : [];
  mine.buffLv++;
  tell(player);
  tellState(player, REST, lost);
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Dead });
  // Kept so that wake and visit can cancel it.
  place(player).rests = later(player, REST, () => wake(player));
}
/**
 * Reached from the timer in die or from a paid revival. Clearing the timer stops it from waking
 * the role a second time after a payment.
 */
function wake(player: Player): void {
  clearTimeout(place(player).rests);
  tellState(player);
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Normal });
}
type Prizes = [itemId: number, count: number][];
const REACHED = 'xiuluo_score_reward_reach';
/** The last row of prizes that tell the first of their places. */
const LAST_ROW = 4;
/**
 * Pays for the score and for the place in the group, then starts the event anew. The ranking, the
 * reached rows and the shared prizes are all worked out before the reset, because they depend on
 * the score.
 */
function end(player: Player): void {
  const mine = events(player);
  const { myRank: rank } = ranking(player, RankType_Group);
  // Every row up to the score counts, not just the highest: with 640 points, rows at 100 and 600
  // both pay.
  const reached = rowIds(REACHED).filter((row) => number(REACHED, row, 'score') <= mine.score);
  const shared = sharedPrizes(Activity_KuafuXLSL, 'xiuluo_score_reward', mine);
  const own = summed([...reached.flatMap((row) => column<Prizes>(REACHED, row, 'reward')), ...shared]);
  // Places beyond the fourth share its row, so place 12 reads row 4.
  const group = column<Prizes>('xiuluo_reward_group_rank', Math.min(rank, LAST_ROW), 'reward');
  gain(player, [...own, ...group]);
  player.push('KFXiuluoEndNty', { rank, score: mine.score, scoreRewards: asPairs(own), campRewards: asPairs(group) });
  const { chestList, curOpenTick } = mine; // they go on opening
  // Has to be read before the reset, which fills the boss's hp again.
  const hasFallen = mine.bossHp <= 0;
  // The same object is refilled, not replaced, because running chest timers hold on to it. The
  // list and its tick are put back on top of the fresh values.
  Object.assign(mine, event(), { chestList, curOpenTick });
  if (!hasFallen) return;
  // Overrides the time from event(), so tell holds back the hp for the next 300 seconds. Without a
  // fallen boss the fresh time stands.
  mine.appearTime = seconds() + RETURNS;
  fellBoss(player, RETURNS, () => tell(player));
}

const boss = number('xiuluo_boss_guanqia', 1, 'monster_id');
/** The monster of each special map. */
const BOSS_ON_MAP = 9101;
const isBoss = (player: Player, id: number): boolean => place(player).map === Map_XLSL2 && id === BOSS_ON_MAP;
export const fights: Record<number, FightHost> = {
  [FightType_XLSL]: {
    foes: (player, id) => (isBoss(player, id) ? [boss] : GuanqiaUtil.ins().genMonsterList(MONSTERS)),
    prizes: () => WON,
    fought: (player, id, won) => {
      if (!won) return die(player);
      const mine = events(player);
      mine.score += SCORE;
      mine.surviveScore += SURVIVED;
      mine.killCount++;
      mine.challengeTime = seconds() + COOLDOWN;
      if (isBoss(player, id)) {
        // Each won boss fight takes 300,000 of 900,000, so the third one brings the hp to 0 and
        // leads to end.
        mine.bossHp = mine.bossHp - BOSS.blow;
        mine.hurt = mine.hurt + BOSS.blow;
      }
      // end comes before the pushes, which therefore show the new round and not the finished one.
      if (mine.bossHp <= 0) end(player);
      tell(player);
      tellState(player);
    },
  },
};

const RankType_Hurt = 1;
const RankType_Group = 3;
/**
 * Ranks the role among strangers by damage or, for other types, by score. In both cases the value
 * travels in the field hurt.
 */
function ranking(player: Player, rankType: number) {
  const { score, hurt, chestList } = events(player);
  const unit = rankType === RankType_Hurt ? 4000 : 1;
  const own = { roleId: player.role.roleId, name: player.role.roleName, hurt: rankType === RankType_Hurt ? hurt : score, chest: chestList.length };
  // Strangers' values fall by 35 a place: 300, 265, 230 for score, and 4000 times that for damage,
  // so the first has 1,200,000.
  const others = strangers(player).map(({ id: roleId, name }, i) => ({ roleId, name, hurt: (300 - 35 * i) * unit, chest: Math.max(3 - i, 0) }));
  // A role with nothing to show is left out of the list; findIndex then gives -1 and myRank
  // becomes 0. With a score of 280 it would stand second, between 300 and 265.
  const ranks = [...(own.hurt ? [own] : []), ...others].sort((a, b) => b.hurt - a.hurt).map((one, i) => ({ ...one, rank: i + 1 }));
  return { rankType, ranks, myRank: ranks.findIndex(({ roleId }) => roleId === own.roleId) + 1, myHurt: own.hurt, groupId: 3 };
}
export const handlers: Handlers = {
  KFXiuluoReviveReq: (_request, player) => {
    changeAmount(player, AttrType_Gold, -globals.xlsl_revive_cost!);
    wake(player);
  },
  AwardXiuluoScoreReq: (_request, player) => {
    takeScoreReward(player, 'xiuluo_score_reward', events(player));
    tell(player);
  },
  ViewKFXiuluoRankReq: ({ rankType }, player) => player.push('KFXiuluoRankNty', ranking(player, rankType)),
};
