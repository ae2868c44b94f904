/*
 * Presents the next stage of the main line with its boss, chapter reward, help counts and the top
 * three of the ranking. The stage is asked anew from nextStage() by nearly every method, and a
 * falsy answer means that none is left. The set-up binds the taps and fills the chapter reward,
 * refresh() draws the rest, and a tick each second keeps the challenge button current. When
 * dungeon news arrives, the remembered stage is compared with the next one to decide how much must
 * be redrawn.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { isShenheVer } from '../../common/CommonUtil';
import { GlobalUtil } from '../../common/GlobalUtil';
import type { ItemCell } from '../../common/item/ItemCell';
import { openPanel } from '../../common/openPanel';
import { hideTopThree, showTopThree, type TopThree } from '../../common/rank/topThree';
import * as UIUtil from '../../common/UIUtil';
import { FightType_Guanqia } from '../../ids/fightTypes';
import { NetMsg_DUNGEON_onDungeonInfoNty, NetMsg_RANK_RankInfo } from '../../ids/netMessages';
import { Panel_GuanqiaHelpUI, Panel_DungeonRankUI } from '../../ids/panels';
import { RankType_Guanqia } from '../../ids/rankTypes';
import type { Button, Group, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { CityCfg } from '../../world/map/CityCfg';
import { BattleUtil } from '../BattleUtil';
import { fightRules, nextStage } from '../fightRules';
import { GuajiTrigger } from '../GuajiTrigger';
import { GuanqiaCfg } from '../GuanqiaCfg';
import { MonsterCfg } from '../MonsterCfg';

const BOSS_FRAME_RATE = 12;

/** The next stage of the main line: its boss, what it takes to challenge him, and who is ahead. */
export class GuanqiaUI extends PanelUILayer {
  /** Global constants with the items that stages give. */
  static readonly ITEM_LIST = ['goldbind_item_id', 'coin_item_id', 'exp_item_id', 'blueequip_item_id', 'purple_item_id'] as const;
  readonly pskinName = 'guanqiaUISkin';
  declare bgComp?: BgComp;
  declare nameLabel: Label;
  declare bossGrp: Group;
  declare challengeBtn: Button;
  declare tipLabel: Label;
  declare seekHelpBtn: Button;
  /** Hidden in the version for store reviews. */
  declare detailGrp: Group;
  declare seekHelpLabel: Label;
  declare assistLabel: Label;
  declare itemCompList: Parts<ItemCell, 5>;
  declare rewardGrp: Group;
  declare rewardComp: ItemCell;
  declare rewardBar: ProgressBar;
  declare rewardBarLabel: Label;
  declare viewRankLabel: Label;
  declare rankNameLabelList: Parts<Label, 3>;
  declare rankValLabelList: Parts<Label, 3>;
  /** The one that is shown. */
  private stage = nextStage();

  protected override onUIComplete(): void {
    super.onUIComplete();
    hideTopThree(this.rank);
    // Places 1 to 3 are asked for, and showTopThree runs only in the callback, so the rows wait
    // for the answer.
    this.requestMsg(NetMsg_RANK_RankInfo, { rankType: RankType_Guanqia, startIndex: 1, endIndex: 3 }, () => showTopThree(this.rank));
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.challengeBtn, () => this.onChallengeBtnTab());
    this.bindPanel(this.seekHelpBtn, Panel_GuanqiaHelpUI);
    this.bindLink(this.viewRankLabel, () => openPanel(Panel_DungeonRankUI, { rankType: RankType_Guanqia }), false);
    // Cell and item are paired by index here and again in refresh(), so the order of ITEM_LIST
    // decides both picture and tip.
    this.itemCompList.forEach((cell, i) => this.bindItemTip(cell, () => itemOf(i)));
    this.bindItemTip(this.rewardComp, () => chapterReward()?.itemId);
    this.initReward();
  }
  /**
   * Takes a function and not an id, because the tap is bound once while the stage may move on with
   * the panel open. An item that is missing at the time of the tap is passed on as 0.
   */
  private bindItemTip({ iconImg }: ItemCell, itemId: () => number | undefined): void {
    this.bindTap(iconImg, () => UIUtil.loadCommonItemTip(itemId() ?? 0), false);
  }
  private onChallengeBtnTab(): void {
    // The panel closes only if the challenge was accepted; otherwise the player stays here.
    if (BattleUtil.challengeByHand(FightType_Guanqia, nextStage())) this.close();
  }

  /** What the chapter gives, and how much of it is done. */
  private initReward(): void {
    const { rewardGrp, rewardComp, rewardBar, rewardBarLabel } = this;
    // With no stage left there is no chapter to measure, so reward and progress disappear before
    // any lookup by stage.
    if (allPassed()) {
      rewardComp.visible = rewardBar.visible = rewardBarLabel.visible = false;
      return;
    }
    // The whole reward group is left out on difficult maps.
    rewardGrp.visible = !isDifficult(nextStage());
    const reward = chapterReward();
    rewardComp.visible = !!reward;
    if (reward) {
      UIUtil.initRewardItem1(rewardComp, reward.itemId, reward.count);
      rewardComp.nameLabel.visible = false;
    }
    // The next stage is not won yet, hence the minus one: if it is number 3 of 10 in its chapter,
    // the bar stands at 2 and the label reads 2/10.
    const value = GuanqiaCfg.ins().getGuanqia2(nextStage()) - 1;
    const maximum = GuanqiaCfg.ins().getGuanqia2CntByGuanqiaId(nextStage());
    withProps(rewardBar, { minimum: 0, maximum, value });
    rewardBarLabel.text = `${value}/${maximum}`;
  }

  protected override refresh(): void {
    this.refreshBoss();
    this.itemCompList.forEach((cell, i) => UIUtil.initBagItem2ById(cell, itemOf(i)));
    this.refreshChallengeBtn();
    this.refreshName();
    this.refreshHelpCnt();
    // Comes last, so that nothing drawn above can bring the group back in that version.
    if (isShenheVer()) this.detailGrp.visible = false;
  }
  private refreshBoss(): void {
    const { bossGrp } = this;
    // The copy keeps the loop steady while children leave the group; walking a list that shrinks
    // would skip some. Without the clearing, a new boss would be added on top of the old one.
    for (const old of bossGrp.children.slice()) old.removeSelf();
    if (allPassed()) return;
    const boss = SN.MCC(MonsterCfg.ins().getResKey(GuanqiaCfg.ins().getBossMonsterId(nextStage())));
    // Placed at the middle of the lower edge of the group, whatever size the skin gives it.
    boss.x = bossGrp.width / 2;
    boss.y = bossGrp.height;
    boss.playAnimation('standfront', -1);
    boss.frameRate = BOSS_FRAME_RATE;
    bossGrp.addChild(boss);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // Idle fights go on while the panel is open, so the count that unlocks the challenge can be
    // reached without any tap.
    this.refreshChallengeBtn();
  }
  private refreshChallengeBtn(): void {
    const { challengeBtn, tipLabel, seekHelpBtn } = this;
    // If 5 idle fights are needed and 3 are done, 2 are missing: the challenge is hidden, the tip
    // says 2 and the help button is grey. At 0 or below the challenge appears and the tip goes.
    // With no stage left the number is 0 too, which hides the tip, while the separate test keeps
    // the challenge hidden.
    const missing = allPassed() ? 0 : GuajiTrigger.ins().getMaxGuajiCnt() - GuajiTrigger.ins().getGuajiCnt();
    challengeBtn.visible = !allPassed() && missing <= 0;
    tipLabel.visible = missing > 0;
    tipLabel.text = SN.GS('guanqia_challenge_tip').replace('CNT', String(missing));
    seekHelpBtn.enabled = missing <= 0;
    UIUtil.setGrey(seekHelpBtn, missing > 0);
  }
  private refreshName(): void {
    const cfg = GuanqiaCfg.ins();
    const place = (CityCfg.ins().getName(cfg.getMapId(nextStage())) ?? '') + (isDifficult(nextStage()) ? SN.GS('difficult') : '');
    // The text is the place, a blank and the two stage numbers, such as 3-7; it is empty when no
    // stage is left.
    this.nameLabel.text = allPassed() ? '' : `${place} ${cfg.getGuanqia1(nextStage())}-${cfg.getGuanqia2(nextStage())}`;
  }
  private refreshHelpCnt(): void {
    // Both counts fall back to 0 when the fight has no such rule or the rule gives nothing.
    const { asked = 0, given = 0 } = fightRules(FightType_Guanqia).helpCounts?.() ?? {};
    this.seekHelpLabel.text = `${asked}/${GuanqiaCfg.ins().getMaxSeekHelpCnt()}`;
    this.assistLabel.text = `${given}/${GuanqiaCfg.ins().getMaxAssistCnt()}`;
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_DUNGEON_onDungeonInfoNty, () => this.followStages());
  }
  /** Automatic fights go on behind the panel, and may have won the stage that it shows. */
  private followStages(): void {
    // The same stage means that at most the help counts have changed. Redrawing the rest would
    // build the boss again and restart its animation.
    if (this.stage === nextStage()) return this.refreshHelpCnt();
    this.stage = nextStage();
    // The chapter reward is not part of refresh(), so it needs its own call when the stage
    // changes.
    this.initReward();
    this.refresh();
  }

  /**
   * Built at each use, so it reads the labels when the list is hidden or shown and not when the
   * panel is created.
   */
  private get rank(): TopThree {
    const names = this.rankNameLabelList;
    const values = this.rankValLabelList;
    return { rankType: RankType_Guanqia, names, values, name: (row) => `${row.rank}.${row.name}`, value: ({ param1 }) => param1 + SN.GS('guan') };
  }
}

const allPassed = (): boolean => !nextStage();
const chapterReward = (): ReturnType<GuanqiaCfg['getStageRewardFallItemData']> => GuanqiaCfg.ins().getStageRewardFallItemData(nextStage());
/**
 * Judged by the map, so stages on the same map share the answer; the limit itself already counts
 * as difficult.
 */
const isDifficult = (stage: number): boolean => GuanqiaCfg.ins().getMapId(stage) >= GlobalUtil.ins().getValue('guaji_tuitu_difficult_guanqia_id');
const itemOf = (index: number): number => GlobalUtil.ins().getValue(GuanqiaUI.ITEM_LIST[index]);
