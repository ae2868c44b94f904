import { FightType_FestivalExplor } from '../../../ids/fightTypes';
import type { Messages } from '../../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../../platform/single';
import { TeamFubenMgr } from '../../../pve/team/TeamFubenMgr';

type Info = Messages['HolidayAdventureInfo'];
/** How a stage of the exploration is for the role. */
export const Stage_Open = 1;
export const Stage_Passed = 2;
/** The stage waits for the one before it. */
export const Stage_Locked = 3;
export const Stage_Unlockable = 4;

const nothing = (): Info => ({ passGuanqia: [], unlockGuanqia: [], assistTime: 0 });

/** How far the role is in the festival's exploration. */
export class HolidayAdventureMgr {
  static ins = singleState(() => new HolidayAdventureMgr());
  /** The page joins teams by itself. */
  static isAutoChallenge = false;
  private info = nothing();

  clear(): void {
    this.info = nothing();
  }
  initInfo(info: Info | null): void {
    this.info = info ?? nothing();
  }
  getGuanqiaStatus(id: number): number {
    const { passGuanqia: passed, unlockGuanqia: unlocked } = this.info;
    if (passed.includes(id)) return Stage_Passed;
    const [first] = TeamFubenMgr.ins().getCfg(FightType_FestivalExplor)!.getIds();
    const comesNext = id === first || (passed.includes(id - 1) && unlocked.includes(id - 1));
    if (!comesNext) return Stage_Locked;
    return unlocked.includes(id) ? Stage_Open : Stage_Unlockable;
  }
  /** How often the role has helped others. */
  getAssistTime(): number {
    return this.info.assistTime;
  }
}
keepStaticsOfRole(HolidayAdventureMgr);
