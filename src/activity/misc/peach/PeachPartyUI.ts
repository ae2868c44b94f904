/*
 * Runs the panel of the peach tree. initCommon reads the plan once and then fills the prices and
 * builds the reward strip from it, so planId must be set before either. When peach info is pushed,
 * refresh redraws grades, free fertilizing, progress and dots from PeachPartyMgr. Taps on peaches
 * change only the local peachIndex, and the buttons for fertilizing and picking only send
 * requests; nothing is counted ahead here, so the tree changes on screen when the push arrives.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { bindArrows } from '../../../common/lists/PreAndNextBtn';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as Net from '../../../ids/netMessages';
import { Panel_FireworksGiftPreViewUI } from '../../../ids/panels';
import type { SceneNode } from '../../../platform/SceneNode';
import { type Button, type Group, type Image, Label, type Parts, type ProgressBar, type Scroller } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import type { PeachCell } from './PeachCell';
import { PeachPartyCfg } from './PeachPartyCfg';
import { peachParty, PeachPartyMgr } from './PeachPartyMgr';
import { PeachPartyReward_IR } from './PeachPartyReward_IR';
import { leaveWith } from '../../base/leaveWith';

/** Pixels of the strip for one pick, and behind the last reward. */
const unitW = 1.7;
const ROOM = 50;
const BAR_ROOM = 10;
const NUMBER = { size: 18, textColor: 0xffffff, stroke: 1, strokeColor: 0x303030, verticalCenter: 0 };
const FULL = 100;
/**
 * Sent in place of a peach's index to pick them all at once; real indexes start at 0, so the two
 * can't be confused.
 */
const ALL = -1;

/** A tree of eight peaches: fertilizing ripens them, and picking them brings rewards. */
export class PeachPartyUI extends PanelUILayer {
  readonly pskinName = 'peachPartyUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_PEACHPARTY_onPeachUserInfoMsg];
  declare bgComp: BgComp;
  declare timeLabel: Label;
  declare peachList: Parts<PeachCell, 8>;
  declare previewBtn: Button;
  declare fertilizeBtn: Button;
  declare freeLabel: Label;
  declare fertilizePriceImg: Image;
  declare fertilizePriceLabel: Label;
  declare pickBtn: Button;
  declare pickPriceLabel: Label;
  declare oneKeyPickBtn: Button;
  declare oneKeyPickPriceLabel: Label;
  declare pickLabel: Label;
  declare rewardScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  /** The strip of rewards, with how far the player is and the picks that each of them takes. */
  declare rewardGrp: Group;
  declare pickBar: ProgressBar;
  declare textGrp: Group;
  private planId = 0;
  private peachIndex = 0;
  private rewards: PeachPartyReward_IR[] = [];

  private get maxPick(): number {
    return PeachPartyCfg.ins().getMaxPickCount(this.planId);
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, peachParty());
    this.planId = PeachPartyMgr.ins().getPlanId();
    this.peachList.forEach((peach, i) => this.bindTap(peach, () => this.select(i)));
    this.bindTap(this.previewBtn, () => this.preview());
    this.bindTap(this.fertilizeBtn, () => this.fertilize());
    this.bindTap(this.pickBtn, () => this.pick(this.peachIndex));
    this.bindTap(this.oneKeyPickBtn, () => this.pick(ALL));
    this.showPrices();
    this.initStrip();
    this.countdown(this.timeLabel, peachParty().endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
  private showPrices(): void {
    const cfg = PeachPartyCfg.ins();
    // A price that the table lacks leaves its label empty instead of printing "undefined".
    this.fertilizePriceLabel.text = String(cfg.getFertilizationPriceByPlan(this.planId) ?? '');
    this.pickPriceLabel.text = String(cfg.getPickPriceByPlan(this.planId) ?? '');
    this.oneKeyPickPriceLabel.text = String(cfg.getOneKeyPickPriceByPlan(this.planId) ?? '');
  }
  private initStrip(): void {
    // With the last reward at 60 picks the strip is 1.7 * 60 = 102 long, the group 152 wide and
    // the bar 112.
    const length = unitW * this.maxPick;
    this.rewardScroller.scrollPolicyV = 'off';
    bindArrows(this, this.preBtn, this.nextBtn, this.rewardScroller);
    this.rewardGrp.width = length + ROOM;
    this.pickBar.width = length + BAR_ROOM;
    // Centres a part on its share of the strip: 10 of 60 picks gives 17, less half the width of
    // the part. That width must be known by now, so labels get their text before they are placed.
    // The min keeps a part from standing past the end.
    const place = (part: SceneNode, times: number): void => void (part.x = Math.min(times / this.maxPick, 1) * length - part.width / 2);
    this.rewards = PeachPartyCfg.ins()
      .getTimeRewardCnf(this.planId)
      .map((row) => {
        const reward = this.rewardGrp.addChild(new PeachPartyReward_IR(row));
        reward.buildSkin(); // it has no width before
        place(reward, row.times);
        place(this.textGrp.addChild(withProps(new Label(), { ...NUMBER, text: String(row.times) })), row.times);
        return reward;
      });
  }

  protected override refresh(): void {
    const mgr = PeachPartyMgr.ins();
    const free = mgr.getPeachFreeFertilizationTimes();
    show(free > 0, this.freeLabel);
    show(free <= 0, this.fertilizePriceImg, this.fertilizePriceLabel);
    this.freeLabel.text = SN.GS('n_peachparty_tiptxt2') + free + SN.GS('ci');
    // Only the places named in the info are redrawn, and one beyond the eight cells is skipped;
    // with an empty list the cells stay as they are.
    for (const { ck, cv } of mgr.getPeachsInfo()) this.peachList[ck]?.showGrade(cv);
    // What a tap means here is whether it is free: once the last free one is used, a quick further
    // tap that was meant to be free doesn't spend the price.
    tapMeans(this.fertilizeBtn, free > 0);
    for (const button of [this.pickBtn, this.oneKeyPickBtn]) tapMeans(button, mgr.getNowPickCount()); // where one is picked, one grows that is worth the least
    // Marks the chosen peach again without moving the choice; before any tap that is the peach at
    // place 0.
    this.select(this.peachIndex);
    this.refreshPicks(mgr.getNowPickCount());
    for (const reward of this.rewards) reward.refreshDot();
  }
  private refreshPicks(picks: number): void {
    // Reaching the maximum exactly counts as full. 75 picks of 60 set the bar to 100 of 100, while
    // the label still says 75.
    const isFull = picks >= this.maxPick;
    this.pickLabel.text = String(picks);
    withProps(this.pickBar, isFull ? { maximum: FULL, value: FULL } : { maximum: this.maxPick, value: picks });
  }
  private select(index: number): void {
    this.peachIndex = index;
    this.peachList.forEach((peach, i) => peach.select(i === index));
  }

  private preview(): void {
    const rewardData = PeachPartyCfg.ins().getLastLvRewardByPlan(this.planId);
    openPanel(Panel_FireworksGiftPreViewUI, { rewardData, tipsTxt: SN.GS('n_peachparty_tiptxt3') });
  }
  private fertilize(): void {
    const mgr = PeachPartyMgr.ins();
    // Before the first push the list of peaches is empty and counts as all ripe, so a tap then
    // shows the text and sends nothing.
    if (mgr.isAllPeachMaxLv()) SN.AMTK('n_peachparty_tiptxt4');
    else this.requestOnce(Net.NetMsg_PEACHPARTY_Fertilization, undefined);
  }
  private pick(index: number): void {
    this.requestOnce(Net.NetMsg_PEACHPARTY_PickPeach, { index });
  }
}
