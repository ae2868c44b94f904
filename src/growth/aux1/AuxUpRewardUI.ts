/*
 * Lists the rewards of one growth line at a time, with a row of tabs to change the line. Two
 * collections are bound to their scrollers once, and `refresh` refills both from `auxType`. A tap
 * on a tab changes that field and calls `refresh` itself. The messages in `redrawsOn` are there
 * for changes that come from the server.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { claimRows } from '../../common/claim/GoalLine';
import { NetMsg_AUX_AuxUpgradeGift, NetMsg_AUX_onAuxInfoNty, NetMsg_AUX_onAuxUpgradeNty } from '../../ids/netMessages';
import { revealRow } from '../../common/uiScroll';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { AuxTypeItem_IR } from './AuxTypeItem_IR';
import { AuxUtil } from './AuxUtil';
import { type StageRewards, stageRewards } from './stageRewards';
import { Upgrade_rewardItem_IR } from './Upgrade_rewardItem_IR';

/** What the stages of the growth lines are rewarded with, a tab for each line. */
export class AuxUpRewardUI extends PanelUILayer<{ auxType: number }> {
  readonly pskinName = 'auxUpRewardUISkin';
  protected override readonly redrawsOn = [NetMsg_AUX_AuxUpgradeGift, NetMsg_AUX_onAuxInfoNty, NetMsg_AUX_onAuxUpgradeNty];
  declare bgComp?: BgComp;
  declare typeScroller: Scroller;
  declare rewardScroller: Scroller;
  /**
   * Starts as the line the panel was opened with and then follows the tabs, while `data` keeps the
   * first choice.
   */
  private auxType = this.data.auxType;
  /**
   * Lines without a single reward id get no tab. The list is made once for each panel, so tabs
   * keep their places while it is open.
   */
  private readonly lines = AuxUtil.getAuxTypeList().filter((auxType) => stageRewards(auxType).ids().length);
  private readonly types = new ArrayCollection<{ id: number; sel: boolean }>();
  private readonly rows = new ArrayCollection<{ line: StageRewards; id: number }>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const picked = ({ id }: { id: number }): void => this.selType(id);
    this.bindList(this.typeScroller, {
      dp: this.types,
      ir: AuxTypeItem_IR,
      irsn: 'aux_typeitem01',
      layout: new HorizontalLayout({ gap: 6 }),
      picked,
    });
    this.bindList(this.rewardScroller, { dp: this.rows, ir: Upgrade_rewardItem_IR, irsn: 'upgrade_rewarditem01' });
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    revealRow(this.typeScroller, this.lines.indexOf(this.auxType), this.lines.length);
  }
  protected override refresh(): void {
    // The tab rows are built anew each time because `sel` is stored in them; it is true just for
    // the row whose id equals `auxType`.
    this.types.source = this.lines.map((id) => ({ id, sel: id === this.auxType }));
    this.rows.source = claimRows(stageRewards(this.auxType));
  }
  private selType(auxType: number): void {
    this.auxType = auxType;
    this.refresh();
  }
}
