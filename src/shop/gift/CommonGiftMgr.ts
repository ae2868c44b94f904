import { PerActivity } from '../../activity/base/PerActivity';
import { singleState } from '../../platform/single';

/** The packs that the player has bought of gift activities, one entry for each purchase. pending: whether all are bought, by their tables */
export class CommonGiftMgr {
  static ins = singleState(() => new CommonGiftMgr());
  private readonly bought = new PerActivity((): readonly number[] => []);

  clear(): void {
    this.bought.clear();
  }
  initCommonGift(activityId: number, ids: readonly number[]): void {
    this.bought.set(activityId, ids);
  }
  isInCommonGift = (activityId: number, id: number): boolean => this.bought.get(activityId).includes(id);
  isGetAllCommonGift(_activityId: number): boolean {
    return false;
  }
}
