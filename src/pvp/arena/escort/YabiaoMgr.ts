import { NetTimer } from '../../../app/NetTimer';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { Kind_Attacked } from '../../../common/record/fightStatus';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';

export type ConvoyRecord = Messages['ConvoyRecord'];
export type ConvoySideInfo = Messages['ConvoySideInfo'];

export const Status_Repelled = 2;
const nothing = () => ({
  quality: 1,
  /** Server seconds. */
  startTime: 0,
  endTime: 0,
  multiple: 1,
  /** 0 while the reward of the last escort is not taken. */
  isAward: 0,
  snatchCount: 0,
  escortCount: 0,
  /** Carts of the best quality that were escorted. */
  chengbiaoCount: 0,
  logs: [] as readonly ConvoyRecord[],
  sideInfos: [] as readonly ConvoySideInfo[],
  isDoubleTime: false,
  /** The HUD may point at double time, and at a robbery. */
  tellsDouble: true,
  tellsLanjie: false,
});
const allowed = (key: string): number => GlobalUtil.ins().getValue(key) || 0;

/** The escorts: the player's own cart, and those of others on the road. */
export class YabiaoMgr {
  static ins = singleState(() => new YabiaoMgr());
  private state = nothing();

  clear(): void {
    this.state = nothing();
  }
  initYabiaoInfo(quality: number, isAward: number, endTime: number, multiple: number, startTime: number): void {
    withProps(this.state, { quality, isAward, endTime, multiple, startTime });
  }
  setStartYabiaoInfo(endTime: number, multiple: number, startTime: number): void {
    withProps(this.state, { endTime, multiple, startTime });
  }
  /** Stores the robberies; the HUD points at each once. */
  initYabiaoLogs(logs: readonly ConvoyRecord[]): void {
    const before = this.getLanjieCount();
    this.state.logs = logs;
    if (this.getLanjieCount() > before) this.state.tellsLanjie = true;
  }
  initYabiaoSideInfo = (infos: readonly ConvoySideInfo[]): void => void (this.state.sideInfos = infos);

  getQuality = (): number => this.state.quality;
  setQuality = (quality: number): void => void (this.state.quality = quality);
  getStartTime = (): number => this.state.startTime;
  setStartTime = (seconds: number): void => void (this.state.startTime = seconds);
  getEndTime = (): number => this.state.endTime;
  setEndTime = (seconds: number): void => void (this.state.endTime = seconds);
  /** How many times the reward counts. */
  getMultiple = (): number => Math.max(this.state.multiple, 1);
  getIsAward = (): number => this.state.isAward;
  setIsAward = (isAward: number): void => void (this.state.isAward = isAward);

  getSnatchCount = (): number => this.state.snatchCount;
  setSnatchCount = (count: number): void => void (this.state.snatchCount = count);
  getTotalSnatchCount = (): number => allowed('yabiao_lanjie_max_count');
  getEscortCount = (): number => this.state.escortCount;
  setEscortCount = (count: number): void => void (this.state.escortCount = count);
  getTotalEscortCount = (): number => allowed('yabiao_max_count');
  getChengbiaoCount = (): number => this.state.chengbiaoCount;
  setChengbiaoCount = (count: number): void => void (this.state.chengbiaoCount = count);
  /** The price of ending an escort at once, in gold as the next one. */
  getQuickFinishCost = (): number => allowed('yabiao_quick_finish_cost');
  getRefreshCost = (): number | undefined => GlobalUtil.ins().getPrice('yabiao_refresh_cost');

  getYabiaoLogs = (): readonly ConvoyRecord[] => this.state.logs;
  getYabiaoSideInfos = (): readonly ConvoySideInfo[] => this.state.sideInfos;
  /** The robberies of the cart of the current or the last escort. */
  getOwnRecords = (): ConvoyRecord[] =>
    this.state.logs.filter(({ logType, logTime }) => logType === Kind_Attacked && this.state.startTime > 0 && logTime >= this.state.startTime);
  /** How many of them have taken something. */
  getLanjieCount = (): number => this.getOwnRecords().filter(({ status }) => status !== Status_Repelled).length;

  isRunning = (): boolean => this.state.endTime > 0 && this.state.endTime >= NetTimer.ins().getServerTime();
  getCanConvoy = (): boolean => !this.isRunning() && !this.isRewardWaiting() && this.state.escortCount < this.getTotalEscortCount();
  getCanDrawReward = (): boolean => this.state.endTime > 0 && !this.isRunning();
  isRewardWaiting = (): boolean => this.state.isAward === 0 && this.getCanDrawReward();
  getIsBeiLanjie = (): boolean => this.isRunning() && this.getLanjieCount() > 0;

  getIsDoubleTime = (): boolean => this.state.isDoubleTime;
  /** The HUD points at each double time anew. */
  setIsDoubleTime(flag: boolean): void {
    if (flag && !this.state.isDoubleTime) this.state.tellsDouble = true;
    this.state.isDoubleTime = flag;
  }
  getIsShowDoubleConvoyBtn = (): boolean => this.state.tellsDouble;
  setIsShowDoubleConvoyBtn = (shows: boolean): void => void (this.state.tellsDouble = shows);
  getIsShowBeiLanjieBtn = (): boolean => this.state.tellsLanjie;
  setIsShowBeiLanjieBtn = (shows: boolean): void => void (this.state.tellsLanjie = shows);
}
