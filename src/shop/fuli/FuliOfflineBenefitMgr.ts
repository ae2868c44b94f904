import { singleState } from '../../platform/single';

/** Whether the server was asked in this log-in what the role earned while it was away. */
export class FuliOfflineBenefitMgr {
  static ins = singleState(() => new FuliOfflineBenefitMgr());
  private hasReqOfflineBenefit = false;

  getHasReqOfflineBenefitFlag = (): boolean => this.hasReqOfflineBenefit;
  setHasReqOfflineBenefitFlag = (flag: boolean): void => void (this.hasReqOfflineBenefit = flag);
  clear(): void {
    this.hasReqOfflineBenefit = false;
  }
}
