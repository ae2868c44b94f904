import { singleState } from '../../../platform/single';
import { LuckyBoxCfg } from './LuckyBoxCfg';

/** The boxes that were opened today. */
export class LuckyBoxMgr {
  static ins = singleState(() => new LuckyBoxMgr());
  private _boxNum = 0;
  private posArr: readonly number[] = [];

  clear(): void {
    this._boxNum = 0;
    this.posArr = [];
  }
  setBoxNum(count: number): void {
    this._boxNum = count;
  }
  setPos(places: readonly number[]): void {
    this.posArr = places;
  }
  getBoxNum = (): number => this._boxNum;
  isGot = (place: number): boolean => this.posArr.includes(place);
  /** One of today's boxes has brought the item. */
  hasItemGot = (itemId: number): boolean => LuckyBoxCfg.ins().getAllRewardIds(this._boxNum).includes(itemId);
}
