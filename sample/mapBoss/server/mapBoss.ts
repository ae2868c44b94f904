/*
 * Keeps what a role has in the layered boss maps: its layer, bought buffs, ownership and the
 * rewards taken today. `arrive` stores the layer, `layerOf` gives it to `events.ts`, and fights
 * and rankings then concern the boss of that layer. When he falls, `events.ts` calls
 * `endLingjieBoss` or `endJindiBoss`, which pay from this state. Hit points aren't held here but
 * read through `bossOf`. `dawned` restores the daily counts.
 */
import { Activity_JindiBoss, Activity_KuafuLingjieBoss } from '../../../src/ids/activities';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { FightType_JindiBoss46, FightType_JindiBoss47, FightType_LingjieBoss } from '../../../src/ids/fightTypes';
import { Map_JindiBoss, Map_LingjieBoss } from '../../../src/ids/maps';
import { hasClientCard } from '../../card/server';
import { gain, summed } from '../../common/server';
import { huntedOne } from '../../kaifuRank/server';
import { bossOf, MAX_HP, ranksOf } from './events';
import { sharedPrizes } from '../../play/server';
import { changeAmount } from '../../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { makeRoleId } from '../../../sandbox/server/state';
import { column, globals, number, placePrize, rowIds } from '../../../sandbox/server/tables';

/** Bosses of the forbidden land and of the spirit world; `events.ts` fights them. */
const state = perRole(() => ({
  lingjieBoss: 1,
  jindiBoss: 1,
  lingjieBuffs: 0,
  jindiBuffs: 0,
  tips: [] as number[],
  owned: 2,
  ownedBought: 0,
  isOwner: false,
  /** Rewards of the spirit world's bosses that were taken today. */
  taken: { rankCount: 0, killCount: 0, attributionCount: 0 },
}));
/** The boss of a map's layers whom the role fights. */
export function layerOf(player: Player, fightType: number): number {
  // Fights without layers get 1, so each of them has a single record in `bossOf`.
  if (fightType === FightType_LingjieBoss) return state(player).lingjieBoss;
  return fightType === FightType_JindiBoss46 ? state(player).jindiBoss : 1;
}
/** Activity buffs that a purchase raises. */
const LINGJIE_BUFFS = [54, 55];
const LEVEL = 12;
const DEAD = 1;

/**
 * Shown as the owner until the role has won the boss for itself. He has the id and name of the
 * first rival in the ranking.
 */
const owner = { roleId: makeRoleId(1, 9002), name: '苏沐雪', career: 2, hp: 640, maxHp: 1000 };

interface Hp {
  hp: number;
  maxHp: number;
  shieldHp: number;
  maxShieldHp: number;
}
/**
 * The shield follows from the hit points: a boss with 400,000 left shows a shield of 80,000 out of
 * 200,000.
 */
function hpOf(player: Player, fightType: number): Hp {
  const { hp } = bossOf(player, fightType);
  return { hp, maxHp: MAX_HP, shieldHp: hp / 5, maxShieldHp: MAX_HP / 5 };
}

/**
 * Both messages carry the same countdown, because a role has one rest for the bosses of both maps.
 * The two buffs share one count: after three purchases both have the value 3.
 */
export function tellOwn(player: Player, reviveCountdown: number): void {
  const { lingjieBuffs, tips, owned, ownedBought } = state(player);
  const buffs = LINGJIE_BUFFS.map((ck) => ({ ck, cv: lingjieBuffs }));
  player.push('LingjieBossPersonalInfoNty', { reviveCountdown, buffs, buyCnt: lingjieBuffs });
  player.push('JindiBossPersonalInfoNty', { reviveCountdown, bossTips: tips, buyCnt: ownedBought, count: owned });
}
function tellScene(player: Player): void {
  // `closeTime` is 0 while the boss stands and otherwise the second of his return.
  const { hp, since } = bossOf(player, FightType_JindiBoss46);
  // a fallen boss makes room for the next one
  player.push('JindiBossSceneNty', { ...hpOf(player, FightType_JindiBoss46), closeTime: hp > 0 ? 0 : since, buffLv: state(player).jindiBuffs });
}
/**
 * Sends the bosses of the layers where the role is now. Whoever changes the layer or the ownership
 * does so before calling this.
 */
export function tellBoss(player: Player): void {
  const { lingjieBoss, isOwner } = state(player);
  const { roleId, roleName: name, career } = player.role;
  player.push('LingjieBossHpNty', hpOf(player, FightType_LingjieBoss));
  player.push('LingjieBossRankNty', { bossId: lingjieBoss, ranks: ranksOf(player, FightType_LingjieBoss) });
  player.push('JindiBossHpInfoNty', hpOf(player, FightType_JindiBoss46));
  tellScene(player);
  player.push('JindiBossOwnerNty', isOwner ? { roleId, name, career, hp: 1000, maxHp: 1000 } : owner);
}
const tellLingjie = (player: Player): void => player.push('LingjieBossInfoNty', { isOpen: true, bossId: state(player).lingjieBoss });

/** The role comes to one of the maps. */
export function arrive(player: Player, mapId: number, layer: number): void {
  if (mapId === Map_LingjieBoss) {
    // A missing layer, or layer 0, means the first one. It is stored before the messages, since
    // they read it.
    state(player).lingjieBoss = layer || 1;
    tellLingjie(player);
    tellBoss(player);
  }
  if (mapId === Map_JindiBoss) {
    state(player).jindiBoss = layer || 1;
    tellBoss(player);
  }
}

/**
 * The layers, buffs and ownership outlast the day. With `ownedBought` back at 0, the price of
 * further chances starts again at the first row.
 */
export const dawned = (player: Player): void =>
  void Object.assign(state(player), { owned: 2, ownedBought: 0, taken: { rankCount: 0, killCount: 0, attributionCount: 0 } });
export const entered = (player: Player): void => {
  const lingjie = rowIds('lingjieboss');
  // The layer is given explicitly, so bosses are looked up in layers where the role isn't. Looking
  // up one that has no record yet creates him with full hit points.
  const isDead = (fightType: number, bossId: number): boolean => bossOf(player, fightType, bossId).hp <= 0;
  player.push('JindiBossStateNty', {
    isOpen: true,
    bossInfos: rowIds('jindiboss_guanqia').map((bossId) => ({
      bossId,
      reviveTick: isDead(FightType_JindiBoss46, bossId) ? bossOf(player, FightType_JindiBoss46, bossId).since : 0,
    })),
  });
  player.push('LingjieBossSimpleNty', {
    bossInfo: lingjie.map((bossId) => ({ bossId, state: isDead(FightType_LingjieBoss, bossId) ? DEAD : 0 })),
    bossLv: lingjie.map((bossId) => ({ bossId, lv: LEVEL })),
  });
  player.push('LingjieBossRewardNty', state(player).taken);
  tellLingjie(player);
};

type Prizes = readonly (readonly [itemId: number, count: number])[];
const BOSSES = 'lingjieboss';
/** The boss has fallen by the role: what its place, the final blow and the ownership bring, each a few times a day. */
export function endLingjieBoss(player: Player): void {
  // `taken` is the stored object itself, so raising its counts below is enough to keep them.
  const { lingjieBoss, taken } = state(player);
  const { rank } = ranksOf(player, FightType_LingjieBoss).find(({ id }) => id === player.role.roleId)!;
  // `most` is the end of a key in `globals`: the first row reads `lingjieboss_rank_reward_count`.
  // With the client card, the limit for ownership comes from
  // `lingjieboss_attribution_reward_count_week_card`.
  const kinds = [
    { count: 'rankCount', most: 'rank_reward_count', prizes: placePrize('lingjieboss_rankreward', rank) },
    { count: 'killCount', most: 'kill_reward_count', prizes: column<Prizes>(BOSSES, lingjieBoss, 'kill_reward') },
    {
      count: 'attributionCount',
      most: `attribution_reward_count${hasClientCard(player) ? '_week_card' : ''}`,
      prizes: rank === 1 ? column<Prizes>(BOSSES, lingjieBoss, 'attribution_display_reward') : [],
    },
  ] as const;
  // An empty prize doesn't use up a chance: a role in second place keeps its count for ownership.
  // With a limit of 3, counts of 0, 1 and 2 still pass.
  const won = kinds.filter(({ count, most, prizes }) => prizes.length && taken[count] < globals[`lingjieboss_${most}`]!);
  // `won` is already a finished list, so raising the counts doesn't change what is paid in the
  // next line.
  for (const { count } of won) taken[count]++;
  gain(player, summed([...won.flatMap(({ prizes }) => prizes), ...sharedPrizes(Activity_KuafuLingjieBoss)]));
}
/** Whoever owns the boss when it falls gets its treasure. */
export function endJindiBoss(player: Player): void {
  huntedOne(player);
  const mine = state(player);
  // Read before the ownership is cleared in the next line. Owning a boss without a chance left
  // brings no treasure, though the shared prizes still come.
  const wins = mine.isOwner && mine.owned > 0;
  // Ownership counts for one boss: the next one has to be won anew.
  mine.isOwner = false;
  // A chance is spent on a treasure and not on a mere fall: an owner with 2 chances has 1 left,
  // another role keeps its 2.
  if (wins) mine.owned--;
  const treasure = wins ? column<Prizes>('jindiboss_guanqia', mine.jindiBoss, 'display_reward') : [];
  gain(player, summed([...treasure, ...sharedPrizes(Activity_JindiBoss)]));
}

/**
 * The table has a row for each step, numbered from 1, so the first purchase (`bought` 0) costs
 * what row 1 says. With five rows, a sixth purchase is refused.
 */
function buyStep(player: Player, table: string, bought: number): void {
  if (bought >= rowIds(table).length) refuse('unmet');
  changeAmount(player, AttrType_Gold, -number(table, bought + 1, 'cost'));
}
export const handlers: Handlers = {
  LingjieBossBuyReq: (_request, player) => {
    // The count rises after the payment: if that is refused, neither the buff nor the next price
    // changes.
    buyStep(player, 'lingjieboss_buff_cost', state(player).lingjieBuffs);
    state(player).lingjieBuffs++;
    tellOwn(player, 0);
  },
  JindiBossBuyReq: (_request, player) => {
    buyStep(player, 'jindiboss_buff_cost', state(player).jindiBuffs);
    state(player).jindiBuffs++;
    tellScene(player);
  },
  JindiBossBuyCountReq: (_request, player) => {
    // `ownedBought` decides the next price, while `owned` is the stock of chances, which
    // `endJindiBoss` lowers. After one purchase on a new day they are 1 and 3.
    const mine = state(player);
    buyStep(player, 'jindiboss_owner_cost', mine.ownedBought);
    mine.ownedBought++;
    mine.owned++;
    return { buyCnt: mine.ownedBought, count: mine.owned };
  },
  // The assignment stores the list and yields it as the answer in one step.
  JindiBossTipsReq: ({ bossTips }, player) => ({ bossTips: (state(player).tips = bossTips) }),
  JindiBossStateReq: (_request, player) => entered(player),
};

export const fights: Record<number, FightHost> = {
  /** The fight against the owner: whoever beats him owns the boss. */
  [FightType_JindiBoss47]: {
    foes: () => [112],
    prizes: () => [],
    fought: (player, _owner, won) => {
      // A later defeat doesn't take the boss away: once true, it stays so until `endJindiBoss`
      // clears it.
      state(player).isOwner ||= won;
      tellBoss(player);
    },
  },
};
