import { SN } from '../../../boot/SN';
import { RewardTableUI } from '../../../common/event/RewardTableUI';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { RewardList } from '../../../common/item/records';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { ItemRenderer, type Label, type Parts } from '../../../platform/ui/controls';
import { cupCfg } from './cupRewards';
import type { BetRewards } from './TXDYBetRewardTipUI';

interface BetReward {
  desc: string;
  rewardDatas: RewardList;
}

/** What all sizes of a bet bring, won and lost. */
export class BetRewardPreviewUI extends RewardTableUI<(BetRewards & { tabType?: undefined }) | void> {
  protected override showTab(): void {
    const { activityId, isAddBet = false } = this.data ?? {};
    const cfg = cupCfg(activityId);
    const told = (key: string, betType: number): string => SN.GS(key).replace('NUM', String(betType));
    const rows = (isAddBet ? cfg.getAddBetIds() : cfg.getBetIds()).flatMap((betType): BetReward[] => [
      { desc: told('txdy_bet_win_row', betType), rewardDatas: isAddBet ? cfg.getAddBetRewardWin(betType) : cfg.getBetRewardWin(betType) },
      { desc: told('txdy_bet_fail_row', betType), rewardDatas: isAddBet ? cfg.getAddBetRewardFail(betType) : cfg.getBetRewardFail(betType) },
    ]);
    this.showRewards(this.rewardScroller, { rows, ir: TXDYBetRewardItem_IR, irsn: 'txdy_bet_rewarditem' });
  }
}

export class TXDYBetRewardItem_IR extends ItemRenderer<BetReward> {
  declare descLabel: Label;
  declare rewardCompList: Parts<ItemCell, 4>;

  protected override onUIComplete(): void {
    this.rewardCompList.forEach((cell, i) => cell.iconImg.aett(() => RewardItemUtil.showItemDetail(this.data.rewardDatas, i)));
  }
  override dataChanged(): void {
    const { desc, rewardDatas } = this.data;
    this.descLabel.text = desc;
    const cells = this.rewardCompList;
    RewardItemUtil.initRewardItem(rewardDatas, cells);
    for (const cell of cells) cell.nameLabel.visible = false;
  }
}
