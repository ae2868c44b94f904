import { singleState } from '../../../platform/single';

const makeState = () => ({ redPacketId: 0, name: '', endTime: 0, redbagType: 0 });

/** The packet that came last: of somebody who has recharged, or the first of a shower of wedding candies. */
export class RechargeRedPacketMgr {
  static ins = singleState(() => new RechargeRedPacketMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initRedPacketInfos(redPacketId: number, name: string, endTime: number, redbagType = 0): void {
    this.state = { redPacketId, name, endTime, redbagType };
  }
  getRedPacketId = (): number => this.state.redPacketId;
  getName = (): string => this.state.name;
  /** Server seconds. */
  getEndTime = (): number => this.state.endTime;
  getRedbagType = (): number => this.state.redbagType;
}
