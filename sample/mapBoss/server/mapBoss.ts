import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { FightType_JindiBoss47 } from '../../../src/ids/fightTypes';
import { Map_JindiBoss, Map_LingjieBoss } from '../../../src/ids/maps';
import { ranksOf } from './events';
import { changeAmount } from '../../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { eventEnd, makeRoleId } from '../../../sandbox/server/state';
import { number, rowIds } from '../../../sandbox/server/tables';

/** Bosses of the forbidden land and of the spirit world; `events.ts` fights them. */
const state = perRole(() => ({ lingjieBoss: 1, lingjieBuffs: 0, jindiBuffs: 0, tips: [] as number[], owned: 2, ownedBought: 0, isOwner: false }));
/** Activity buffs that a purchase raises. */
const LINGJIE_BUFFS = [54, 55];
const LEVEL = 12;
const DEAD = 1;

const owner = { roleId: makeRoleId(1, 9002), name: '苏沐雪', career: 2, hp: 640, maxHp: 1000 };

interface Boss {
  hp: number;
  maxHp: number;
}
const shieldOf = ({ hp, maxHp }: Boss): { shieldHp: number; maxShieldHp: number } => ({ shieldHp: hp / 5, maxShieldHp: maxHp / 5 });

export function tellOwn(player: Player, reviveCountdown: number): void {
  const { lingjieBuffs, tips, owned, ownedBought } = state(player);
  const buffs = LINGJIE_BUFFS.map((ck) => ({ ck, cv: lingjieBuffs }));
  player.push('LingjieBossPersonalInfoNty', { reviveCountdown, buffs, buyCnt: lingjieBuffs });
  player.push('JindiBossPersonalInfoNty', { reviveCountdown, bossTips: tips, buyCnt: ownedBought, count: owned });
}
export function tellBoss(player: Player, boss: Boss, ranks: readonly { rank: number; name: string; roleId: number }[]): void {
  const { lingjieBoss, isOwner } = state(player);
  const { roleId, roleName: name, career } = player.role;
  player.push('LingjieBossHpNty', { ...boss, ...shieldOf(boss) });
  player.push('LingjieBossRankNty', { bossId: lingjieBoss, ranks: [...ranks] });
  player.push('JindiBossHpInfoNty', { ...boss, ...shieldOf(boss) });
  player.push('JindiBossOwnerNty', isOwner ? { roleId, name, career, hp: 1000, maxHp: 1000 } : owner);
}
function tellScene(player: Player, boss: Boss): void {
  player.push('JindiBossSceneNty', { ...boss, ...shieldOf(boss), closeTime: eventEnd(), buffLv: state(player).jindiBuffs });
}
const tellLingjie = (player: Player): void => player.push('LingjieBossInfoNty', { isOpen: true, bossId: state(player).lingjieBoss });

/** The role comes to one of the maps. */
export function arrive(player: Player, mapId: number, layer: number): void {
  if (mapId === Map_LingjieBoss) {
    state(player).lingjieBoss = layer || 1;
    tellLingjie(player);
    player.push('LingjieBossRankNty', { bossId: state(player).lingjieBoss, ranks: ranksOf(player) });
  }
  if (mapId === Map_JindiBoss) tellScene(player, { hp: 1_000_000, maxHp: 1_000_000 });
}

export const dawned = (player: Player): void => void Object.assign(state(player), { owned: 2, ownedBought: 0 });
export const entered = (player: Player): void => {
  const lingjie = rowIds('lingjieboss');
  player.push('JindiBossStateNty', { isOpen: true, bossInfos: rowIds('jindiboss_guanqia').map((bossId) => ({ bossId, reviveTick: 0 })) });
  player.push('LingjieBossSimpleNty', {
    bossInfo: lingjie.map((bossId) => ({ bossId, state: bossId === 2 ? DEAD : 0 })),
    bossLv: lingjie.map((bossId) => ({ bossId, lv: LEVEL })),
  });
  player.push('LingjieBossRewardNty', { rankCount: 1, killCount: 0, attributionCount: 0 });
  tellLingjie(player);
};

function buyStep(player: Player, table: string, bought: number): void {
  if (bought >= rowIds(table).length) refuse('unmet');
  changeAmount(player, AttrType_Gold, -number(table, bought + 1, 'cost'));
}
export const handlers: Handlers = {
  LingjieBossBuyReq: (_request, player) => {
    buyStep(player, 'lingjieboss_buff_cost', state(player).lingjieBuffs);
    state(player).lingjieBuffs++;
    tellOwn(player, 0);
  },
  JindiBossBuyReq: (_request, player) => {
    buyStep(player, 'jindiboss_buff_cost', state(player).jindiBuffs);
    state(player).jindiBuffs++;
    tellScene(player, { hp: 1_000_000, maxHp: 1_000_000 });
  },
  JindiBossBuyCountReq: (_request, player) => {
    const mine = state(player);
    buyStep(player, 'jindiboss_owner_cost', mine.ownedBought);
    mine.ownedBought++;
    mine.owned++;
    return { buyCnt: mine.ownedBought, count: mine.owned };
  },
  JindiBossTipsReq: ({ bossTips }, player) => ({ bossTips: (state(player).tips = bossTips) }),
  JindiBossStateReq: (_request, player) => entered(player),
};

export const fights: Record<number, FightHost> = {
  /** The fight against the owner: whoever beats him owns the boss. */
  [FightType_JindiBoss47]: {
    foes: () => [112],
    prizes: () => [],
    fought: (player, _owner, won) => {
      state(player).isOwner ||= won;
      tellBoss(player, { hp: 1_000_000, maxHp: 1_000_000 }, []);
    },
  },
};
