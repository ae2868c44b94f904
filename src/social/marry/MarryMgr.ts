import { singleState } from '../../platform/single';

/** pending: all but the spouse, and who that is */
export class MarryMgr {
  static ins = singleState(() => new MarryMgr());
  hasMate(): boolean {
    return false;
  }
  isMate(_roleId: number): boolean {
    return false;
  }
  /** The highest kind of marriage that the role has held. */
  getMaxMarryId(): number {
    return 0;
  }
  getMateName(): string {
    return '';
  }
  /** Of the house, waiting to be collected. */
  getHouseUpLogTotalExp(): number {
    return 0;
  }
  getRecvFlowerLogCnt(): number {
    return 0;
  }
  getProposalInfoCnt(): number {
    return 0;
  }
  getMarryCardCnt(): number {
    return 0;
  }
  update(_dt: number): void {}
  clear(): void {}
}
