import { BattleUtil } from '../battle/BattleUtil';
import { BagCfg } from '../common/item/BagCfg';
import { openPanel } from '../common/openPanel';
import { getQualityColorLCBG } from '../common/uiQuality';
import { NetMsg_DUNGEON_onDungeonAward } from '../ids/netMessages';
import { Panel_CommonRewardUI } from '../ids/panels';
import { clamp } from '../platform/math';
import type { Button, Group, Label, Parts, ProgressBar, ToggleButton } from '../platform/ui/controls';
import type { StageTowerCfg } from './StageTowerCfg';
import { firstOf, STAGES_PER_PAGE, TowerTab } from './TowerTab';
import type { BoxCell, StageCell } from './towerCells';

/** The part of the page's bar that one box stands for. */
const THIRD = 100 / STAGES_PER_PAGE;

/** A tower with boxes that open with the stages passed, three to a page, and an item on show that the next stage is about. */
export abstract class BoxTowerTab extends TowerTab {
  declare bossCompList: Parts<StageCell, 3>;
  declare boxCompList: Parts<BoxCell, 3>;
  declare guanqiaLabelList: Parts<Label, 3>;
  declare guanqiaBar: ProgressBar;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare sweepBtn: Button;
  declare autoChallengeBtn: ToggleButton;
  declare rewardGrp: Group;
  declare writingLabel1: Label;
  declare writingLabel2: Label;
  declare mcGrp: Group;
  /** The stage to fight next, and the highest passed. */
  protected curGuanqia = 0;
  protected maxGuanqia = 0;
  /** The page of boxes that is shown, and the first and last that can be. */
  protected index = 1;
  protected minIndex = 1;
  protected maxIndex = 1;

  protected abstract get cfg(): StageTowerCfg;
  /** The kind of reward by which a panel shows what is in a box. */
  protected abstract readonly rewardType: number;
  protected abstract isGot(boxId: number): boolean;
  protected abstract refreshCurStatus(): void;
  protected abstract refreshIndex(): void;
  /** The first and the last box that belong to what is shown. */
  protected abstract get boxes(): readonly [first: number, last: number];
  /** How many boxes the last page has. */
  protected abstract get lastPageBoxes(): number;
  protected abstract boxText(boxId: number): string;
  protected abstract refreshMcGrp(itemId: number): void;

  protected get autoToggle(): ToggleButton {
    return this.autoChallengeBtn;
  }
  protected get nextStage(): number {
    return clamp(this.curGuanqia, 1, Math.max(this.cfg.getMaxId(), 1));
  }
  /** The next stage was passed before, so it can be swept. */
  protected get canSweep(): boolean {
    return this.maxGuanqia > 0 && this.maxGuanqia >= this.curGuanqia;
  }
  /** The last box that is reached. */
  protected get reached(): number {
    return this.cfg.getAwardIdByMaxGuanqia(this.maxGuanqia);
  }

  private get isFinished(): boolean {
    return this.curGuanqia > this.cfg.getMaxId();
  }
  protected override challenge(): boolean {
    return !this.isFinished && super.challenge();
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.preBtn, () => this.onPreOrNextBtnTab(-1));
    this.bindTap(this.nextBtn, () => this.onPreOrNextBtnTab(1));
    this.addDotImg(this.preBtn, -10, 0);
    this.addDotImg(this.nextBtn, 20, 0);
    this.bindTap(this.sweepBtn, () => BattleUtil.reqDungeonCleanout(this.fightType));
    this.boxCompList.forEach((cell, i) => {
      for (const part of [cell.iconImg, cell.gotImg]) this.bindTap(part, () => this.onBoxCompTab(this.boxAt(i)));
    });
  }
  private onPreOrNextBtnTab(by: number): void {
    this.index = clamp(this.index + by, this.minIndex, this.maxIndex);
    this.refreshBoxes();
  }
  private onBoxCompTab(rewardId: number): void {
    openPanel(Panel_CommonRewardUI, { rewardType: this.rewardType, rewardId });
  }
  private boxAt(place: number): number {
    return firstOf(this.index) + place;
  }

  protected override refresh(): void {
    this.refreshCurStatus();
    this.refreshIndex();
    this.index = clamp(this.index, this.minIndex, this.maxIndex);
    this.challengeBtn.enabled = !this.isFinished;
    this.sweepBtn.enabled = this.canSweep;
    this.showStages({ cells: this.bossCompList, cfg: this.cfg, current: this.curGuanqia, passed: this.maxGuanqia });
    this.refreshBoxes();
    this.refreshRewardGrp();
  }
  /** Shows the boxes of the page and how far they are. */
  protected refreshBoxes(): void {
    this.preBtn.visible = this.index > this.minIndex;
    this.nextBtn.visible = this.index < this.maxIndex;
    this.refreshBoxDrawStatus();
    this.refreshGuanqiaBar();
    this.refreshPreAndNextBtnDot();
  }
  private get shownBoxes(): number[] {
    const count = this.index < this.maxIndex ? STAGES_PER_PAGE : this.lastPageBoxes;
    return Array.from({ length: count }, (_, i) => this.boxAt(i));
  }
  private refreshBoxDrawStatus(): void {
    const labels = this.guanqiaLabelList;
    const shown = this.shownBoxes;
    this.boxCompList.forEach((cell, i) => {
      const boxId = shown[i];
      cell.visible = labels[i].visible = boxId !== undefined;
      if (boxId === undefined) return;
      cell.show(this.isReached(boxId), this.isGot(boxId));
      labels[i].text = this.boxText(boxId);
    });
  }
  private isReached(boxId: number): boolean {
    return boxId <= this.reached;
  }
  /** Fills the bar: a third for each box that is reached, and a part of the next third. */
  private refreshGuanqiaBar(): void {
    const { cfg, guanqiaBar, maxGuanqia } = this;
    const done = this.shownBoxes.filter((boxId) => this.isReached(boxId)).length;
    const target = Math.min(this.boxAt(done), cfg.getAllAwardId().at(-1) ?? 0);
    const from = cfg.getAwardCondition(target - 1);
    const to = cfg.getAwardCondition(target);
    const part = done < STAGES_PER_PAGE && to > from ? clamp((maxGuanqia - from) / (to - from), 0, 1) : 0;
    guanqiaBar.maximum = 100;
    guanqiaBar.value = THIRD * (done + part);
    if (guanqiaBar.labelDisplay) guanqiaBar.labelDisplay.visible = false;
  }

  /** A box between these two, both included, can be claimed. */
  protected waits(from: number, to: number): boolean {
    for (let boxId = from; boxId <= Math.min(to, this.reached); boxId++) if (!this.isGot(boxId)) return true;
    return false;
  }
  private refreshPreAndNextBtnDot(): void {
    const [first, last] = this.boxes;
    this.switchDotImg(this.preBtn, this.waits(first, firstOf(this.index) - 1));
    this.switchDotImg(this.nextBtn, this.waits(firstOf(this.index + 1), last));
  }

  /** The item that the next stage is about. */
  private refreshRewardGrp(): void {
    const stage = Math.min(this.maxGuanqia + 1, this.cfg.getMaxId());
    const itemId = this.cfg.getDisplayItemId(stage);
    this.rewardGrp.visible = itemId > 0;
    if (!itemId) return;
    this.writingLabel1.text = this.cfg.getWriting(stage);
    this.writingLabel2.text = this.cfg.getWriting2(stage);
    this.writingLabel2.textColor = getQualityColorLCBG(BagCfg.ins().getItemQuality(itemId));
    this.refreshMcGrp(itemId);
  }

  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_DUNGEON_onDungeonAward, () => this.refreshBoxes());
  }
}
