/*
 * Shows the prizes of a wheel draw and lets the player draw again from the same panel. A reply
 * goes through showLuck into the list, and a further draw sends its own reply there too, with the
 * same activity and plan.
 */
import type { ItemRecord } from '../../../common/item/records';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { listPrizes } from '../../base/draw/listPrizes';
import type { Messages } from '../../../ids/messages';
import { NetMsg_QUANMINLUCK_QuanminLottery } from '../../../ids/netMessages';
import { Panel_QuanminLuckGetRewardUI } from '../../../ids/panels';
import { DrawAgainUI } from '../../base/draw/DrawAgainUI';
import { drawOnce } from '../../base/draw/Playback';
import { TreasureGetReward_IR } from '../../base/draw/TreasureGetReward_IR';
import { QuanminLuckCfg } from './QuanminLuckCfg';

interface Luck {
  activityId: number;
  planId: number;
}

/** Lists what a draw has won. */
export function showLuck({ activityId, planId }: Luck, { gainTips }: Messages['QuanminLotteryRes']): void {
  // A reply without gain tips opens no list.
  if (!gainTips) return;
  const gainTipsNty = RewardItemUtil.getItemListByAwardTips(gainTips);
  listPrizes(Panel_QuanminLuckGetRewardUI, { activityId, planId, gainTipsNty });
}

export class QuanminGetRwItem_IR extends TreasureGetReward_IR {}

/** The prizes of the wheel that the whole server shares, from where the player can draw again for gold. */
export class QuanminLuckGetRewardUI extends DrawAgainUI<Luck & { gainTipsNty: readonly ItemRecord[] }> {
  protected override readonly ir = QuanminGetRwItem_IR;

  protected priceOf(count: number): number | undefined {
    const price = QuanminLuckCfg.ins().getOneLuckCostNum(this.data.planId, count);
    // The config says -1 for no price; the base class is given undefined instead, so -1 is not
    // taken for a sum.
    return price < 0 ? undefined : price;
  }
  protected ask(times: number): void {
    // Kept for the reply, so that its list belongs to the activity that was asked, whatever data
    // the panel holds by then.
    const luck = this.data;
    drawOnce(NetMsg_QUANMINLUCK_QuanminLottery, { actId: luck.activityId, times }, (drawn) => showLuck(luck, drawn));
  }
}
