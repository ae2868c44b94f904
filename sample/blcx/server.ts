import { isOn } from '../activity/server/calendar';
import { Activity_KuafuBLCX } from '../../src/ids/activities';
import { FightType_BLCX } from '../../src/ids/fightTypes';
import { Map_BLCX1, Map_BLCX2 } from '../../src/ids/maps';
import { Camp_Attackers, Camp_Defenders } from '../../src/pvp/crossserver/blcx/camps';
import { asPairs, gain, summed, takeScoreReward } from '../common/server';
import { hasClosed, sharedPrizes } from '../play/server';
import { personOf, strangers } from '../../sandbox/people';
import { resting } from '../../sandbox/rests';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { later, perRole, phaseSwitch, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { COIN, column, globals } from '../../sandbox/server/tables';
import { friends } from '../team/server/teams';
import { enterMap, mapOf } from '../world/server';

/** The siege runs always, with the role among the attackers, and begins anew when the gate has fallen. */
const HP = 100_000;
const BLOW = 50_000;
const SCORE = 120;
/** Seconds from the fall of the wall to the assault on the gate: the fight that felled it plays to its end. */
const MARCH = 30;
const Wall = 1;
const Gate = 2;
const BUFF = 19401;
const Row_Attackers = 1;
/** Of attackers whom the gate has withstood. */
const Row_Beaten = 3;
/** Of the server of the first. */
const Row_First = 4;
/** The last row of prizes that tell the first of their places. */
const LAST_ROW = 4;

const fresh = () => ({ score: 0, curAwardedId: 0, wall: HP, gate: HP, switchMapTime: 0 });
const sieges = perRole(fresh);
const last = perRole(() => ({
  topRoleId: 0,
  hasDrawn: false,
  defCount: 3,
  logs: [] as { serverId: number; name: string; hurt: number; tick: number }[],
}));

function tellOwn(player: Player, reviveCountdown = 0): void {
  const { hasDrawn } = last(player);
  player.push('BlcxUserInfoNty', {
    isOpen: isOn(player, Activity_KuafuBLCX),
    camp: Camp_Attackers,
    reviveCountdown,
    buffInfo: [{ ck: BUFF, cv: 1 }],
    hasDrawn,
  });
}
function tell(player: Player): void {
  const { score, curAwardedId, wall, gate, switchMapTime } = sieges(player);
  const { topRoleId, defCount } = last(player);
  const top1Info = personOf(player, topRoleId);
  player.push('BlcxSceneInfoNty', { switchMapTime, defCount, canDraw: topRoleId > 0, ...(top1Info && { top1Info }) });
  player.push('BlcxScoreRewardNty', { score, curAwardedId });
  player.push('CityWallBossHpNty', { hp: wall, maxHp: HP });
  player.push('PalaceBossHpNty', { hp: gate, maxHp: HP });
  const ranks = [0, 1, 2].map((i) => ({ ck: player.server.id + i, cv: i ? 900 - 250 * i : 300 + score }));
  player.push('BlcxServerScoreNty', { ranks: ranks.sort((a, b) => b.cv - a.cv) });
}
export const isDaily = true;
export const entered = (player: Player): void => {
  if (hasClosed(player, Activity_KuafuBLCX, sieges(player).score)) return end(player);
  tellOwn(player);
  tell(player);
};

/** The camp of a stranger on a map of the siege: every second one defends. Other maps have no camps. */
export const campOn = (mapId: number, roleId: number): number => ([Map_BLCX1, Map_BLCX2].includes(mapId) ? 1 + (roleId % 2) : 0);
/** The map to which a player is led: after the wall has fallen, the one with the gate. */
export const frontOf = (player: Player, mapId: number): number => (mapId === Map_BLCX1 && sieges(player).wall <= 0 ? Map_BLCX2 : mapId);

function fell(player: Player): void {
  sieges(player).wall = 0;
  sieges(player).switchMapTime = seconds() + MARCH;
  later(player, MARCH, () => mapOf(player) === Map_BLCX1 && enterMap(player, Map_BLCX2));
}
type Prizes = [itemId: number, count: number][];
function ranksOf(player: Player): { roleId: number; name: string; score: number; rank: number }[] {
  const own = { roleId: player.role.roleId, name: player.role.roleName, score: sieges(player).score };
  const others = strangers(player).map(({ id: roleId, name }, i) => ({ roleId, name, score: 500 - 55 * i }));
  return [own, ...others].sort((a, b) => b.score - a.score).map((one, i) => ({ ...one, rank: i + 1 }));
}
const ownRank = (player: Player): number => ranksOf(player).find(({ roleId }) => roleId === player.role.roleId)!.rank;
function end(player: Player): void {
  const hasWon = sieges(player).gate <= 0;
  const camp = column<Prizes>('blcx_activity_reward', hasWon ? Row_Attackers : Row_Beaten, 'reward');
  const shared = sharedPrizes(Activity_KuafuBLCX, 'blcx_score_reward', sieges(player));
  const own = summed([...column<Prizes>('blcx_reward_atk_rank', Math.min(ownRank(player), LAST_ROW), 'reward'), ...shared]);
  gain(player, [...camp, ...own]);
  player.push('BlcxEndNty', { winCamp: hasWon ? Camp_Attackers : Camp_Defenders, campReward: asPairs(camp), personalRewards: asPairs(own) });
  if (hasWon) Object.assign(last(player), { topRoleId: player.role.roleId, hasDrawn: false, defCount: 0 });
  Object.assign(sieges(player), fresh());
  entered(player);
}

const phase = phaseSwitch(Activity_KuafuBLCX);
const Phase_Gate = 2;
const Phase_End = 3;
/** `{"phases": {"40021": 2}}` lets the wall fall, 3 the gate. */
export function switched(player: Player): void {
  const now = phase(player);
  if (now === Phase_Gate) fell(player);
  if (now === Phase_End) sieges(player).gate = 0;
  if (now === Phase_End) end(player);
  else if (now) tell(player);
}

function strike(player: Player, target: number): void {
  const mine = sieges(player);
  const { roleName: name, server } = player.role;
  if (target === Wall && mine.wall > 0 && (mine.wall -= BLOW) <= 0) fell(player);
  if (target === Gate) mine.gate -= BLOW;
  last(player).logs.push({ serverId: server.id, name, hurt: BLOW, tick: seconds() });
}
/** A team that sets out from its panel attacks what its map holds. */
const targetOf = (player: Player, id: number): number => (id > 0 ? id : mapOf(player) === Map_BLCX2 ? Gate : Wall);

const { die, revive } = resting(tellOwn, globals.blcx_revive_cost!);
export const fights: Record<number, FightHost> = {
  [FightType_BLCX]: {
    foes: () => [101, 102],
    friends,
    prizes: () => [[COIN, 2000]],
    fought: (player, id, won) => {
      if (!won) return die(player);
      const target = targetOf(player, id);
      sieges(player).score += SCORE;
      if (target === Wall || target === Gate) strike(player, target);
      if (sieges(player).gate <= 0) end(player);
      else tell(player);
    },
  },
};

export const handlers: Handlers = {
  BlcxTaskAwardReq: (_request, player) => {
    takeScoreReward(player, 'blcx_score_reward', sieges(player));
    tell(player);
  },
  BlcxRewardDrawReq: (_request, player) => {
    const mine = last(player);
    if (!mine.topRoleId || mine.hasDrawn) refuse('unmet');
    mine.hasDrawn = true;
    gain(player, column<[number, number][]>('blcx_activity_reward', Row_First, 'reward')!);
    tellOwn(player);
  },
  BlcxReviveReq: (_request, player) => revive(player),
  BlcxRankReq: (_request, player) => ({ ranks: ranksOf(player), myRank: ownRank(player), myScore: sieges(player).score }),
  BlcxRecordReq: (_request, player) => {
    const others = strangers(player).map(({ name }, i) => ({
      serverId: player.server.id,
      name,
      hurt: 9000 - 700 * i,
      tick: seconds() - 60 * (i + 1),
    }));
    return { logs: [...others, ...last(player).logs] };
  },
};
