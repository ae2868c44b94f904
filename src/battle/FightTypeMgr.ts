import { keepStatics, single } from '../platform/single';

/** When fights were last asked for. */
export class FightTypeMgr {
  static ins = single(() => new FightTypeMgr());
  /** Server seconds that must pass between two challenges of one fight type. */
  static readonly CHALLENGE_TICK = 3;
  /** The player's choice in the battle: skip as soon as it is allowed. */
  static isAutoSkip = false;
  private readonly ticks = new Map<number, number>();

  setLastTimeTick = (fightType: number, seconds: number): void => void this.ticks.set(fightType, seconds);
  getLastTimeTick = (fightType: number): number => this.ticks.get(fightType) ?? 0;
}
keepStatics(FightTypeMgr);
