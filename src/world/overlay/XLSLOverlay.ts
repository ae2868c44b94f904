/*
 * Draws what the two maps have in common from the state of XLSLMgr, and leaves the placing of the
 * groups to the subclass. Set-up binds the buttons and check boxes and creates the score task,
 * which refresh then relies on. Score, revival and chest pushes each run the whole refresh,
 * including what a subclass adds to it. Between pushes the tick keeps the chest countdown going.
 */
import { requestOnce } from '../../boot/NetMsgHdlr';
import type { ItemCell } from '../../common/item/ItemCell';
import { LocalMsg_XLSL_CancelAutoRevive, LocalMsg_XLSL_HidePlayerChange } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_XLSLBuffDetailedUI, Panel_XLSLScoreRankUI } from '../../ids/panels';
import type { Button, CheckBox, Group, Label, Parts } from '../../platform/ui/controls';
import { RankType_Running } from '../../pvp/crossserver/xlsl/rankTypes';
import { XLSLMgr } from '../../pvp/crossserver/xlsl/XLSLMgr';
import { bindBossChecks } from './bossChecks';
import { showInSlot } from './itemSlot';
import { countdownTo, isAhead, leaveSpecialMap } from './overlayParts';
import { ScoreTask } from './ScoreTask';
import { SpecialMapOverlay } from './SpecialMapOverlay';

/** What both maps of the survival field show: the score with its rewards, the chests carried and three check boxes. */
export abstract class XLSLOverlay extends SpecialMapOverlay {
  declare scoreGrp: Group;
  declare scoreLabel: Label;
  declare timeTickLabel: Label;
  declare leftTopSysGrp: Group;
  declare rankBtn: Button;
  declare buffBtn: Button;
  declare taskGrp: Group;
  declare taskRewardLabel: Label;
  declare taskStateLabel: Label;
  declare rightSysGrp: Group;
  declare returnBtn: Button;
  declare checkBoxGrp: Group;
  declare hidePlayerCheck: CheckBox;
  declare autoChallengeCheck: CheckBox;
  declare autoReviveCheck: CheckBox;
  declare boxGrp: Group;
  declare boxCompList: Parts<ItemCell, 5>;
  /** Until the next chest opens. */
  declare boxTimeLabel: Label;
  protected readonly mgr = XLSLMgr.ins();
  /**
   * Assigned in initCommon, so refresh must not run before that. A subclass that overrides
   * initCommon has to call super.
   */
  private task!: ScoreTask;

  protected override initCommon(): void {
    this.initSubCollectingUI();
    this.bindPanel(this.rankBtn, Panel_XLSLScoreRankUI, { rankType: RankType_Running });
    this.bindPanel(this.buffBtn, Panel_XLSLBuffDetailedUI);
    this.bindTap(this.returnBtn, leaveSpecialMap);
    this.initCheckBoxGrp();
    this.task = new ScoreTask(this, {
      ladder: this.mgr.ladder,
      allTaken: 'xlsl_all_reward_draw',
      reward: 'xlsl_reward',
      // ScoreTask hands over the id of the reward, but it is dropped here: the request carries no
      // data.
      claim: () => requestOnce(Net.NetMsg_XLSL_AwardXiuluoScore, undefined),
    });
  }
  private initCheckBoxGrp(): void {
    bindBossChecks(this, {
      mgr: this.mgr,
      hidePlayer: LocalMsg_XLSL_HidePlayerChange,
      cancel: LocalMsg_XLSL_CancelAutoRevive,
      prefix: 'xlsl',
      costKey: 'xlsl_revive_cost',
    });
  }
  protected override regNetMsgHdlrs(): void {
    // The arrow looks up `refresh` on the actual overlay, so the subclass's version runs, and
    // redrawOn checks the visible groups afterwards.
    this.redrawOn([Net.NetMsg_XLSL_onKFXiuluoScoreNty, Net.NetMsg_XLSL_onKFXiuluoReviveInfoNty, Net.NetMsg_XLSL_onKFXiuluoChestInfoNty], () =>
      this.refresh(),
    );
  }

  protected override refresh(): void {
    this.task.refreshTaskGrp();
    this.refreshScoreGrp();
    this.refreshBoxCompList();
    this.refreshBoxTimeTick();
  }
  protected override refreshTimeTick(): void {
    this.refreshBoxTimeTick();
  }
  refreshScoreGrp(): void {
    this.scoreLabel.text = String(this.mgr.getScore());
  }
  refreshBoxCompList(): void {
    const chests = this.mgr.getBoxList();
    // Goes through the cells and not the chests, so that cells past the end of the list get
    // undefined and are emptied. With one chest, the second to fifth cells are cleared.
    this.boxCompList.forEach((cell, i) => showInSlot(cell, chests[i]));
  }
  refreshBoxTimeTick(): void {
    const time = this.mgr.getCurOpenTick();
    // Blank when no chest is carried or when the opening time is no longer ahead, so an old
    // countdown doesn't linger.
    this.boxTimeLabel.text = this.mgr.getBoxList().length && isAhead(time) ? countdownTo(time) : '';
  }
}
