/*
 * Shows the team's score, its rank image and its floor, and lets the leader start, cancel or
 * repeat the search for an opponent. The match state held by StrongestTeamMgr decides which
 * controls show, what the search button says and which request it sends. Local messages about a
 * match redraw that state, and those for its end also try to start the next search. The auto-match
 * switch is static and is mirrored by the check box, so changes to it go through setAutoMatch.
 */
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { FightType_ZQZD } from '../../ids/fightTypes';
import * as Local from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_StrongestTeamRankRewardUI, Panel_SysDescUI } from '../../ids/panels';
import { Ev_Change } from '../../platform/events';
import type { Button, CheckBox, Group, Image, Label } from '../../platform/ui/controls';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';
import { StrongestTeamCfg } from '../../pvp/arena/strongestTeam/StrongestTeamCfg';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';
import { StrongestTeamUtil } from '../../pvp/arena/strongestTeam/StrongestTeamUtil';
import { Tab_SeasonRank } from '../../pvp/arena/strongestTeam/teamPanels';
import { ZQZDMacthType } from '../../pvp/arena/strongestTeam/ZQZDMacthType';
import { RoleMgr } from '../../role/RoleMgr';
import { countdownTo, floorText, isAhead, leaveSpecialMap, secondsUntil } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** The strongest teams seek opponents, and climb from floor to floor with their score. */
export class MainZQZDUI extends SpecialMapOverlay {
  /** The next search begins by itself; off again with each new overlay. */
  static isAutoMatch = false;
  readonly pskinName = 'mainZQZDUISkin';
  protected override readonly redrawsOnLocal = [Local.LocalMsg_Score_Update];
  declare leftSysGrp: Group;
  declare descBtn: Button;
  declare rankBtn: Button;
  declare danImg: Image;
  declare sorceLabel: Label;
  declare rightSysGrp: Group;
  declare returnBtn: Button;
  declare infoGrp: Group;
  declare remainTimeLabel: Label;
  declare layerLabel: Label;
  declare upCengLabel: Label;
  declare pipeiBtn: Button;
  declare autoMatchBox: CheckBox;
  /** How long the search has taken. */
  declare pipeiGrp: Group;
  declare pipeiLabel3: Label;
  /** Until the next search. */
  declare beginTickGrp: Group;
  declare beginTickLabel: Label;
  private readonly mgr = StrongestTeamMgr.ins();
  /** The team's score. */
  private _sorce = 0;

  protected groups(): OverlayGroups {
    const { leftSysGrp, rightSysGrp, infoGrp, pipeiBtn, pipeiGrp, beginTickGrp, autoMatchBox } = this;
    const matchControls = [pipeiBtn, pipeiGrp, beginTickGrp, autoMatchBox];
    // The button stays during a search because the same button then cancels it.
    const canChoose = (): boolean => this.isIn(ZQZDMacthType.CanMatch) || this.isIn(ZQZDMacthType.matching);
    return {
      right: [rightSysGrp, infoGrp],
      centre: matchControls,
      bottom: [rightSysGrp, leftSysGrp, ...matchControls],
      hidden: [leftSysGrp, rightSysGrp, infoGrp],
      conditional: [
        [pipeiBtn, canChoose],
        [autoMatchBox, canChoose],
        [pipeiGrp, () => this.isIn(ZQZDMacthType.matching)],
        [beginTickGrp, () => this.isIn(ZQZDMacthType.noMatch) && isAhead(this.mgr.getAutoMatchTick())],
      ],
      ignoresIdleFights: true,
    };
  }
  protected override initCommon(): void {
    // One assignment clears both the static switch, which outlives an overlay, and the box that
    // shows it. It runs before the change listener is attached, so it can't reach
    // onAutoMatchBoxTap.
    this.autoMatchBox.selected = MainZQZDUI.isAutoMatch = false;
    this.bindPanel(this.descBtn, Panel_SysDescUI, { key: 'zqzd_desc' });
    this.bindPanel(this.rankBtn, Panel_StrongestTeamRankRewardUI, { tabType: Tab_SeasonRank });
    this.bindTap(this.returnBtn, leaveSpecialMap);
    this.bindTap(this.pipeiBtn, () => this.onPipeiBtnTap());
    this.autoMatchBox.on(Ev_Change, () => this.onAutoMatchBoxTap());
  }
  /**
   * The messages about fights and full-screen panels are registered apart from this method, in the
   * base's onUIComplete, so this override doesn't drop them.
   */
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_BATTLE_MATCHSTART, () => this.onMatchStateChange());
    this.addLocalMsgListener(Local.LocalMsg_BATTLE_MATCHEND, () => this.onLocalMsg_ZQZD_BATTLE_END_AUTOMATCH());
    this.addLocalMsgListener(Local.LocalMsg_ZQZD_BATTLE_END_AUTOMATCH, () => this.onLocalMsg_ZQZD_BATTLE_END_AUTOMATCH());
  }
  /**
   * May run in any match state, since matchIfWanted checks the state itself and sends nothing
   * unless a match can start.
   */
  private onLocalMsg_ZQZD_BATTLE_END_AUTOMATCH(): void {
    this.onMatchStateChange();
    this.matchIfWanted();
  }
  private onMatchStateChange(): void {
    this.refreshInfoGrp();
    this.refreshGrpVisible();
  }

  protected override refresh(): void {
    // Must be set before refreshFloor, which subtracts it from the score of the next floor and
    // also runs on each tick without reading the team again.
    this._sorce = this.mgr.getSelfTeamInfo().score;
    this.sorceLabel.text = String(this._sorce);
    this.danImg.source = StrongestTeamUtil.getDanImgSource(StrongestTeamCfg.ins().getDanId(this._sorce));
    this.refreshFloor();
  }
  protected override refreshTimeTick(): void {
    this.refreshInfoGrp();
  }
  refreshInfoGrp(): void {
    this.remainTimeLabel.text = countdownTo(this.mgr.getEndTick());
    this.refreshFloor();
    // Any state but CanMatch gets the cancel caption. Outside CanMatch and matching nobody sees
    // it, as the button is hidden then.
    this.pipeiBtn.label = SN.GS(this.isIn(ZQZDMacthType.CanMatch) ? '匹配对手' : '取消匹配');
    // The start of the search lies in the past, so the sign is turned to make the time count up:
    // -12 becomes 12.
    if (this.isIn(ZQZDMacthType.matching)) this.pipeiLabel3.text = toCountDownTimeStr(-secondsUntil(this.mgr.getVsStatusTick()));
    this.beginTickLabel.text = countdownTo(this.mgr.getAutoMatchTick());
  }
  private refreshFloor(): void {
    const cfg = StrongestTeamCfg.ins();
    const floor = RoleMgr.ins().getAoiLayer();
    // A floor outside 1 to getMaxCeng leaves the labels as they were.
    if (floor <= 0 || floor > cfg.getMaxCeng()) return;
    this.layerLabel.text = floorText(floor);
    this.upCengLabel.visible = floor < cfg.getMaxCeng();
    // If the next floor needs 120 and the team on floor 2 has 90, PARAM1 becomes 30 and PARAM2
    // becomes 3. On the top floor the text is still written, but its label is hidden.
    const missing = cfg.getNextCengScore(floor) - this._sorce;
    this.upCengLabel.text = SN.GS('zqzd_up_ceng_daojishi_txt')
      .replace('PARAM1', String(missing))
      .replace('PARAM2', String(floor + 1));
  }

  private isIn(state: ZQZDMacthType): boolean {
    return this.mgr.getVsStatus() === state;
  }
  /**
   * Without a manager for this type of fight nobody counts as leader.
   */
  private leads(): boolean {
    return TeamFubenMgr.ins().getMgr(FightType_ZQZD)?.isSelfTeamLeader() ?? false;
  }
  /**
   * True means that the caller has to stop; the tip has been shown by then.
   */
  private refuseNonLeader(): boolean {
    if (!this.leads()) SN.AMTK('zqzd_this_btn_only_leader_can_click');
    return !this.leads();
  }
  onPipeiBtnTap(): void {
    if (this.refuseNonLeader()) return;
    if (this.isIn(ZQZDMacthType.CanMatch)) NetMsgHdlr.ins().requestMsg(Net.NetMsg_STRONGESTTEAM_StrongestTeamStartMatch, undefined);
    else if (this.isIn(ZQZDMacthType.matching)) this.cancelMatch();
  }
  /** Who calls off a search doesn't want the next one either. */
  private cancelMatch(): void {
    // Cleared before the request goes out, so that the message about the end of the search finds
    // the switch off and matchIfWanted doesn't start another.
    this.setAutoMatch(false);
    NetMsgHdlr.ins().requestMsg(Net.NetMsg_STRONGESTTEAM_StrongestTeamEndMatch, undefined);
  }
  onAutoMatchBoxTap(): void {
    // Unticking skips the leader check and so gives no tip. Ticking by anyone but the leader shows
    // the tip and puts the box back to off.
    this.setAutoMatch(this.autoMatchBox.selected && !this.refuseNonLeader());
    this.matchIfWanted();
  }
  private setAutoMatch(on: boolean): void {
    MainZQZDUI.isAutoMatch = this.autoMatchBox.selected = on;
  }
  private matchIfWanted(): void {
    // While a fight or its result is on screen the request is dropped, not queued. The next end
    // message or a new tick of the box tries again.
    if (!MainZQZDUI.isAutoMatch || !this.isIn(ZQZDMacthType.CanMatch) || this.isWatching()) return;
    // Passed along as the answer to a refusal: with the switch off, later end messages don't
    // repeat the request.
    const refused = (): void => this.setAutoMatch(false);
    NetMsgHdlr.ins().requestMsg(Net.NetMsg_STRONGESTTEAM_StrongestTeamStartMatch, undefined, undefined, null, refused);
  }
}
