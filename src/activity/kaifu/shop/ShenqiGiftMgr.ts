import { TakenList } from '../../../common/claim/TakenList';
import { singleState } from '../../../platform/single';
import { ShenqiGiftCfg } from './ShenqiGiftCfg';

/** The packs around the divine artifacts that the player has bought. */
export class ShenqiGiftMgr {
  static ins = singleState(() => new ShenqiGiftMgr());
  private readonly gifts = new TakenList();

  clear(): void {
    this.gifts.clear();
  }
  initShenqiGift(ids: readonly number[]): void {
    this.gifts.init(ids);
  }
  isInShenqiGift = (id: number): boolean => this.gifts.has(id);
  /** The player has bought all packs of the current plan; so too when it has none. */
  isGetAllShenqiGift = (): boolean => this.gifts.hasAll(ShenqiGiftCfg.ins().getAllIds());
}
