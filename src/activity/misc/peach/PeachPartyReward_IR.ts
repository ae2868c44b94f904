/*
 * Draws one reward for picking as a single item cell with a dot, and decides at each tap whether
 * it is claimed or only previewed. The dot and the tap both ask PeachPartyMgr, so they follow the
 * same rule. This class doesn't subscribe to the peach info, so its owner calls refreshDot when
 * new info has come.
 */
import { requestOnce } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { bindTap } from '../../../boot/touch';
import { fillMarkup } from '../../../common/fillMarkup';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { openPanel } from '../../../common/openPanel';
import { NetMsg_ACTIVITY_ActivityGet } from '../../../ids/netMessages';
import { Panel_FireworksGiftPreViewUI } from '../../../ids/panels';
import { Component, type Image } from '../../../platform/ui/controls';
import type { TimesReward } from './PeachPartyCfg';
import { PeachPartyMgr } from './PeachPartyMgr';

/** A reward on the strip: a tap takes it, or shows what is in it. */
export class PeachPartyReward_IR extends Component {
  declare rewardItem: ItemCell;
  declare dotImg: Image;

  constructor(private readonly row: TimesReward) {
    super();
    this.skinName = 'reward_pointitem';
  }
  protected override onUIComplete(): void {
    const { rewardItem } = this;
    // The cell shows only the first entry of display; the preview opened by a tap gets the whole
    // list.
    RewardItemUtil.initRewardItem(this.row.display.slice(0, 1), [rewardItem]);
    show(false, rewardItem.nameLabel, rewardItem.lvLabel2);
    bindTap(rewardItem, () => this.onTap(), true);
    this.refreshDot();
  }
  refreshDot(): void {
    show(PeachPartyMgr.ins().isGiftCanGet(this.row), this.dotImg);
  }
  private onTap(): void {
    const { id, times, display } = this.row;
    // Asked anew at the tap, so a reward that is taken already, or still short of its times, falls
    // through to the preview.
    if (PeachPartyMgr.ins().isGiftCanGet(this.row))
      return requestOnce(NetMsg_ACTIVITY_ActivityGet, { activityId: PeachPartyMgr.ins().getActivityId(), cfgId: id });
    openPanel(Panel_FireworksGiftPreViewUI, { rewardData: display, tipsTxt: fillMarkup(SN.GS('n_peachparty_tiptxt1'), [times]) });
  }
}
