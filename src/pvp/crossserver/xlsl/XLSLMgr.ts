import { SN } from '../../../boot/SN';
import { Activity_KuafuXLSL } from '../../../ids/activities';
import { Func_ActivityHall157 } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import { EventMgr } from '../../../common/event/EventMgr';
import { ScoreLadder } from '../../../common/event/ScoreLadder';
import { XLSLCfg } from './XLSLCfg';

/** The XLSL event, as the server last told it. */
export class XLSLMgr extends EventMgr<Messages['KFXiuluoEndNty']> {
  /** How many chests a role can carry. */
  static readonly MAX_BOX = 5;
  static ins = singlePerLogin(() => new XLSLMgr());
  private info = SN.PBMSG('KFXiuluoInfoNty');
  private state = SN.PBMSG('KFXiuluoReviveInfoNty');
  private chests = SN.PBMSG('KFXiuluoChestInfoNty');
  readonly ladder = new ScoreLadder(XLSLCfg.ins());
  private surviveScore = 0;

  initInfo(info: Messages['KFXiuluoInfoNty']): void {
    const isFor = ({ isOpen, isCanTotal }: Messages['KFXiuluoInfoNty']): boolean => isOpen && isCanTotal;
    this.noticeOpening(isFor(this.info), isFor(info), Activity_KuafuXLSL, Func_ActivityHall157);
    this.info = info;
  }
  isOpen = (): boolean => this.info.isOpen;
  /** The role may take part. */
  isCanTotal = (): boolean => this.info.isCanTotal;
  /** Server times. */
  getCloseTime = (): number => this.info.closeTime;
  getBossAppearTime = (): number => this.info.appearTime;
  getBossLv = (): number => this.info.bossLv;

  initState(state: Messages['KFXiuluoReviveInfoNty']): void {
    this.state = state;
    this.setReviveCountdown(state.reviveCountdown);
  }
  /** Server time until which monsters can't be challenged. */
  getChallengeTime = (): number => this.state.challengeTime;
  getKillCount = (): number => this.state.killCount;
  /** The level of the buff that each death raises. */
  getBuffLv = (): number => this.state.buffLv;
  /** The chests that the last death has cost: items with their number. */
  getLostBoxs = (): readonly Messages['CommonKV1'][] => this.state.lostBoxs;

  initChests(chests: Messages['KFXiuluoChestInfoNty']): void {
    this.chests = chests;
  }
  /** Server time at which the next chest can be opened. */
  getCurOpenTick = (): number => this.chests.curOpenTick;
  /** The items that stand for the chests that the role carries. */
  getBoxList = (): readonly number[] => this.chests.chestList;
  canGetMoreBox = (): boolean => this.getBoxList().length < XLSLMgr.MAX_BOX;

  initProgress(progress: Messages['KFXiuluoScoreNty']): void {
    this.ladder.set(progress);
    this.surviveScore = progress.surviveScore;
  }
  getScore = (): number => this.ladder.score;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => this.ladder.curAwardId;
  hasAllRewardDraw = (): boolean => this.ladder.allTaken;
  /** The score that opens the second map. */
  getSurviveScore = (): number => this.surviveScore;

  initXLSLBossHpNty(boss: Messages['KFXiuluoBossHpNty']): void {
    this.boss = boss;
  }

  initXLSLEndNty(end: Messages['KFXiuluoEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getXLSLEndNty = (): Messages['KFXiuluoEndNty'] | null => this.end;
  clearXLSLEndNty(): void {
    this.end = null;
  }
}
