import { HOUR } from '../../../src/common/timeUnits';
import { type FightHost, refuse } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { number, rowIds } from '../../../sandbox/server/tables';
import { perRun, runs } from './calendar';

const ALIVE = 1;
const TAKEN = 2;
const MAX_HP = 1_000_000;
/** The health that a fight takes off, whoever wins it. */
const BLOW = 400_000;
/** Seconds until a killed boss is back. */
const DEAD_FOR = 60;

interface BossState {
  bossId: number;
  hp: number;
  totalHp: number;
  state: number;
  nextRefreshTick: number;
}
interface Bosses {
  /** The bosses as they are now. */
  of(player: Player): BossState[];
  /** How many challenges the player has used. */
  used(player: Player): number;
  hurt(player: Player, bossId: number): number;
  fight: FightHost;
}
const alive = (): Pick<BossState, 'hp' | 'state' | 'nextRefreshTick'> => ({ hp: MAX_HP, state: ALIVE, nextRefreshTick: seconds() + HOUR });

interface Rules {
  /** How often a role can challenge them. */
  most: number;
  /** Their progress to the client. */
  tell: (player: Player) => void;
  /** What the last blow brings. */
  killed: (player: Player, bossId: number) => Prizes;
}
type Prizes = readonly (readonly [itemId: number, count: number])[];
/** Bosses that come with one of these activities; a few fights kill each, and it comes back soon. */
export function eventBosses(activities: readonly number[], table: string, { most, tell, killed }: Rules): Bosses {
  const state = perRun(activities, () => ({
    used: 0,
    hurt: new Map<number, number>(),
    bosses: rowIds(table).map((bossId): BossState => ({ bossId, totalHp: MAX_HP, ...alive() })),
  }));
  const of = (player: Player): BossState[] => {
    const { bosses } = state(player);
    for (const boss of bosses) if (boss.nextRefreshTick <= seconds()) Object.assign(boss, alive());
    return bosses;
  };
  const forLastBlow = (player: Player, bossId: number): Prizes =>
    of(player).find((one) => one.bossId === bossId)!.hp <= BLOW ? killed(player, bossId) : [];
  const fight: FightHost = {
    foes: (player, bossId) => {
      const boss = of(player).find((one) => one.bossId === bossId);
      if (!activities.some((id) => runs(player, id)) || boss?.state !== ALIVE || state(player).used >= most) refuse('unmet');
      return [number(table, bossId, 'monster_id')];
    },
    prizes: (player, bossId) => [[3, 5000], ...forLastBlow(player, bossId)],
    consolation: forLastBlow,
    fought: (player, bossId) => {
      const { hurt } = state(player);
      const boss = of(player).find((one) => one.bossId === bossId)!;
      state(player).used++;
      hurt.set(bossId, (hurt.get(bossId) ?? 0) + BLOW);
      boss.hp = Math.max(boss.hp - BLOW, 0);
      if (!boss.hp) Object.assign(boss, { state: TAKEN, nextRefreshTick: seconds() + DEAD_FOR });
      tell(player);
    },
  };
  return { of, fight, used: (player) => state(player).used, hurt: (player, bossId) => state(player).hurt.get(bossId) ?? 0 };
}
