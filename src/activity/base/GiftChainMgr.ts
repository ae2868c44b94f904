import { TakenList } from '../../common/claim/TakenList';
import { timeOf } from './ActivityTimes';

/** Gifts that cost money; the big one comes with them. */
export const PAID_GIFTS = 7;

/** Which gifts of a chain the player has. It runs with the server's opening or at any later time, with a list for each; the opening goes first. */
export abstract class GiftChainMgr {
  private readonly giftIdsKf = new TakenList();
  private readonly giftIdsBg = new TakenList();

  constructor(
    private readonly ofOpening: number,
    private readonly ofLater: number,
  ) {}
  clear(): void {
    this.giftIdsKf.clear();
    this.giftIdsBg.clear();
  }
  initGiftInfoKF = (ids: readonly number[]): void => this.giftIdsKf.init(ids);
  initGiftInfoBG = (ids: readonly number[]): void => this.giftIdsBg.init(ids);
  /** The activity that runs, 0 for none. */
  getActivityId = (): number => [this.ofOpening, this.ofLater].find((id) => timeOf(id)) ?? 0;
  /** The gifts of the running activity. */
  getGiftIds(): readonly number[] {
    const activityId = this.getActivityId();
    if (activityId === this.ofOpening) return this.giftIdsKf.all();
    return activityId ? this.giftIdsBg.all() : [];
  }
  isGot = (giftId: number): boolean => this.getGiftIds().includes(giftId);
  /** All other gifts are bought, and the big one is still to be claimed. */
  isBigGiftDue = (): boolean => this.getGiftIds().length === PAID_GIFTS;
}
