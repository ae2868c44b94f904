/*
 * Shows the festival's total recharge goals as a strip of boxes, with the chosen box drawn large
 * beside its rewards. The strip's selected id is the one shared piece of state: refresh sets it
 * up, a tap changes it, and both the large box and the claim read it. Whether a goal is locked,
 * ready or taken comes from the same line that the rows, the page and the progress list use. A
 * claim is sent to the server, and the page redraws when the activity's messages arrive.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { showClaim } from '../../../common/claim/showClaim';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { fillMarkup } from '../../../common/fillMarkup';
import { Activity_FestivalRecharge } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onHolidayTotalRechargeNty } from '../../../ids/netMessages';
import { Panel_CustomDescScrollerUI } from '../../../ids/panels';
import type { Button, Image, Label, Scroller } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { ActivityMgr } from '../../base/ActivityMgr';
import { FestivalRechargeCfg } from './FestivalRechargeCfg';
import { QixiBigGiftUtil } from './QixiBigGiftUtil';
import { totalRecharges } from './totalRecharges';

interface Tier {
  /** A row of the table. */
  id: number;
  sel: boolean;
  /** The place in the list, from 0. */
  index: number;
}
/**
 * Taken as the module loads, so totalRecharges must be filled by then.
 */
const { line } = totalRecharges[Activity_FestivalRecharge]!;
/**
 * A row without an amount reads as 0.
 */
const goalText = (id: number): string => fillMarkup(SN.GS('qixi_totalrech_totalrech'), [String(FestivalRechargeCfg.ins().getRechargeMoney(id) ?? 0)]);

/** A box with what a recharged amount brings. */
export class QixiRechargItem_IR extends PanelRow<Tier> {
  declare infoLabel: Label;
  declare descLabel: Label;
  declare iconImg: Image;
  declare selImg: Image;
  declare hasDrawImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel, index } = this.data;
    // Places count from 0, but the boxes are numbered from 1 for the player.
    this.infoLabel.text = fillMarkup(SN.GS('qixi_totalrech_dang'), [String(index + 1)]);
    this.descLabel.text = goalText(id);
    this.iconImg.source = QixiBigGiftUtil.getBoxUrl(FestivalRechargeCfg.ins().getDegree(id));
    this.selImg.visible = sel;
    this.hasDrawImg.visible = line.state(id) === 'taken';
    this.dotImg.visible = line.state(id) === 'ready';
  }
}

/** The rewards for all that is recharged during a festival, each in a box. */
export class SubQixiBigGiftUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subQixiBigGiftUISkin';
  /** Redraws with a new day, which has boxes of its own. */
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onHolidayTotalRechargeNty];
  declare timeTickLabel: Label;
  declare totalDesLabel: Label;
  /** Opens the list of all boxes with what is missing. */
  declare progressLabel: Label;
  declare giftScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare boxImg: Image;
  declare descLabel: Label;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg: Image;
  declare goRechargeBtn: Button;
  private strip!: IconStrip<Tier>;

  protected override initCommon(): void {
    const { giftScroller: scroller, preBtn, nextBtn } = this;
    this.strip = new IconStrip(this, {
      scroller,
      preBtn,
      nextBtn,
      ir: QixiRechargItem_IR,
      irsn: 'qixi_rechargeitem',
      // The place is looked up in the current list each time, as a new day can bring other ids.
      item: (id, sel) => ({ id, sel, index: line.ids().indexOf(id) }),
      picked: (id) => this.select(id),
      lit: (id) => line.state(id) === 'ready',
    });
    this.bindTap(this.goRechargeBtn, VipUtil.openRechargeUI);
    this.bindTap(this.drawBtn, () => this.draw());
    // The lines are built at the tap, so the list shows the amounts and states of that moment.
    this.bindLink(this.progressLabel, () => openPanel(Panel_CustomDescScrollerUI, { data: progressLines() }));
  }
  protected override refresh(): void {
    const ids = line.ids();
    // Picks the first box that can be claimed, else the first still locked, else the last, and 0
    // for an empty list. With the states taken, locked, ready it is the third box, with taken,
    // locked, locked the second.
    const next = ids.find((id) => line.state(id) === 'ready') ?? ids.find((id) => line.state(id) === 'locked') ?? ids.at(-1) ?? 0;
    // A box that the player picked stays chosen through redraws while it is still listed; only
    // otherwise does the page choose by itself.
    this.strip.show(ids, ids.includes(this.strip.selected) ? this.strip.selected : next);
    this.totalDesLabel.text = ActivityMgr.ins().getFestivalRmb() + SN.GS('yuan');
    this.countdown(this.timeTickLabel, act(Activity_FestivalRecharge).endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
    // Comes after the strip is shown, because the box is drawn from the strip's selected id.
    this.refreshBox();
  }
  /**
   * Redraws only the large box; the goals themselves have not changed.
   */
  private select(id: number): void {
    this.strip.selected = id;
    this.refreshBox();
  }
  private refreshBox(): void {
    const id = this.strip.selected;
    this.boxImg.source = QixiBigGiftUtil.getBigBoxUrl(FestivalRechargeCfg.ins().getDegree(id));
    this.descLabel.text = goalText(id);
    rewardStrip(this.rewardScroller, line.reward(id), { irsn: 'reward_auxitem08', ir: RewardAuxItem_IR, gap: 8, centre: [5, 84, 8] });
    // The recharge button takes the place of the claim button while the goal is not reached.
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg, notYet: this.goRechargeBtn, dot: this.dotImg }, line.state(id), true);
  }
  private draw(): void {
    // Claims the box that is selected at the moment of the tap. Nothing is marked as taken here;
    // that waits for the redraw.
    this.requestOnce(NetMsg_ACTIVITY_ActivityGet, { activityId: Activity_FestivalRecharge, cfgId: this.strip.selected });
  }
}

/**
 * Defined below the class that uses it, which works because it is called only at a tap, long after
 * the module has loaded.
 */
const progressLines = (): { contentText: string; progressText: string; isGot: boolean }[] => {
  const rmb = ActivityMgr.ins().getFestivalRmb();
  return line.ids().map((id) => {
    const need = FestivalRechargeCfg.ins().getRechargeMoney(id) ?? 0;
    // The amount is capped at the goal: with 50 recharged, a goal of 30 reads "30/30" and one of
    // 100 reads "50/100". A reached goal counts as got even while its reward is still unclaimed.
    return { contentText: goalText(id), progressText: `${Math.min(rmb, need)}/${need}`, isGot: line.state(id) !== 'locked' };
  });
};
