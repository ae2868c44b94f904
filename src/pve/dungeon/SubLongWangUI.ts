/*
 * Draws one map of treasure stages at a time and lets the player pick a stage, fight it, sweep
 * earlier ones and open boxes for stars. A server notice runs refresh, which reads curSubId and
 * hands a stage to showMap; from there baotuIndex and selIndex steer what is drawn and looked up.
 * The tap handlers are bound once in initCommon and read those two fields at the moment of the
 * tap. LongWangMgr holds the progress and LongWangCfg the tables, so stars and claims are asked
 * for anew at each redraw.
 */
import { BattleUtil } from '../../battle/BattleUtil';
import { BaseCnst } from '../../boot/BaseCnst';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import type { ItemCell } from '../../common/item/ItemCell';
import { openPanel } from '../../common/openPanel';
import { RewardType_TreasureDungeon } from '../../common/reward/rewardKinds';
import * as UIUtil from '../../common/UIUtil';
import type { MCAdv } from '../../engine/mc/MCAdv';
import { FightType_LongWang } from '../../ids/fightTypes';
import * as Net from '../../ids/netMessages';
import { Panel_CommonRewardUI, Panel_FuliUI } from '../../ids/panels';
import { RankType_LongWang } from '../../ids/rankTypes';
import { clamp } from '../../platform/math';
import type { Button, CheckBox, Image, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliMoonCardMgr } from '../../shop/card/FuliMoonCardMgr';
import { Tab_MoonCard } from '../../shop/fuli/tabIds';
import { flagOf } from '../ChallengeClock';
import { TowerTab } from '../TowerTab';
import type { BoxCell } from '../towerCells';
import type { BaowuCell } from './BaowuCell';
import { LongWangCfg } from './LongWangCfg';
import { BOXES, LongWangMgr, mapOf, STAGES_PER_MAP } from './LongWangMgr';

/**
 * The last box doubles as the full score of the star bar, so BOXES has to stay in ascending order.
 */
const MAX_STARS = BOXES.at(-1)!;
const SPARKS = 'UI_149';
const SPARKS_NAME = 'rewardBox1_Particle';
const FINGER_SCALE = 0.85;
/**
 * Stage numbers run on from map to map, and maps count from 1: with six stages to a map, map 2
 * starts at 6 * 1 + 1 = 7.
 */
const firstStage = (mapId: number): number => STAGES_PER_MAP * (mapId - 1) + 1;

/** The dragon king's treasure, one map at a time. */
export class SubLongWangUI extends TowerTab<{ isTaskRewardSkip: boolean }> {
  readonly pskinName = 'subLongWangUISkin';
  declare baotuNameLabel: Label;
  declare baowuCompList: Parts<BaowuCell, 6>;
  declare rewardCompList: Parts<ItemCell, 3>;
  declare rewardImg: Image;
  declare firstRewardCompList: Parts<ItemCell, 2>;
  declare firstRewardImgList: Parts<Image, 2>;
  declare rewardBoxList: Parts<BoxCell, 3>;
  declare displayRewardComp: ItemCell;
  declare displayRewardImg: Image;
  declare displayRewardLabel: Label;
  declare passRewardLabel: Label;
  declare firstPassLabel: Label;
  declare starLabel: Label;
  declare starBar: ProgressBar;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare simpleBtn: Button;
  declare difficultBtn: Button;
  declare allChallengeBtn: Button;
  declare oneKeyDrawBtn: Button;
  declare autoChallengeCheck: CheckBox;
  declare monthCardLabel: Label;
  declare vipCondLabel: Label;
  protected readonly fightType = FightType_LongWang;
  protected readonly rankType = RankType_LongWang;
  /**
   * The fight's entry in feature.ts reads the same flag, so a switch made here also counts when a
   * fight ends elsewhere.
   */
  protected readonly mode = flagOf(LongWangMgr, 'isAutoChallenge');
  protected override readonly autoTexts = { idle: 'zidongtanbao', counting: 'miaohouzidongtanbao' };
  /**
   * A copy that onBoxesOpened clears while the panel stays open; the data it was opened with is
   * left as it was.
   */
  private isTaskRewardSkip = this.data.isTaskRewardSkip;
  private finger?: MCAdv;
  /** The stage that comes next, the selected one, and the map on show. */
  private curSubId = 0;
  /**
   * Stages and maps count from 1, while curSubId starts at 0. Until the first refresh the
   * selection is thus ahead of the progress, and challenge refuses.
   */
  private selIndex = 1;
  private baotuIndex = 1;

  protected get autoToggle(): CheckBox {
    return this.autoChallengeCheck;
  }
  protected get nextStage(): number {
    return this.selIndex;
  }
  protected stageName(stage: number): string {
    return SN.GS('di') + stage + SN.GS('guan');
  }
  /**
   * The highest stage of the ordinary part; stages above it belong to the difficult one.
   */
  private get lastOrdinary(): number {
    return LongWangMgr.ins().getMaxOrdinaryCount();
  }
  /** The maps that the role has reached. */
  private get lastMap(): number {
    // Progress may point past the last map once everything is won, so the table's length is the
    // upper limit: a map 11 out of 10 becomes 10.
    return Math.min(mapOf(this.curSubId), LongWangCfg.ins().getBaotuLength());
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindMaps();
    this.bindRewards();
    this.bindTap(this.allChallengeBtn, () => this.onAllChallenge());
    this.bindTap(this.oneKeyDrawBtn, () => this.drawAll());
    this.bindLink(this.monthCardLabel, () => openPanel(Panel_FuliUI, { tabType: Tab_MoonCard }));
    this.refreshCardLabels();
    this.initGuideFinger();
  }
  private refreshCardLabels(): void {
    this.monthCardLabel.visible = this.vipCondLabel.visible = !PlatformUtil.isShenhe() && PlatformUtil.canShowRecharge();
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    // Marks what was already passed when the panel opened: with curSubId 8 it stores 7, and
    // skipAtOnce in feature.ts then holds for stage 7 but not for 8. It needs a curSubId that
    // refresh has read, since the initial 0 would give -1.
    LongWangMgr.ins().setLastGuanqiaId(this.curSubId - 1);
  }
  private bindMaps(): void {
    // No bounds are checked here or in showMap; refreshPreOrNextBtn hides an arrow that would lead
    // out of range.
    this.bindTap(this.preBtn, () => this.showMap(this.baotuIndex - 1));
    this.bindTap(this.nextBtn, () => this.showMap(this.baotuIndex + 1));
    this.addDotImg(this.preBtn, -10, 0);
    this.addDotImg(this.nextBtn, 20, 0);
    this.addDotImg(this.oneKeyDrawBtn);
    this.bindTap(this.simpleBtn, () => this.onSimOrDifBtnTab(true));
    this.bindTap(this.difficultBtn, () => this.onSimOrDifBtnTab(false));
    this.baowuCompList.forEach(({ iconImg, hadGetImg }, i) => {
      // The stage is worked out at the tap, so one binding serves every map: with six stages to a
      // map, the second cell on map 3 gives 13 + 1 = 14.
      for (const part of [iconImg, hadGetImg]) this.bindTap(part, () => this.refreshSelIndex(firstStage(this.baotuIndex) + i));
    });
    this.rewardBoxList.forEach(({ iconImg, gotImg }, i) => {
      for (const part of [iconImg, gotImg]) this.bindTap(part, () => this.onRewardBoxTab(i + 1));
    });
  }
  /**
   * Boxes are counted from 1 here, because the reward entry in feature.ts multiplies rewardIndex
   * by the stars of one box.
   */
  private onRewardBoxTab(rewardIndex: number): void {
    openPanel(Panel_CommonRewardUI, { rewardType: RewardType_TreasureDungeon, rewardId: this.baotuIndex, rewardIndex });
  }
  private bindRewards(): void {
    const cfg = LongWangCfg.ins();
    this.bindTips(this.rewardCompList, (i) => cfg.getDisplayReward(this.selIndex)[i]?.[0]);
    this.bindTips(this.firstRewardCompList, (i) => cfg.getDisplayFirstReward(this.selIndex)[i]?.[0]);
    this.bindTips([this.displayRewardComp], () => cfg.getDisplayItemId(this.selIndex));
  }
  /**
   * Takes a function instead of item ids, since the selected stage changes after the binding. A
   * place without a reward yields undefined and opens no tip.
   */
  private bindTips(cells: readonly ItemCell[], itemOf: (place: number) => number | undefined): void {
    cells.forEach((cell, i) =>
      this.bindTap(
        cell.iconImg,
        () => {
          const itemId = itemOf(i);
          if (itemId) UIUtil.loadCommonItemTip(itemId);
        },
        false,
      ),
    );
  }

  protected override challenge(): boolean {
    if (this.selIndex > this.curSubId) return false; // the player only looks ahead
    // The level belongs to the map, not to the stage. That fits the selection because showMap sets
    // both together.
    const lv = LongWangCfg.ins().getChallengeLv(this.baotuIndex);
    if (RoleMgr.ins().getLv() >= lv) return super.challenge();
    SN.AMT(SN.GS('func_lv_tip').replace('LV', String(lv)));
    return false;
  }
  /** Sweeps what was passed before; for holders of the month card. */
  private onAllChallenge(): void {
    if (!FuliMoonCardMgr.ins().hasMoonCard()) return SN.AMTK('longwang_need_moon_card');
    // Something is left to sweep only while the challenge id lags behind the progress: 4 against 8
    // sends the request, 8 against 8 ends with the message.
    if (LongWangMgr.ins().getChallengeId() >= this.curSubId) return SN.AMTK('longwang_nothing_to_sweep');
    BattleUtil.reqDungeonCleanout(this.fightType);
  }
  private drawAll(): void {
    if (!LongWangMgr.ins().hasAnyRewardDraw(1, this.lastMap)) return SN.AMTK('not_box_draw');
    this.requestOnce(Net.NetMsg_DRAGONDUNGEON_DragonGetAll, undefined, () => this.onBoxesOpened());
  }
  /** The boxes are opened, so a player who came for them needs no finger any more. */
  private onBoxesOpened(): void {
    // This also changes what the next refresh shows: the stage on offer instead of stage 1.
    this.isTaskRewardSkip = false;
    this.finger?.removeSelf();
    UIUtil.removeParticleFromGrp(this.rewardBoxList[0], SPARKS_NAME);
    this.refreshStar();
  }
  /** Points at the first box, for a player who comes for that task. Where none can be opened yet, the finger points at what wins stars. */
  private initGuideFinger(): void {
    if (!this.isTaskRewardSkip) return;
    const mgr = LongWangMgr.ins();
    // Asks the manager and not curSubId, which is still 0 if no refresh has run yet.
    const way = mgr.hasAnyRewardDraw(1, mapOf(mgr.getCurGuanqiaId())) ? this.oneKeyDrawBtn : this.challengeBtn;
    // The name is the handle by which onBoxesOpened removes the sparks and refreshBaoxiang shows
    // or hides them.
    UIUtil.addParticleToGrp(this.rewardBoxList[0], SPARKS, 0, 0, SPARKS_NAME);
    this.finger = UIUtil.addMcToDisplayObj(way, BaseCnst.FINGER_CLICK_RESKEY);
    this.finger.scaleX = this.finger.scaleY = FINGER_SCALE;
  }

  protected override refresh(): void {
    this.refreshCurSubId();
  }
  private refreshCurSubId(): void {
    this.curSubId = LongWangMgr.ins().getCurGuanqiaId();
    // The task is about the first box of map 1, so stage 1 is offered to bring that map up.
    const offered = this.isTaskRewardSkip ? 1 : LongWangMgr.ins().getChallengeId();
    // Keeps the stage inside the table: 0 becomes 1, and 61 out of 60 becomes 60. The inner max
    // keeps the upper limit from falling below 1 when the table is empty.
    const stage = clamp(offered, 1, Math.max(LongWangCfg.ins().getMaxId(), 1));
    this.simpleBtn.visible = this.curSubId > this.lastOrdinary;
    this.difficultBtn.visible = false;
    // The stage is passed along so that it is selected, and not the first one of its map. A
    // refresh therefore also leaves a map the player had turned to.
    this.showMap(mapOf(stage), stage);
  }
  private onSimOrDifBtnTab(isSimple: boolean): void {
    // The two buttons take turns: each hides itself and uncovers the way back. The ordinary part
    // opens at its last map, the difficult one at the last map reached.
    this.simpleBtn.visible = !isSimple;
    this.difficultBtn.visible = isSimple;
    this.showMap(isSimple ? mapOf(this.lastOrdinary) : this.lastMap);
  }
  private showMap(mapId: number, stage = firstStage(mapId)): void {
    // Has to be set first, as refreshSelIndex counts the cells from the first stage of this map to
    // find the one to mark.
    this.baotuIndex = mapId;
    this.baotuNameLabel.text = LongWangCfg.ins().getBaotuName(mapId);
    this.refreshSelIndex(stage);
    this.refreshPreOrNextBtn();
    this.refreshStar();
  }
  /** Shows the arrows. One may look one map ahead, but not into the difficult part before it is reached. */
  private refreshPreOrNextBtn(): void {
    const { baotuIndex: map, curSubId } = this;
    // With 30 ordinary stages and six to a map, map 5 has no arrow onward while curSubId is 30 or
    // less; at 31 it appears.
    const closed = map === mapOf(this.lastOrdinary) && curSubId <= this.lastOrdinary;
    this.preBtn.visible = map > 1;
    // With progress on map 2 the arrow shows on maps 1 and 2, so map 3 can be seen but not map 4.
    // The max lets map 1 look ahead even before any progress is known.
    this.nextBtn.visible = map < LongWangCfg.ins().getBaotuLength() && map <= Math.max(mapOf(curSubId), 1) && !closed;
  }

  /** The stage whose rewards are told. */
  private refreshSelIndex(stage: number): void {
    const cfg = LongWangCfg.ins();
    const mgr = LongWangMgr.ins();
    this.selIndex = stage;
    this.challengeBtn.enabled = stage <= this.curSubId;
    this.baowuCompList.forEach(({ bgImg }, i) => (bgImg.visible = firstStage(this.baotuIndex) + i === stage));
    this.passRewardLabel.text = this.firstPassLabel.text = this.stageName(stage);
    fillRewards(this.rewardCompList, cfg.getDisplayReward(stage));
    this.rewardImg.visible = mgr.isInPassList(stage);
    const first = cfg.getDisplayFirstReward(stage);
    fillRewards(this.firstRewardCompList, first);
    this.firstRewardImgList.forEach((img, i) => {
      // The mark takes no touches itself, so it can't keep them from the icon whose tip
      // bindRewards has bound.
      img.touchEnabled = false;
      // Passing is enough for the ordinary reward's mark above, but this one needs the star list:
      // a stage passed with no star is in the first list and not in the second.
      img.visible = i < first.length && mgr.isInStarList(stage);
    });
    this.showDisplayItem(stage);
  }
  /** Shows the treasure at the end of this part of the way, until the role has it. */
  private showDisplayItem(stage: number): void {
    const cfg = LongWangCfg.ins();
    const ends = cfg.getAllDisplayIds();
    // With ends at 6 and 18 and curSubId 10, stage 4 is past, because 6 is done and covers it.
    // Stage 8 is not: 6 lies before it and 18 is still ahead.
    const isPast = ends.some((end) => end < this.curSubId && stage <= end);
    const itemId = ends.length && !isPast ? cfg.getDisplayItemId(stage) : 0;
    this.displayRewardComp.visible = this.displayRewardImg.visible = this.displayRewardLabel.visible = itemId > 0;
    if (!itemId) return;
    fillRewards([this.displayRewardComp], [[itemId, 1]]);
    this.displayRewardLabel.text = cfg.getWriting(stage);
  }

  /** Stars, chests and boxes of the map. */
  private refreshStar(): void {
    const mgr = LongWangMgr.ins();
    const map = this.baotuIndex;
    const stars = mgr.getBaotuStarCount(map);
    this.starLabel.text = `${stars}/${MAX_STARS}`;
    this.starBar.maximum = 100;
    // The bar runs in percent, so 9 of 18 stars give 50; the count itself stands in starLabel,
    // which is why the bar's own text is hidden.
    this.starBar.value = (100 * stars) / MAX_STARS;
    if (this.starBar.labelDisplay) this.starBar.labelDisplay.visible = false;
    const stages = LongWangCfg.ins().getBaotuItemIds(map);
    this.baowuCompList.forEach((cell, i) => {
      const stage = stages[i];
      // A map with fewer stages than cells leaves the rest hidden.
      cell.visible = stage !== undefined;
      if (stage) cell.show(stage, mgr.getBaotuItemStar(map, stage), mgr.isInPassList(stage));
    });
    this.refreshBaoxiang(stars);
  }
  private refreshBaoxiang(stars: number): void {
    const mgr = LongWangMgr.ins();
    const map = this.baotuIndex;
    // Claims are kept by the number of stars, not by the place of the box, so the threshold is
    // what gets looked up.
    this.rewardBoxList.forEach((box, i) => box.show(stars >= BOXES[i], mgr.isInBaoxiangList(map, BOXES[i])));
    // The same three cells serve all maps, so the sparks meant for map 1 have to be hidden on the
    // others.
    (map === 1 ? UIUtil.showParticleFromDisplayObj : UIUtil.hideParticleFromDisplayObj)(this.rewardBoxList[0], SPARKS_NAME);
    // Each dot covers the maps its button leads to: on map 2 with 4 reached, the left asks for 1
    // to 1, the right for 3 to 4, and the draw button for 1 to 4. On map 1 the left range is
    // empty.
    this.switchDotImg(this.preBtn, mgr.hasAnyRewardDraw(1, map - 1));
    this.switchDotImg(this.nextBtn, mgr.hasAnyRewardDraw(map + 1, this.lastMap));
    this.switchDotImg(this.oneKeyDrawBtn, mgr.hasAnyRewardDraw(1, this.lastMap));
  }

  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    for (const id of [Net.NetMsg_DUNGEON_onDragonDungeonInfoNty, Net.NetMsg_DRAGONDUNGEON_onDragonDungeonSucNty])
      this.addNetMsgHdlr(id, () => this.refresh());
    // A single box claimed by its own message ends here too, while drawAll brings its callback
    // along.
    this.addNetMsgHdlr(Net.NetMsg_DUNGEON_DragonGet, () => this.onBoxesOpened());
    this.addNetMsgHdlr(Net.NetMsg_RECHARGE_RechargeRmbNty, () => this.refreshCardLabels());
  }
}

/**
 * A row is an item id and a count, which is 1 if left out: [[101, 5], [102]] over three cells
 * gives five of 101, one of 102 and a hidden third cell. An id of 0 hides its cell as well.
 */
function fillRewards(cells: readonly ItemCell[], rewards: readonly (readonly number[])[]): void {
  cells.forEach((cell, i) => {
    const [itemId, count = 1] = rewards[i] ?? [];
    cell.visible = !!itemId;
    if (!itemId) return;
    UIUtil.initRewardItem1(cell, itemId, count);
    cell.nameLabel.visible = false;
  });
}
