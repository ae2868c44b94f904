/*
 * Keeps the map bosses of a role and settles its fights against them. `afterFight` takes a fixed
 * blow from the boss; when nothing is left, `fall` pays through `ends` and sets the time of the
 * next boss, and then the client is told. `entered` first settles events whose hours are over and
 * then sends the present state. Records live per role in `state` and are reached through `bossOf`,
 * which also brings a new boss once the wait has passed. `mapBoss.ts` and this module import each
 * other, so they use one another's functions inside function bodies and not while loading.
 */
import { closesAt, isOn } from '../../activity/server/calendar';
import { asPairs, gain, summed } from '../../common/server';
import { Activity_KuafuBoss, Activity_PlayActivity30004 } from '../../../src/ids/activities';
import { AoiState_Dead, AoiState_Normal } from '../../../src/ids/aoiStates';
import { FightType_GuildBoss, FightType_JindiBoss46, FightType_KuafuBoss, FightType_LingjieBoss } from '../../../src/ids/fightTypes';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { guildOf } from '../../guild/server/guilds';
import { endGuildBoss } from '../../guildBoss/server';
import { endJindiBoss, endLingjieBoss, layerOf, tellBoss, tellOwn, entered as tellStates } from './mapBoss';
import { hasClosed, sharedPrizes } from '../../play/server';
import { changeAmount } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../../sandbox/server/Player';
import { makeRoleId, seconds } from '../../../sandbox/server/state';
import { column, globals, placePrize } from '../../../sandbox/server/tables';
import { fellBoss } from '../../world/server';

/** Whoever loses against one of these bosses lies down for a while: seconds from the start of the fight, which takes a part of them. */
const REST = 60;
export const OGRE = 202;
/** The ogre has so many times the role's level: nobody beats it alone, but each attempt wears it down, and the last one fells it. */
const MIGHT = 12;
/**
 * A fight type listed here also needs an entry in `ends`, because `fall` calls that without a
 * check.
 */
const BOSS_FIGHTS: readonly number[] = [FightType_KuafuBoss, FightType_GuildBoss, FightType_LingjieBoss, FightType_JindiBoss46];
export const isBossFight = (fightType: number): boolean => BOSS_FIGHTS.includes(fightType);
export const MAX_HP = 1_000_000;
/**
 * Taken from the boss after a fight, won or lost. Five blows fell him: 1,000,000 / 200,000.
 */
const BLOW = 200_000;
/** Seconds until another boss comes in the place of a fallen one. */
const RETURNS = 300;

/**
 * `since` has two uses: for a living boss it lies in the past, for a fallen one it is the second
 * of the return.
 */
interface Boss {
  hp: number;
  /** By the role. */
  hurt: number;
  /** The second from which he is there. */
  since: number;
}
/**
 * One second back, because `tellBosses` wants a time strictly before now: a boss made in this
 * second already counts as there.
 */
const fresh = (): Boss => ({ hp: MAX_HP, hurt: 0, since: seconds() - 1 });
/**
 * `rests` is the one timer of a role that lies down, whichever boss beat it.
 */
const state = perRole(() => ({ bosses: new Map<string, Boss>(), rests: undefined as NodeJS.Timeout | undefined }));
/** The boss whom such fights are about now: some maps have one in each layer. */
export function bossOf(player: Player, fightType: number, layer = layerOf(player, fightType)): Boss {
  const { bosses } = state(player);
  const key = `${fightType} ${layer}`;
  const known = bosses.get(key);
  // A fallen boss is kept until his time has come, then the next reading replaces him. With
  // `since` 1300 he is still the fallen one at 1299 and a fresh one at 1300. Callers change the
  // returned object directly, so it must be the one in the map.
  const boss = known && (known.hp > 0 || known.since > seconds()) ? known : fresh();
  bosses.set(key, boss);
  return boss;
}
/** The level of the ogre that stands for the boss in a fight. */
export function ogreLevel(player: Player, fightType: number): number {
  const { hp } = bossOf(player, fightType);
  if (hp <= 0) refuse('unmet');
  // At role level 50 the ogre has level 600 while more than one blow is left, and level 50 for the
  // last 200,000 hit points. A boss that is yet to return can't be fought.
  return player.role.lv * (hp > BLOW ? MIGHT : 1);
}

/**
 * Fixed rivals. A role without a blow is third behind them; a single blow of 200,000 makes it
 * first.
 */
const others = [
  { name: '苏沐雪', guildName: '凌霄阁', id: makeRoleId(1, 9002), career: 2, hurt: 130_000 },
  { name: '一剑霜寒', guildName: '听雪楼', id: makeRoleId(2, 9003), career: 3, hurt: 70_000 },
];
function tellBosses(player: Player, reviveCountdown = 0): void {
  const { since: bossAppearTime } = bossOf(player, FightType_KuafuBoss);
  const { since: reviveTime } = bossOf(player, FightType_GuildBoss);
  player.push('KFBossInfoNty', {
    isOpen: isOn(player, Activity_KuafuBoss),
    bossLv: 1,
    bossAppearTime,
    closeTime: closesAt(player, Activity_KuafuBoss),
    reviveCountdown,
  });
  // A fallen guild boss has his return in the future, so he is shown as closed until then, even
  // during the hours of the event.
  const isOpen = isOn(player, Activity_PlayActivity30004) && reviveTime < seconds();
  const closeTime = closesAt(player, Activity_PlayActivity30004);
  player.push('GuildBossInfoNty', { isOpen, bossLv: 1, reviveTime, closeTime, reviveCountdown });
  tellOwn(player, reviveCountdown);
}
interface Fighter {
  rank: number;
  name: string;
  guildName: string;
  id: number;
  career: number;
  roleId: number;
  guildId: number;
  hurt: number;
}
/** The ranking of who has hurt a boss most. */
export function ranksOf(player: Player, fightType: number): Fighter[] {
  const { roleId: id, roleName: name, career } = player.role;
  const own = { name, guildName: guildOf(player)?.name ?? '青云宗', id, career, hurt: bossOf(player, fightType).hurt };
  // One list serves the rankings of persons and of guilds, so an entry carries the same id as
  // `roleId` and as `guildId`.
  return [own, ...others].sort((a, b) => b.hurt - a.hurt).map((one, i) => ({ ...one, rank: i + 1, roleId: one.id, guildId: one.id }));
}
function tellFights(player: Player): void {
  const { hp } = bossOf(player, FightType_KuafuBoss);
  const ranks = ranksOf(player, FightType_KuafuBoss);
  // The shield isn't stored: it is a fifth of the hit points, so 600,000 left gives 120,000 of
  // 200,000.
  player.push('KFBossHpNty', { hp, maxHp: MAX_HP, shieldHp: hp / 5, maxShieldHp: MAX_HP / 5 });
  player.push('KFBossPersonalRankNty', { ranks });
  player.push('KFBossGuildRankNty', { ranks });
  const guildRanks = ranksOf(player, FightType_GuildBoss);
  player.push('GuildBossHpNty', { hp: bossOf(player, FightType_GuildBoss).hp, maxHp: MAX_HP });
  player.push('GuildBossPersonalRankNty', { ranks: guildRanks });
  player.push('GuildBossGuildRankNty', { ranks: guildRanks });
  tellBoss(player);
}
/** Those that have hours. */
const EVENTS = [
  [Activity_KuafuBoss, FightType_KuafuBoss],
  [Activity_PlayActivity30004, FightType_GuildBoss],
] as const;
export const isDaily = true;
export const entered = (player: Player): void => {
  for (const [event, fightType] of EVENTS) {
    const boss = bossOf(player, fightType);
    // A fallen boss was already paid for in `fall`, so he is passed over here.
    if (boss.hp <= 0 || !hasClosed(player, event, boss.hurt)) continue;
    // Pay first: the rewards depend on the rank, which comes from `hurt`, and the reset sets that
    // to 0.
    ends[fightType]!(player);
    Object.assign(boss, fresh());
  }
  tellBosses(player);
  tellFights(player);
};

/** The boss has lost some hit points. Unless that was the end of him, the role is dead if it lost. */
export function afterFight(player: Player, fightType: number, won: boolean): void {
  if (!isBossFight(fightType)) return;
  const boss = bossOf(player, fightType);
  // A timer left from an earlier defeat would otherwise wake the role in the middle of the new
  // rest.
  clearTimeout(state(player).rests);
  boss.hurt += BLOW;
  boss.hp -= BLOW;
  // The blow is already counted in `hurt`, so the rewards use the rank that includes it.
  if (boss.hp <= 0) fall(player, fightType, boss);
  tellFights(player);
  if (won || boss.hp <= 0) return tellBosses(player);
  // The client counts down the same 60 seconds after which the timer calls `wake`.
  tellBosses(player, REST);
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Dead });
  state(player).rests = later(player, REST, () => wake(player));
}
function wake(player: Player): void {
  // A paid revival comes here before the timer has run out; without this line the role would be
  // woken a second time.
  clearTimeout(state(player).rests);
  tellBosses(player);
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Normal });
}

/**
 * The arrows look up the imported functions when called, not while the modules are still loading.
 */
const ends: Record<number, (player: Player) => void> = {
  [FightType_KuafuBoss]: endKuafuBoss,
  [FightType_GuildBoss]: (player) => endGuildBoss(player),
  [FightType_LingjieBoss]: (player) => endLingjieBoss(player),
  [FightType_JindiBoss46]: (player) => endJindiBoss(player),
};
function fall(player: Player, fightType: number, boss: Boss): void {
  // This has to come before the rewards. With no hit points and a past `since`, `bossOf` would
  // hand out a fresh boss, and `endKuafuBoss` would see neither the fall nor the damage done.
  boss.since = seconds() + RETURNS;
  ends[fightType]!(player);
  fellBoss(player, RETURNS, () => {
    entered(player);
    tellStates(player);
  });
  tellStates(player);
}
type Prizes = readonly (readonly [itemId: number, count: number])[];
const GUILD_PRIZES = 'kuafuboss_guildrankreward';
/** Rows of guild rewards that are for no place: the final blow, and the broken shield. */
const FOR_DEEDS = [-1, 0];
function endKuafuBoss(player: Player): void {
  const ranks = ranksOf(player, FightType_KuafuBoss);
  // The role's own entry is part of the list from `ranksOf`, so it is found even with no damage
  // done.
  const { rank } = ranks.find(({ id }) => id === player.role.roleId)!;
  const [best] = ranks as [Fighter];
  const own = summed([...placePrize('kuafuboss_rankreward', rank), ...sharedPrizes(Activity_KuafuBoss)]);
  // False when `entered` settles the closed event, since it skips fallen bosses; the two extra
  // rows are then left out.
  const hasFallen = bossOf(player, FightType_KuafuBoss).hp <= 0;
  const deeds = (hasFallen ? FOR_DEEDS : []).flatMap((row) => column<Prizes>(GUILD_PRIZES, row, 'reward'));
  const guild = summed([...placePrize(GUILD_PRIZES, rank), ...deeds]);
  gain(player, [...own, ...guild]);
  player.push('KFBossEndNty', { top1Info: best, top1GuildName: best.guildName, personalRewards: asPairs(own), guildRewards: asPairs(guild) });
}

/**
 * Makes a handler for a fixed price. Payment comes first, so a role that can't pay stays down.
 */
const revive =
  (price: number) =>
  (_request: unknown, player: Player): void => {
    changeAmount(player, AttrType_Gold, -price);
    wake(player);
  };
export const handlers: Handlers = {
  // The answer goes out as pushed messages, the same for both requests, and not as a return value.
  ViewKFBossPersonalRankReq: (_request, player) => tellFights(player),
  ViewKFBossGuildRankReq: (_request, player) => tellFights(player),
  ViewLingjieBossRankReq: ({ bossId }, player) => ({ bossId, ranks: ranksOf(player, FightType_LingjieBoss) }),
  KFBossReviveReq: revive(globals.kuafu_boss_revive_cost),
  GuildBossReviveReq: revive(globals.guild_boss_revive_cost),
  LingjieBossReviveReq: revive(globals.lingjie_boss_revive_cost),
  JindiBossReviveReq: revive(globals.jindi_boss_revive_cost),
};
