import { keepStaticsOfRole, single, singlePerLogin } from '../platform/single';

/** By fight type, in server seconds; another server has its own clock. */
const ticks = singlePerLogin(() => new Map<number, number>());

/** When fights were last asked for. */
export class FightTypeMgr {
  static ins = single(() => new FightTypeMgr());
  /** Server seconds that must pass between two challenges of one fight type. */
  static readonly CHALLENGE_TICK = 3;
  /** The player's choice in the battle: skip as soon as it is allowed. */
  static isAutoSkip = false;

  setLastTimeTick = (fightType: number, seconds: number): void => void ticks().set(fightType, seconds);
  getLastTimeTick = (fightType: number): number => ticks().get(fightType) ?? 0;
}
keepStaticsOfRole(FightTypeMgr);
