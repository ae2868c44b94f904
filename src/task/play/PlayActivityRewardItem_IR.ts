import { CommonRewardItem2_IR } from '../../common/item/rewardCells';

/** What a daily event brings. */
export class PlayActivityRewardItem_IR extends CommonRewardItem2_IR {}
