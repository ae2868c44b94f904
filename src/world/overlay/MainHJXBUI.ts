/*
 * Runs the overlay of one floor of the treasure hunt. initCommon binds the buttons and builds the
 * ScoreTask; pushes then redraw the score task, the keys or the boss bar on their own, and refresh
 * does all three. Opening a chest takes two messages: the local start message stores the kind of
 * chest, and the later lottery push opens the prize panel with it. The boss's presence on the last
 * floor also moves the side groups, in refreshBossGrpVisible.
 */
import { UILayerMgr } from '../../app/UILayerMgr';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { extraHeight } from '../../boot/UILayerParam';
import type { ItemCell } from '../../common/item/ItemCell';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { FightType_HJXB40 } from '../../ids/fightTypes';
import { LocalMsg_COLLECT_Start } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import type { Button, Group, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import { HJXBMgr } from '../../pvp/crossserver/hjxb/HJXBMgr';
import { HJXBUtil } from '../../pvp/crossserver/hjxb/HJXBUtil';
import type { MapLayerImpl } from '../map/MapLayerImpl';
import { showInSlot } from './itemSlot';
import { bossOrEndCountdown, floorText, isBossThere, leaveSpecialMap, openTeam, setHpBar } from './overlayParts';
import { ScoreTask } from './ScoreTask';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** The treasure hunt: keys open chests floor by floor, and on the last floor waits the boss. */
export class MainHJXBUI extends SpecialMapOverlay<MapLayerImpl> {
  /**
   * Heights before extraHeight is added; refreshBossGrpVisible works out the real y from them.
   */
  static readonly LEFTGRP_Y = 626;
  static readonly RIGHTGRP_Y = 538;
  /** How far both move up for the boss's bar. */
  static readonly CHECKBOXGRP_REMOVE_DIS = 42;
  readonly pskinName = 'mainHJXBUISkin';
  declare leftTopSysGrp: Group;
  declare descBtn: Button;
  declare rankBtn: Button;
  declare buffBtn: Button;
  declare timeGrp: Group;
  declare timeTickLabel: Label;
  declare mapGrp: Group;
  declare layerLabel: Label;
  declare leftSysGrp: Group;
  declare teamBtn: Button;
  declare rightSysGrp: Group;
  declare rewardBtn: Button;
  declare returnBtn: Button;
  declare taskGrp: Group;
  declare taskRewardLabel: Label;
  declare taskStateLabel: Label;
  declare keyGrp: Group;
  declare keyCompList: Parts<ItemCell, 3>;
  declare bossGrp: Group;
  declare bossHpBar: ProgressBar;
  declare bossHpLabel: Label;
  private readonly _mapLayer = this.data;
  /**
   * Must stay above _layer, whose initialiser reads it. The floor is read once and stays the same
   * for the life of this object.
   */
  private readonly mgr = HJXBMgr.ins();
  /** From 1. */
  private readonly _layer = this.mgr.getCurLayer();
  /** The kind of the chest that the role began to open last; the push with its prizes does not name it. */
  private boxId = 0;
  private task!: ScoreTask;

  /**
   * bossGrp is left out of hidden because refreshBossGrpVisible handles the covered state itself.
   */
  protected groups(): OverlayGroups {
    const { leftTopSysGrp, taskGrp, rightSysGrp, timeGrp, mapGrp, leftSysGrp, keyGrp, bossGrp } = this;
    return {
      right: [rightSysGrp, mapGrp],
      centre: [bossGrp],
      bottom: [leftSysGrp, taskGrp, rightSysGrp, keyGrp, bossGrp],
      hidden: [leftTopSysGrp, taskGrp, rightSysGrp, timeGrp, mapGrp, leftSysGrp, keyGrp],
    };
  }
  protected override initCommon(): void {
    this.initSubCollectingUI();
    this.bindPanel(this.mapGrp, Panel.Panel_HJXBMiniMapUI, { mapLayer: this._mapLayer });
    this.bindPanel(this.descBtn, Panel.Panel_SysDescUI, { key: 'hjxb_desc' });
    this.bindPanel(this.rankBtn, Panel.Panel_HJXBRank);
    this.bindPanel(this.buffBtn, Panel.Panel_HJXBBuffDetailedUI);
    this.bindPanel(this.rewardBtn, Panel.Panel_HJXBRewardViewUI);
    this.bindTap(this.teamBtn, () => openTeam(FightType_HJXB40));
    this.bindTap(this.returnBtn, leaveSpecialMap);
    this.layerLabel.text = floorText(this._layer);
    this.task = new ScoreTask(this, {
      ladder: this.mgr.ladder,
      allTaken: 'hjxb_all_reward_draw',
      reward: 'hjxb_reward',
      // Wrapped in a function so that building the task sends nothing; the request goes out when
      // claim is called.
      claim: () => requestOnce(Net.NetMsg_HJXB_AwardHuanjingScore, undefined),
    });
  }
  protected override regLocalMsgHdlrs(): void {
    // An entity that the map layer does not find gives 0 instead of leaving the kind of an earlier
    // chest.
    this.addLocalMsgListener(LocalMsg_COLLECT_Start, ({ entity_id }) => (this.boxId = this._mapLayer.getCollection(entity_id)?.getProtoId() ?? 0));
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([Net.NetMsg_HJXB_onKFHuanjingScoreNty], () => this.task.refreshTaskGrp());
    this.redrawOn([Net.NetMsg_HJXB_onKFBagInfoNty], () => this.refreshKeyCompList());
    this.redrawOn([Net.NetMsg_HJXB_onKFHuanjingBossHpNty], () => this.refreshBossGrp());
    // boxId is read when the push arrives, not when this handler is registered, so it is the kind
    // stored last.
    this.addNetMsgHdlr(Net.NetMsg_HJXB_onKFLotteryStartNty, () => {
      UILayerMgr.ins().releaseUILayerById(Panel.Panel_HJXBTreasureUI); // of the chest before
      openPanel(Panel.Panel_HJXBTreasureUI, { boxId: this.boxId });
    });
  }

  protected override refresh(): void {
    this.task.refreshTaskGrp();
    this.refreshKeyCompList();
    this.refreshBossGrp();
  }
  protected override refreshTimeTick(): void {
    this.timeTickLabel.text = bossOrEndCountdown(this.mgr, 'hjxb_boss_refresh', 'hjxb_limit_time');
  }
  refreshKeyCompList(): void {
    // Keys are numbered from 1 in the manager. A key with a count of 0 keeps its cell and shows 0,
    // with the icon grey.
    this.keyCompList.forEach((cell, i) => {
      const count = this.mgr.getKeyItemCountByIndex(i + 1);
      showInSlot(cell, this.mgr.getKeyItemIdByIndex(i + 1));
      cell.cntLabel.text = String(count);
      UIUtil.setGrey(cell.iconImg, count <= 0);
    });
  }
  refreshBossGrp(): void {
    setHpBar(this.bossHpBar, this.bossHpLabel, this.mgr.getBossHp(), this.mgr.getBossMaxHp());
  }

  override refreshGrpVisible(): void {
    super.refreshGrpVisible();
    this.refreshBossGrpVisible();
  }
  refreshBossGrpVisible(): void {
    // This says nothing about a covering panel, so the side groups hold their place when the bar
    // alone is hidden.
    const shows = this._layer === HJXBUtil.HJXB_FINAL_LAYER && isBossThere(this.mgr);
    // With extraHeight at 100 and the boss there, down is 58, which puts the left group at 684 and
    // the right one at 596; without the boss they stand at 726 and 638.
    const down = extraHeight() - (shows ? MainHJXBUI.CHECKBOXGRP_REMOVE_DIS : 0);
    this.leftSysGrp.y = MainHJXBUI.LEFTGRP_Y + down;
    this.rightSysGrp.y = MainHJXBUI.RIGHTGRP_Y + down;
    this.bossGrp.visible = shows && !this.isCovered();
  }
}
