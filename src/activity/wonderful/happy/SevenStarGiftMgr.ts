import { Activity_BgSevenStarGift, Activity_KaifuSevenStarGift } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { GiftChainMgr } from '../../base/GiftChainMgr';

/** Which of the seven stars' gifts the player has. */
export class SevenStarGiftMgr extends GiftChainMgr {
  static ins = singleState(() => new SevenStarGiftMgr(Activity_KaifuSevenStarGift, Activity_BgSevenStarGift));
}
