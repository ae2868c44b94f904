import { Activity_BgRainbowGift, Activity_KaifuRainbowGift } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { GiftChainMgr } from '../../base/GiftChainMgr';

/** Which gifts of the rainbow the player has. */
export class RainbowGiftMgr extends GiftChainMgr {
  static ins = singleState(() => new RainbowGiftMgr(Activity_KaifuRainbowGift, Activity_BgRainbowGift));
}
