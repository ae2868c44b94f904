import { singleState } from '../../../platform/single';

/** The gifts of the seven stars. pending: what the player has taken of them */
export class SevenStarGiftMgr {
  static ins = singleState(() => new SevenStarGiftMgr());
  clear(): void {}
  getGiftIds = (): readonly number[] => [];
}
