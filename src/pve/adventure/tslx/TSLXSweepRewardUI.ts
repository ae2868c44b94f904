/*
 * Shows the gains of a sweep and then leads on to the choice of buffs. The frame and the confirm
 * button both end in `leave`, so neither way out skips that choice. The gains come in with the
 * panel's data, but the buff stages do not: they are read from the static `SubTSLXUI.buffData`,
 * which has to be set before the player leaves.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { GainTipsNty } from '../../../battle/battleRecord';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { CommonRewardItem3_IR } from '../../../common/item/CommonRewardItem3_IR';
import type { TypedReward } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import { fontTag } from '../../../common/uiRichText';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_XianYu } from '../../../ids/attrTypes';
import { Panel_TSLXBuffUI } from '../../../ids/panels';
import { Sound_RewardPanel } from '../../../ids/sounds';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { GainTipsNty2Reward } from '../../../role/GainReward';
import { SubTSLXUI } from './SubTSLXUI';
import { TSLXMgr } from './TSLXMgr';

const STAGE_COLOUR = '007b09';

/** What a sweep has brought. Then the player chooses on the buff stages that it has passed. */
export class TSLXSweepRewardUI extends PanelUILayer<{ fightType: number; gainTipsNty?: GainTipsNty | null }> {
  readonly pskinName = 'TSLXSweepRewardUISkin';
  declare bgComp: BgComp;
  declare resultGrp: Group;
  declare titleLabel: Label;
  declare coinLabel: Label;
  declare xianyuImg: Image;
  declare xianyuLabel: Label;
  declare rewardScroller: Scroller;
  declare confirmBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp, () => this.leave());
    this.bindTap(this.confirmBtn, () => this.leave());
    this.titleLabel.htmlText = SN.GS('di') + fontTag(STAGE_COLOUR, TSLXMgr.ins().getMaxGuanqiaId()) + SN.GS('guan');
    this.showGains();
    UIUtil.backOutAct(this.resultGrp, 320, 568, 320, 568, 0.3, 300);
    SN.playEffect(Sound_RewardPanel);
  }
  private showGains(): void {
    const { gainTipsNty } = this.data;
    // Without a notice there is no reward either: both labels then show 0 and the list stays
    // empty.
    const reward = gainTipsNty ? GainTipsNty2Reward(gainTipsNty) : undefined;
    this.coinLabel.text = String(reward?.coin ?? 0);
    // An empty list of attribute rewards gives 0 as well, since its first entry is then undefined.
    this.xianyuLabel.text = String(reward?.attr_type_reward[0]?.attr_val ?? 0);
    this.xianyuImg.source = UIUtil.getAttrTypeImg(AttrType_XianYu);
    // coins and points stand in their labels
    const listed = reward && BattleUtil.BattleReward2RewardList({ ...reward, coin: 0, guildContribute: 0, attr_type_reward: [] });
    const layout = new TileLayout({ requestedColumnCount: 4, horizontalGap: 29, verticalGap: 14 });
    this.bindList(this.rewardScroller, {
      dp: new ArrayCollection<TypedReward>(listed ?? []),
      ir: CommonRewardItem3_IR,
      irsn: 'reward_item29',
      layout,
    });
  }
  private leave(): void {
    // Taken before the panel closes, so the choice goes on with this object even if closing puts
    // another value into the static field.
    const { buffData } = SubTSLXUI;
    this.close();
    // A sweep that passed no buff stage has null or a count of 0 here, and ends with this panel.
    if (buffData && buffData.buffGuanqiaCount > 0) openPanel(Panel_TSLXBuffUI, { buffData });
  }
}
