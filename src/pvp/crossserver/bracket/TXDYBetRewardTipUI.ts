import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import type { RewardList } from '../../../common/item/records';
import { fontTag } from '../../../common/uiRichText';
import { Activity_KuafuTTBZ } from '../../../ids/activities';
import { escapeText } from '../../../platform/text/markup';
import type { Label } from '../../../platform/ui/controls';
import { cupCfg } from './cupRewards';

export interface BetRewards {
  /** The event; if left out, the tournament of all servers. */
  activityId?: number;
  /** Whether the tip is about a raised bet. */
  isAddBet?: boolean;
}

const listed = (rewards: RewardList): string => {
  const cfg = BagCfg.ins();
  return rewards
    .map(([id, count]) => fontTag(cfg.getItemQualityColorDCBGStr(id), `${escapeText(cfg.getItemName(id))}*${count}`))
    .join(SN.GS('dunhao'));
};

/** What one size of a bet brings, won or lost. */
export class TXDYBetRewardTipUI extends PanelUILayer<BetRewards & { bet_type: number }> {
  readonly pskinName = 'TXDYBetRewardTipUISkin';
  declare winDescLabel: Label;
  declare failDescLabel: Label;
  declare winLabel: Label;
  declare failLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const { bet_type, activityId, isAddBet = false } = this.data;
    const cfg = cupCfg(activityId);
    const isRaise = isAddBet && activityId !== Activity_KuafuTTBZ;
    if (isRaise) {
      this.winDescLabel.text = SN.GS('txdy_add_bet_reward_win');
      this.failDescLabel.text = SN.GS('txdy_add_bet_reward_fail');
    }
    this.winLabel.htmlText = listed(isRaise ? cfg.getAddBetRewardWin(bet_type) : cfg.getBetRewardWin(bet_type));
    this.failLabel.htmlText = listed(isRaise ? cfg.getAddBetRewardFail(bet_type) : cfg.getBetRewardFail(bet_type));
  }
}
