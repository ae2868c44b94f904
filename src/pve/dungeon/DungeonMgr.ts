import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

const nothing = (): Messages['DungeonInfoNty'] => ({ curGuanqia: 1, allPass: false, rewardGuanqias: [], seekHelpCnt: 0, assistCnt: 0, guajiCnt: 0 });

/** How far the role is in the dungeons. pending: all but the main line */
export class DungeonMgr {
  static ins = singleState(() => new DungeonMgr());
  private mainLine = nothing();

  clear(): void {
    this.mainLine = nothing();
  }
  setDungeonInfo(info: Messages['DungeonInfoNty']): void {
    this.mainLine = info;
  }
  /** The stage of the main line that comes next. */
  getCurGuanQiaId(): number {
    return this.mainLine.curGuanqia;
  }
  isAllGuanQiaPass(): boolean {
    return this.mainLine.allPass;
  }
  /** Stages whose reward waits. */
  getRewardGuanqiaIds(): readonly number[] {
    return this.mainLine.rewardGuanqias;
  }
  removeGuanqiaReward(stageId: number): void {
    this.mainLine.rewardGuanqias = this.mainLine.rewardGuanqias.filter((id) => id !== stageId);
  }
  getSeekHelpCnt(): number {
    return this.mainLine.seekHelpCnt;
  }
  getAssistCnt(): number {
    return this.mainLine.assistCnt;
  }
  getTempleCurLayer(): number {
    return 0;
  }
}
