/*
 * Runs the fishing game by hand. A cast is checked, paid and requested; the reply sets the status
 * in FishMgr to Fish_Cast, and from then on update moves the mark along the bar. A pull turns the
 * mark's place into a rate, sends it and shows the fish from the reply, after which the status is
 * Fish_Idle again. The panel follows the status by comparing it each frame with the one it drew
 * last, while counts and scores are redrawn on notices.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import {
  ArrayCollection,
  type Button,
  type Group,
  type Image,
  ItemRenderer,
  type Label,
  type Parts,
  type Scroller,
} from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { hidePaid } from '../../../shop/paid';
import { Area_Blue, Area_Green, FishCfg } from './FishCfg';
import { Fish_Cast, Fish_Idle, FishMgr } from './FishMgr';
import { FishUtil } from './FishUtil';

const RODS = [1, 2, 3];
/** How often the mark crosses the bar in a second; the better fish of the green area are quicker. */
const SPEED: Readonly<Record<number, number>> = { [Area_Blue]: 0.8, [Area_Green]: 1.4 };

interface Rod {
  type: number;
  sel: boolean;
}
export class FishRodItem_IR extends ItemRenderer<Rod> {
  declare selImg: Image;
  declare rodImg: Image;
  declare nameLabel: Label;
  declare costLabel: Label;

  /**
   * Type 1 is the free rod and shows a fixed text; the others show their price in tickets and in
   * gold.
   */
  override dataChanged(): void {
    const { type, sel } = this.data;
    show(sel, this.selImg);
    this.rodImg.source = sel ? FishUtil.getRodImg2(type) : FishUtil.getRodImg(type);
    this.nameLabel.text = FishUtil.getRodName(type);
    const ticket = FishCfg.ins().getTicketCost(type);
    const gold = FishCfg.ins().getCost(type);
    const price = SN.GS('fish_rod_cost').replace('PARAM1', String(ticket)).replace('PARAM2', String(gold));
    this.costLabel.text = type === 1 ? SN.GS('fish_rod_free') : price;
  }
}

/** Fishing: choose a rod and a place, cast, and pull when the mark is in the middle of the bar. */
export class FishActivityUI extends PanelUILayer {
  readonly pskinName = 'fishActivityUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_FISHACTIVITY_onFishingActivityInfoNty, Net.NetMsg_FISHACTIVITY_onFishingActivityPersonalNty];
  declare bgComp: BgComp;
  declare rodScroller: Scroller;
  declare blueBtn: Button;
  declare greenBtn: Button;
  /** The rod, and the qualities that it catches. */
  declare titleImgList: Parts<Image>;
  declare leftLabel: Label;
  declare scoreLabel: Label;
  declare autoLabel: Label;
  declare buyBtn: Button;
  declare barGrp: Group;
  declare markImg: Image;
  declare fishBtn: Button;
  declare catchGrp: Group;
  declare fishImg: Image;
  declare fishNameLabel: Label;
  declare pointsLabel: Label;
  declare rankBtn: Button;
  declare rechBtn: Button;
  declare listBtn: Button;
  declare autoBtn: Button;
  private readonly rods = new ArrayCollection<Rod>();
  /**
   * The area belongs to this panel and starts as blue each time one is created, while the chosen
   * rod is static in FishMgr and outlives it.
   */
  private area = Area_Blue;
  /**
   * Counts crossings of the bar, not seconds. It is not reset by a cast, so the mark goes on from
   * where it stopped.
   */
  private time = 0;
  /**
   * The status drawn last. It keeps refreshStatus from redrawing without a change, and update
   * moves the mark by it.
   */
  private shownStatus = 0;

  private get mgr(): FishMgr {
    return FishMgr.ins();
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const look = { ir: FishRodItem_IR, irsn: 'fish_rod_item', layout: new HorizontalLayout({ gap: 8 }) };
    this.bindList(this.rodScroller, { dp: this.rods, ...look, picked: ({ type }) => this.selRod(type) });
    this.bindTap(this.blueBtn, () => this.selArea(Area_Blue));
    this.bindTap(this.greenBtn, () => this.selArea(Area_Green));
    this.bindTap(this.buyBtn, () => FishUtil.buyCount(this));
    // One button for both steps: the meaning is decided at the tap from the manager's status, so
    // it holds even if the label has not been redrawn yet.
    this.bindTap(this.fishBtn, () => (this.mgr.getFishStatus() === Fish_Cast ? this.pull() : this.cast()));
    this.bindPanel(this.rankBtn, Panel.Panel_FishActivityRankUI);
    this.bindPanel(this.rechBtn, Panel.Panel_FishActivityRechUI);
    hidePaid(this.rechBtn);
    this.bindPanel(this.listBtn, Panel.Panel_FishActivityRewardUI);
    this.bindTap(this.autoBtn, () => this.openAuto());
    show(false, this.catchGrp);
  }
  protected override regDots(): void {
    this.regDot(Badge.FishingRecharge, this.rechBtn);
  }
  protected override refresh(): void {
    // A count below zero is shown as 0; cast treats both alike and offers to buy more.
    this.leftLabel.text = String(Math.max(this.mgr.getLeftCount(), 0));
    this.scoreLabel.text = String(this.mgr.getScore());
    const toAuto = this.mgr.getToAutoCount();
    this.autoLabel.text = toAuto ? SN.GS('fish_to_auto').replace('PARAM1', String(toAuto)) : '';
    this.refreshChoice();
  }
  private refreshChoice(): void {
    // All rows are made anew, so the rod chosen before loses its mark along with the new one
    // gaining it.
    this.rods.replaceAll(RODS.map((type) => ({ type, sel: type === FishMgr.autoFishType })));
    const titles = FishUtil.getTitleImgs(FishMgr.autoFishType);
    this.titleImgList.forEach((img, i) => (img.source = titles[i]!));
    // The chosen area's button is disabled, which also shows the choice.
    this.blueBtn.enabled = this.area !== Area_Blue;
    this.greenBtn.enabled = this.area !== Area_Green;
  }
  /** Chooses a rod, unless a line is in the water. */
  private selRod(type: number): void {
    if (this.mgr.getFishStatus() !== Fish_Cast) FishMgr.autoFishType = type;
    this.refreshChoice();
  }
  /**
   * The area is fixed while the line is in the water, because it sets the speed of the mark and
   * goes into the rate of the pull. A change in between would mix the two areas.
   */
  private selArea(area: number): void {
    if (this.mgr.getFishStatus() !== Fish_Cast) this.area = area;
    this.refreshChoice();
  }

  override update(dt: number): void {
    super.update(dt);
    // Comes first, so that the mark starts or stops in the same frame in which a new status is
    // seen.
    this.refreshStatus();
    if (this.shownStatus !== Fish_Cast) return;
    // With dt in seconds, blue at 0.8 needs 1.25 seconds for one crossing.
    this.time += dt * SPEED[this.area]!;
    // The mark's own width is taken off to keep it inside: on a bar of 300 a mark of 20 runs from
    // 0 to 280.
    this.markImg.x = this.at * (this.barGrp.width - this.markImg.width);
  }
  /**
   * Called every frame and after replies; it does its work only when the status has changed.
   */
  private refreshStatus(): void {
    const status = this.mgr.getFishStatus();
    if (status === this.shownStatus) return;
    this.shownStatus = status;
    tapMeans(this.fishBtn, status);
    show(status === Fish_Cast, this.barGrp);
    this.fishBtn.label = SN.GS(status === Fish_Cast ? 'fish_pull' : 'fish_cast');
    // A new cast clears away the last catch. Other changes leave it alone, so showCatch can call
    // this and then show the fish.
    if (status === Fish_Cast) show(false, this.catchGrp);
  }
  /** The place of the mark that runs to and fro: 0 to 1. */
  private get at(): number {
    // Time 0 gives 0, 0.5 gives 0.5, 1 gives 1, 1.5 gives 0.5 and 2 gives 0 again, so one run
    // there and back takes 2.
    return Math.abs(((this.time + 1) % 2) - 1);
  }

  /**
   * The checks go from the general to the particular: the hours, the activity, then the casts
   * left, where having none leads to buying. The request sits in the callback of payRod, so
   * nothing is sent until that reports how the rod is paid.
   */
  private cast(): void {
    if (!FishUtil.checkInActivityTime()) return;
    if (!this.mgr.isActivityOpen()) return SN.AMTK('fish_act_was_end');
    if (this.mgr.getLeftCount() <= 0) return FishUtil.buyCount(this);
    const type = FishMgr.autoFishType;
    FishUtil.payRod(this, type, (useGold) =>
      this.requestOnce(Net.NetMsg_FISHACTIVITY_StartFishingActivity, FishUtil.toCast(type, useGold), () => this.refreshStatus(), 'cast'),
    );
  }
  private pull(): void {
    // 1 in the middle of the bar, falling evenly to 0 at both ends: a mark at 0.25 or 0.75 gives
    // 0.5.
    const hit = 1 - Math.abs(2 * this.at - 1);
    const rate = FishUtil.toRate(FishMgr.autoFishType, this.area, hit);
    // The rate is fixed at the tap. The mark runs on until the reply changes the status, but that
    // no longer counts.
    this.requestOnce(Net.NetMsg_FISHACTIVITY_EndFishingActivity, { rate }, ({ fishId }) => this.showCatch(fishId), 'pull');
  }
  private showCatch(id: number): void {
    const cfg = FishCfg.ins();
    // Has to come before refreshStatus, which then hides the bar and turns the button back into a
    // cast.
    this.mgr.setFishStatus(Fish_Idle);
    this.refreshStatus();
    // An id of 0 means no fish to show: the group stays hidden, though its parts are still filled
    // in below.
    show(id > 0, this.catchGrp);
    this.fishImg.source = cfg.getFishBigIcon(id);
    this.fishNameLabel.text = cfg.getFishName(id);
    this.fishNameLabel.textColor = FishUtil.getTextColor(cfg.getQuality(id));
    this.pointsLabel.text = `+${cfg.getFishPoints(id)}`;
  }
  private openAuto(): void {
    // While casts are still missing, a tip tells how many; at 0 the panel opens. Only the area is
    // handed over, as the rod is shared through FishMgr.
    const toAuto = this.mgr.getToAutoCount();
    if (toAuto) SN.AMT(SN.GS('fish_to_auto').replace('PARAM1', String(toAuto)));
    else openPanel(Panel.Panel_FishAutoUI, { area: this.area });
  }
}
