import { AttrType_Gold, AttrType_GoldBind } from '../../src/ids/attrTypes';
import { FightType_HurtRankBoss, FightType_TreasureLeader, FightType_WildBoss } from '../../src/ids/fightTypes';
import { TaskType_WorldBoss } from '../../src/task/main/taskTypes';
import { countOf, gain, take } from '../common/server';
import { progress } from '../mainTask/server';
import { changeAmount } from '../role/server/role';
import { Challenges } from '../../sandbox/Challenges';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { later, perRole, perServer, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Prizes = readonly (readonly [number, number])[];
const MINUTE = 60;
const { wild_boss_consume_item: TOKEN = 0, wild_boss_occupy_time: HOLDS = 0 } = globals;
/** Seconds until a killed world boss is back. */
const DEAD_FOR = 60;
const FULL_HP = 1_000_000;
const BLOW = 400_000;

function buy(player: Player, challenges: Challenges, price: number): { count: number; buyCount: number } {
  changeAmount(player, AttrType_Gold, -price);
  challenges.buy();
  return { count: challenges.now.currentAvaiableCount, buyCount: challenges.now.challengeBuy };
}
const prizes =
  (table: string, reward: string): FightHost['prizes'] =>
  (_player, id) =>
    column<Prizes>(table, id, reward) ?? [];

/** Free, held by somebody, killed, or gone. */
const FREE = 2;
const HELD = 3;
const KILLED = 4;
const GONE = 5;
const wildBosses = (gone = 0) =>
  rowIds('wild_boss').map((bossId) => ({
    bossId,
    wildBossState: bossId === gone ? GONE : FREE,
    ownerId: 0,
    ownerName: '',
    ownerCarrer: 0,
    occupyTick: 0,
    hp: number('wild_boss', bossId, 'unlock_lv') * 30,
  }));
/** New ones come each half hour. */
const halfHour = (): number => Math.floor(seconds() / (30 * MINUTE));
const wild = perRole(() => ({
  challenges: new Challenges(globals.wild_boss_available_cnt!, MINUTE * globals.wild_boss_recovery_time!),
  since: halfHour(),
  bosses: wildBosses(3),
}));
function tellWild(player: Player): void {
  const mine = wild(player);
  for (const boss of mine.bosses) if (boss.wildBossState === HELD && boss.occupyTick <= seconds()) fellWild(player, boss);
  if (mine.since !== halfHour()) Object.assign(mine, { since: halfHour(), bosses: wildBosses() });
  player.push('WildBossNty', { personalInfo: mine.challenges.now, wildBossInfos: mine.bosses });
}
/** The boss falls to whoever has held him to the end, or has beaten him twice. */
function fellWild(player: Player, boss: ReturnType<typeof wildBosses>[number]): void {
  Object.assign(boss, { wildBossState: KILLED, hp: 0 });
  gain(player, column<Prizes>('wild_boss', boss.bossId, 'award1'));
}
function beatWild(player: Player, boss: ReturnType<typeof wildBosses>[number]): void {
  const { roleId: ownerId, roleName: ownerName, career: ownerCarrer } = player.role;
  if (boss.ownerId) return fellWild(player, boss);
  Object.assign(boss, { ownerId, ownerName, ownerCarrer, wildBossState: HELD, occupyTick: seconds() + HOLDS, hp: 1 });
  later(player, HOLDS + 1, () => tellWild(player));
}

const world = perRole(() => ({
  challenges: new Challenges(globals.universal_boss_max_challenge_cout!, MINUTE * globals.universal_boss_cnt_refresh_interval!),
  bossTips: [] as number[],
}));
/** All players of a server wound the same ones. `hurt`: by whom, by name. */
const worldBosses = perServer(() =>
  rowIds('universal_boss').map((bossId) => ({
    bossId,
    hp: FULL_HP,
    reviveTick: 0,
    hurt: new Map([
      ['苏沐雪', 900_000],
      ['一剑霜寒', 500_000],
    ]),
  })),
);
/** As they are now: the dead whose time has come live again. */
function bossesNow(player: Player): ReturnType<typeof worldBosses> {
  const bosses = worldBosses(player);
  for (const boss of bosses) if (boss.hp <= 0 && boss.reviveTick <= seconds()) Object.assign(boss, { hp: FULL_HP, reviveTick: 0 });
  return bosses;
}
function tellWorld(player: Player): void {
  const briefBossInfos = bossesNow(player).map(({ bossId, hp, reviveTick }) => ({ bossId, hp, reviveTick }));
  const { challenges, bossTips } = world(player);
  player.push('UniversalBossNty', { personalInfo: { ...challenges.now, bossTips }, briefBossInfos });
}
/** Brings a dead boss back for a player who pays for it. */
function reviveWorld(player: Player, bossId: number): void {
  const boss = bossesNow(player).find((one) => one.bossId === bossId) ?? refuse('unmet');
  if (boss.hp > 0) return;
  const item = number('universal_boss', bossId, 'revive_item');
  if (countOf(player, item) > 0) take(player, item, 1);
  else changeAmount(player, AttrType_Gold, -number('universal_boss', bossId, 'revive_gold'));
  Object.assign(boss, { hp: FULL_HP, reviveTick: 0 });
}
function hurtWorld(player: Player, bossId: number): void {
  const boss = worldBosses(player).find((one) => one.bossId === bossId)!;
  const { roleName } = player.role;
  world(player).challenges.spend();
  progress(player, TaskType_WorldBoss);
  boss.hurt.set(roleName, (boss.hurt.get(roleName) ?? 0) + BLOW);
  const lived = boss.hp > 0; // somebody else may have killed it during the fight
  boss.hp -= BLOW;
  if (lived && boss.hp <= 0) {
    boss.reviveTick = seconds() + DEAD_FOR;
    const waiting = player.everyone.filter((one) => world(one).bossTips.includes(bossId));
    for (const one of waiting) later(one, DEAD_FOR, () => one.push('BossReviveNty', { bossId }));
  }
  for (const one of player.everyone) tellWorld(one);
}

const OPENING = 2;
const treasures = perRole(() => new Map<number, number>());
const tellTreasures = (player: Player): void =>
  player.push('TreasureLeaderInfoNty', { infos: [...treasures(player)].map(([treasureId, openTick]) => ({ treasureId, state: OPENING, openTick })) });
/** Pays for a fight with a leader, each of whom leaves one treasure at a time. */
function payLeader(player: Player, id: number): void {
  if (treasures(player).has(id)) refuse('unmet');
  const [purse, price] = column<[number, number]>('treasure_leader', id, 'challenge_cost') ?? [0, 0];
  if (price) changeAmount(player, purse === AttrType_GoldBind ? AttrType_GoldBind : AttrType_Gold, -price);
}
function beatLeader(player: Player, id: number): void {
  treasures(player).set(id, seconds() + number('treasure_leader', id, 'unlock_time'));
  tellTreasures(player);
}

export const dawned = (player: Player): void => {
  for (const { challenges } of [wild(player), world(player)]) challenges.renew();
};
export const entered = (player: Player): void => {
  tellWild(player);
  tellWorld(player);
  tellTreasures(player);
};

export const handlers: Handlers = {
  InitWildBossReq: (_request, player) => tellWild(player),
  RefreshUniversalReq: (_request, player) => tellWorld(player),
  BuyChallengeCountReq: (_request, player) => buy(player, world(player).challenges, globals.universal_boss_buy_gold),
  BossTipsReq: ({ bossIds }, player) => ({ bossIds: (world(player).bossTips = bossIds) }),
  BossHurtInfoReq: ({ bossId }, player) => {
    const { hurt } = worldBosses(player).find((one) => one.bossId === bossId) ?? refuse('unmet');
    const own = hurt.has(player.role.roleName) ? [] : [{ name: player.role.roleName, hurt: 0 }];
    const all = [...Array.from(hurt, ([name, amount]) => ({ name, hurt: amount })), ...own].sort((a, b) => b.hurt - a.hurt);
    return { bossInfo: { rankInfos: all.map((one, i) => ({ ...one, rank: i + 1 })) } };
  },
  DungeonOpenTreasureReq: ({ treasureId, quick }, player) => {
    const openTick = treasures(player).get(treasureId) ?? refuse('unmet');
    if (openTick > seconds()) {
      if (!quick) refuse('unmet');
      changeAmount(player, AttrType_Gold, -number('treasure_leader', treasureId, 'open_cost'));
    }
    treasures(player).delete(treasureId);
    tellTreasures(player);
    gain(player, column<Prizes>('treasure_leader', treasureId, 'treasure_display_reward')!);
  },
};

export const fights: Record<number, FightHost> = {
  [FightType_WildBoss]: {
    foes: (player, bossId) => {
      const { challenges, bosses } = wild(player);
      const boss = bosses.find((one) => one.bossId === bossId);
      const cost = number('wild_boss', bossId, 'consume');
      if (!boss || boss.wildBossState >= KILLED) refuse('unmet');
      if (cost) {
        challenges.need();
        take(player, TOKEN, cost);
        challenges.spend();
      }
      return [number('wild_boss', bossId, 'monster_id')];
    },
    prizes: prizes('wild_boss', 'award2'),
    consolation: prizes('wild_boss', 'award2'),
    bought: (player) => buy(player, wild(player).challenges, globals.wild_boss_reset_cd_gold),
    fought: (player, bossId, won) => {
      const boss = wild(player).bosses.find((one) => one.bossId === bossId)!;
      if (won) beatWild(player, boss);
      tellWild(player);
    },
  },
  [FightType_HurtRankBoss]: {
    foes: (player, bossId) => {
      world(player).challenges.need();
      reviveWorld(player, bossId);
      return [number('universal_boss', bossId, 'monster_id')];
    },
    prizes: prizes('universal_boss', 'display_reward'),
    fought: (player, bossId) => hurtWorld(player, bossId),
  },
  [FightType_TreasureLeader]: {
    foes: (player, id) => {
      payLeader(player, id);
      return [number('treasure_leader', id, 'monster_id')];
    },
    prizes: prizes('treasure_leader', 'challenge_display_reward'),
    fought: (player, id, won) => won && beatLeader(player, id),
    swept: (player, id) => {
      if (player.role.lv < number('treasure_leader', id, 'sweep_lv')) refuse('unmet');
      payLeader(player, id);
      beatLeader(player, id);
      return column<Prizes>('treasure_leader', id, 'challenge_display_reward') ?? [];
    },
  },
};
