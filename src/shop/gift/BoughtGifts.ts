import { CommonGiftMgr } from './CommonGiftMgr';

/** The packs of one activity that the player has bought. Two kinds of push tell of them, so they are kept in one place. */
export abstract class BoughtGifts {
  constructor(
    private readonly activityId: number,
    private readonly cfg: () => { getAllIds(): number[] },
  ) {}

  clear(): void {
    this.init([]);
  }
  protected init(ids: readonly number[]): void {
    CommonGiftMgr.ins().initCommonGift(this.activityId, ids);
  }
  protected has(id: number): boolean {
    return CommonGiftMgr.ins().isInCommonGift(this.activityId, id);
  }
  protected hasAll(): boolean {
    return this.cfg()
      .getAllIds()
      .every((id) => this.has(id));
  }
}
