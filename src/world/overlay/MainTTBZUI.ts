/*
 * Runs the overlay of a team contest that has a qualifying round and finals; isFinally tells
 * which, and most methods branch on it. In the round a team seeks matches by the start button or
 * automatically, while the finals show a description and a button to the bracket. Net messages
 * redraw the left column, the time tick redraws the banner and countdowns, and update_1s also
 * drives the automatic search. A player in a team led by another can start neither kind of search.
 */
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { placeText } from '../../common/rank/place';
import * as UIUtil from '../../common/UIUtil';
import { FightType_TTBZ49 } from '../../ids/fightTypes';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { Ev_Change } from '../../platform/events';
import type { Button, CheckBox, Group, Image, Label } from '../../platform/ui/controls';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';
import { TTBZCfg } from '../../pvp/crossserver/ttbz/TTBZCfg';
import { TTBZMgr } from '../../pvp/crossserver/ttbz/TTBZMgr';
import { countdownTo, isLedByOther, leaveSpecialMap, openTeam, refuseNonLeader, secondsUntil, showPhase } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** The phase before the first matches. */
const Waiting = 10;
/** The banner's text by phase of the finals; the phases not listed are fights. */
const finalsPhases: Readonly<Record<number, string>> = {
  20: 'ttbz_start_time_tip',
  30: 'ttbz_yazhu_time_tip',
  50: 'ttbz_yazhu_time_tip',
  70: 'ttbz_yazhu_time_tip',
  90: 'ttbz_yazhu_time_tip',
  110: 'ttbz_end_time_tip',
  120: 'ttbz_end_time_tip',
};
/**
 * Rows of the description text, one for each mode, as refreshLeftGrp asks TTBZCfg for them.
 */
const DESC_ROW = { round: 3, finals: 4 };
const LINE = { height: 18, gap: 12 };
const TEAM_SIZE = 3;
/** The bracket opens without the bet panel of any match. */
const NO_MATCH = 0;

/** Teams are matched against each other, then the best meet in the finals. */
export class MainTTBZUI extends SpecialMapOverlay {
  static readonly DESCNAMELABEL_Y = 12;
  static readonly DESCLABEL_Y = 42;
  static readonly BGIMG_MIN_HEIGHT = 60;
  static readonly LEFTSYSGRP_MIN_HEIGHT = 60;
  readonly pskinName = 'mainTTBZUISkin';
  declare leftTopSysGrp: Group;
  declare openBtn: Button;
  declare infoGrp: Group;
  declare remainTimeLabel: Label;
  declare leftSysGrp: Group;
  declare bgImg: Image;
  /** The qualifying round. */
  declare seaGrp: Group;
  declare myScoreLabel: Label;
  declare myRankLabel: Label;
  declare myTeamNameLabel: Label;
  declare myTeamLabel: Label;
  declare noInTeamLabel: Label;
  declare startBtn: Button;
  declare autoChallengeImg: Image;
  declare autoChallengeCheck: CheckBox;
  declare descNameLabel: Label;
  declare descLabel: Label;
  declare rightSysGrp: Group;
  declare teamBtn: Button;
  declare recordBtn: Button;
  declare returnBtn: Button;
  declare tipGrp: Group;
  declare openNameLabel: Label;
  declare openTimeLabel: Label;
  declare progressBtn: Button;

  protected groups(): OverlayGroups {
    const { leftTopSysGrp, infoGrp, leftSysGrp, rightSysGrp, tipGrp } = this;
    return {
      right: [rightSysGrp, infoGrp],
      centre: [tipGrp],
      bottom: [leftSysGrp, tipGrp],
      hidden: [leftTopSysGrp, infoGrp, leftSysGrp, rightSysGrp],
      conditional: [[tipGrp, () => TTBZMgr.ins().isFinally() || TTBZMgr.ins().getStateNum() === Waiting]],
    };
  }
  protected override initCommon(): void {
    this.initLeftSysGrp();
    this.bindPanel(this.openBtn, Panel.Panel_TTBZRankRewardUI);
    this.bindPanel(this.recordBtn, Panel.Panel_TTBZRecordUI);
    this.bindPanel(this.progressBtn, Panel.Panel_TTBZYazhuUI, { resultIdx: NO_MATCH });
    this.bindTap(this.teamBtn, () => openTeam(FightType_TTBZ49));
    this.bindTap(this.returnBtn, leaveSpecialMap);
  }
  private initLeftSysGrp(): void {
    this.bindTap(this.startBtn, () => this.onStartBtnTab());
    const box = this.autoChallengeCheck;
    // The choice itself lives in TTBZMgr and the box mirrors it; update_1s writes the box again
    // from there.
    box.selected = TTBZMgr.ins().getAutoChallenge();
    box.on(Ev_Change, () => {
      // A refused change only puts the box back and leaves the stored choice alone.
      if (refuseNonLeader(FightType_TTBZ49)) box.selected = false;
      else TTBZMgr.ins().setAutoChallenge(box.selected);
    });
  }
  protected override regNetMsgHdlrs(): void {
    // A new state can change the banner and the start button's label as well as the left column,
    // so the tick's drawing runs at once instead of at the next tick. Team messages below need
    // only the column.
    this.redrawOn([Net.NetMsg_TTBZ_TiantingInfoNty, Net.NetMsg_TTBZ_TiantingStateNty, Net.NetMsg_TTBZ_TiantingPersonalInfoNty], () => {
      this.refreshLeftGrp();
      this.refreshTimeTick();
    });
    this.redrawOn(
      [Net.NetMsg_TEAMFUBEN_JoinTeam, Net.NetMsg_TEAMFUBEN_CreateTeam, Net.NetMsg_TEAMFUBEN_ExitTeam, Net.NetMsg_TEAMFUBEN_onTeamMemberInfoNty],
      () => this.refreshLeftGrp(),
    );
  }
  protected override refresh(): void {
    this.refreshLeftGrp();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // who gives up a search switches it off; in another's team it stays off
    this.autoChallengeCheck.selected = TTBZMgr.ins().getAutoChallenge() && !isLedByOther(FightType_TTBZ49);
    this.autoChallenge();
  }

  /** Whole seconds until the next match may be sought. */
  private cooling(): number {
    // Rounding down means that with 0.8 seconds left this is already 0, so the search is allowed
    // and the label drops its counter in the last fraction of a second.
    return Math.floor(secondsUntil(TTBZMgr.ins().getMatchTick()));
  }
  /**
   * The first test that applies decides, so a player who is both reviving and cooling hears only
   * about the revival. In the finals a tap does nothing at all.
   */
  onStartBtnTab(): void {
    const mgr = TTBZMgr.ins();
    if (mgr.isFinally()) return;
    // Rounded up so that a remaining 0.4 seconds reads as 1 and the message never says 0.
    if (mgr.getReviveCountdown() > 0) SN.AMT(SN.GS('ttbz_revive_time').replace('NUM', String(Math.ceil(mgr.getReviveCountdown()))));
    else if (mgr.getStateNum() === Waiting) SN.AMTK('ttbz_start_battle_tip');
    else if (refuseNonLeader(FightType_TTBZ49)) return;
    else if (this.cooling() > 0) SN.AMTK('ttbz_battle_cooling_cd_tip');
    else if (BattleUtil.checkCanBattle()) openPanel(Panel.Panel_TTBZMatchUI);
  }
  /**
   * Repeats the tests of onStartBtnTab for phase, leader, cooling and revival, but without its
   * messages, since it is called every second. It also holds back while the player is watching.
   */
  autoChallenge(): void {
    const mgr = TTBZMgr.ins();
    if (mgr.isFinally() || mgr.getStateNum() === Waiting || !mgr.getAutoChallengeFlag()) return;
    if (isLedByOther(FightType_TTBZ49)) return;
    if (this.cooling() > 0 || mgr.getReviveCountdown() > 0 || this.isWatching()) return;
    // The match panel may still be open from an earlier call, so it is opened only when absent.
    if (!UILayerMgr.ins().hasUILayer(Panel.Panel_TTBZMatchUI)) openPanel(Panel.Panel_TTBZMatchUI);
  }

  protected override refreshTimeTick(): void {
    const mgr = TTBZMgr.ins();
    // Comes before the return for the finals, because the banner and the closing time are needed
    // in both modes; only the button's label belongs to the round.
    this.refreshTipGrp();
    this.remainTimeLabel.text = countdownTo(mgr.getCloseTime());
    if (mgr.isFinally()) return;
    const cools = mgr.getStateNum() !== Waiting && this.cooling() > 0;
    // With 12 whole seconds left, "(12S)" follows the label; at 0 or while waiting the label
    // stands alone.
    this.startBtn.label = SN.GS('ttbz_start_to_battle') + (cools ? `(${this.cooling()}S)` : '');
  }
  refreshLeftGrp(): void {
    const isFinal = TTBZMgr.ins().isFinally();
    this.seaGrp.visible = !isFinal;
    // The text must be set before fitFinals runs, because the height there is computed from the
    // label's number of lines.
    this.descLabel.htmlText = TTBZCfg.ins()
      .getTTBZDesc1(isFinal ? DESC_ROW.finals : DESC_ROW.round)
      .replaceAll('<br>', '\n');
    if (isFinal) this.fitFinals();
    else this.refreshSeaGrp();
  }
  /** The column is as high as its text. */
  private fitFinals(): void {
    this.descNameLabel.y = MainTTBZUI.DESCNAMELABEL_Y;
    this.descLabel.y = MainTTBZUI.DESCLABEL_Y;
    const lines = this.descLabel.numLines;
    // There is one gap fewer than there are lines: 3 lines give 18 * 3 + 12 * 2 = 78, so the
    // background and the group both become 60 + 78 = 138 high.
    const height = LINE.height * lines + LINE.gap * (lines - 1);
    this.bgImg.height = MainTTBZUI.BGIMG_MIN_HEIGHT + height;
    this.leftSysGrp.height = MainTTBZUI.LEFTSYSGRP_MIN_HEIGHT + height;
  }
  private refreshSeaGrp(): void {
    const mgr = TTBZMgr.ins();
    const team = TeamFubenMgr.ins().getMgr(FightType_TTBZ49);
    this.myScoreLabel.text = String(mgr.getScore());
    this.myRankLabel.text = placeText(mgr.getRank());
    // Without a team manager the player counts as being in no team. The member count then keeps
    // its old text, which does not show because its label is hidden.
    const isInTeam = team?.isInTeam() ?? false;
    this.myTeamNameLabel.visible = this.myTeamLabel.visible = isInTeam;
    this.noInTeamLabel.visible = !isInTeam;
    if (team) this.myTeamLabel.text = `${team.getTeamMemberCnt()}/${TEAM_SIZE}`;
    const waits = mgr.getStateNum() === Waiting;
    this.autoChallengeImg.visible = this.autoChallengeCheck.visible = !waits;
    // The grey look follows the waiting phase, but onStartBtnTab tests the phase itself and does
    // not rely on it.
    UIUtil.setGrey(this.startBtn, waits);
  }
  refreshTipGrp(): void {
    const mgr = TTBZMgr.ins();
    this.progressBtn.visible = mgr.isFinally();
    // Phases missing from the table fall back to the starting text: phase 30 finds its own key,
    // while 40 is not listed and gets the fallback. The round has one text for all its phases.
    if (mgr.isFinally()) showPhase(this, finalsPhases[mgr.getStateNum()] ?? 'ttbz_starting_time_tip', mgr.getStateTime());
    else showPhase(this, 'ttbz_start_time_tip', mgr.getStateTime());
  }
}
