/*
 * Shows the progress of the idle waves and the rewards they lead to. The start button asks the
 * server for waves, the server's push updates LilianGuajiMgr, and redrawsOn makes that push redraw
 * the panel. Nothing is counted here: refresh takes the wave from the manager and the upper limit
 * from LilianGuajiCfg.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { claimRows } from '../../common/claim/GoalLine';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { standOwnFigure } from '../../common/model/ownFigure';
import { openPanel } from '../../common/openPanel';
import { RewardType_Guaji } from '../../common/reward/rewardKinds';
import { Badge } from '../../ids/badges';
import { NetMsg_LILIAN_GuajiWave, NetMsg_LILIAN_onGuajiInfoNty } from '../../ids/netMessages';
import { Panel_CommonRewardUI, Panel_LilianRetrieveUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Group, type Label, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { LilianGuajiCfg } from './LilianGuajiCfg';
import { guajiRewards } from './lilianReady';
import { LilianGuajiMgr } from './waves';

/** Waves that the role fights while the player is idle, for three rewards one after the other. */
export class SubGuajiLilianUI extends PanelUILayer {
  readonly pskinName = 'subGuajiLilianUISkin';
  protected override readonly redrawsOn = [NetMsg_LILIAN_onGuajiInfoNty];
  declare mcGrp: Group;
  declare waveLabel: Label;
  declare waveBar: ProgressBar;
  declare rewardScroller: Scroller;
  declare startBtn: Button;
  declare previewBtn: Button;
  declare retrieveBtn: Button;
  private readonly rewards = new ArrayCollection();

  protected override initCommon(): void {
    // standOwnFigure returns a function, and the second pair of brackets runs it; without them no
    // figure would be set up here.
    standOwnFigure(this.mcGrp)();
    const layout = new VerticalLayout({ gap: 8 });
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: ClaimRow_IR, irsn: 'claimStripRowSkin', layout });
    this.bindTap(this.startBtn, () => this.requestMsg(NetMsg_LILIAN_GuajiWave, undefined));
    // nextReward is read inside the handler, so the preview follows rewards drawn since the panel
    // was opened.
    this.bindTap(this.previewBtn, () => openPanel(Panel_CommonRewardUI, { rewardType: RewardType_Guaji, rewardId: this.nextReward }));
    this.bindPanel(this.retrieveBtn, Panel_LilianRetrieveUI);
  }
  private get nextReward(): number {
    // Capped at the last reward: index 0 gives 1, index 2 gives 3, and index 3 would give 4 but
    // stays at 3.
    return Math.min(LilianGuajiMgr.ins().getRewardIndex() + 1, LilianGuajiCfg.ins().getMaxIndex());
  }
  protected override regDots(): void {
    this.regDot(Badge.LilianRetrieve, this.retrieveBtn);
  }
  protected override refresh(): void {
    const wave = LilianGuajiMgr.ins().getWave();
    const most = LilianGuajiCfg.ins().getMaxRing();
    this.waveLabel.text = `${wave}/${most}`;
    this.waveBar.maximum = most;
    this.waveBar.value = wave;
    // At 300/300 there is nothing left to start, so the button goes off.
    this.startBtn.enabled = wave < most;
    // Built anew on each redraw, so that the rows follow the current claim state.
    this.rewards.source = claimRows(guajiRewards);
  }
}
