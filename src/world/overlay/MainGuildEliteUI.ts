/*
 * Overlay of the guild elite contest, driven by the state and the time of the next state in
 * GuildEliteMgr. The server's messages redraw the ranking, the next opponent and the banner, while
 * the time tick redraws the banner alone. The state picks the banner's text, decides how the
 * opponent is described, and switches the extras for cheering and preparing.
 */
import { SN } from '../../boot/SN';
import * as UIUtil from '../../common/UIUtil';
import { serverName } from '../../common/rank/person';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import { FightType_GuildElite } from '../../ids/fightTypes';
import { NetMsg_GUILD_onGuildEliteInfoNty, NetMsg_GUILD_onGuildElitePersonalInfoNty } from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { countdownTo, fillRows, leaveSpecialMap, READY_CLIP, showPhase } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/**
 * These two states have names because more than the banner's text depends on them: the cheering
 * button's countdown and clip, the next teams' line, and the wording for the next opponent.
 */
const Cheering = 21;
const Preparing = 22;
/** The banner's text by contest state; other states have no banner. */
const phases: Readonly<Record<number, string>> = {
  [Cheering]: 'guild_elite_start_tip',
  [Preparing]: 'guild_elite_next_tip',
  31: 'guild_elite_final_tip',
  51: 'guild_elite_end_tip',
};
/**
 * One place for each of the five labels in a column; a longer ranking needs more labels in the
 * skin as well.
 */
const PLACES = [1, 2, 3, 4, 5] as const;

/** The contest of the guilds' elites: who leads, whom the own guild meets next, and when. */
export class MainGuildEliteUI extends SpecialMapOverlay {
  static readonly TIP_BG_IMG_HEIGHT1 = 68;
  /** With room for the next teams. */
  static readonly TIP_BG_IMG_HEIGHT2 = 96;
  readonly pskinName = 'mainGuildEliteUISkin';
  declare leftTopSysGrp: Group;
  declare descBtn: Button;
  declare rewardBtn: Button;
  declare logBtn: Button;
  declare rightSysGrp: Group;
  declare viewBattleBtn: Button;
  declare teamBtn: Button;
  declare cheerGrp: Group;
  declare cheerTimeImg: Image;
  declare cheerTimeLabel: Label;
  declare returnBtn: Button;
  declare infoGrp: Group;
  declare rankNumLabelList: Parts<Label, 5>;
  declare guildRankLabelList: Parts<Label, 5>;
  declare scoreLabelList: Parts<Label, 5>;
  declare nextGuildLabel: Label;
  declare nextGuildNameLabel: Label;
  declare tipGrp: Group;
  declare tipBgImg: Image;
  declare openNameLabel: Label;
  declare openTimeLabel: Label;
  declare nextTeamLabel: Label;

  protected groups(): OverlayGroups {
    const { leftTopSysGrp, infoGrp, rightSysGrp, tipGrp } = this;
    // A state without a text, or a time of 0, leaves no banner. refreshTipGrp uses the same two
    // conditions before it writes the banner, so they must be changed together.
    const isTipShown = (): boolean => !!phases[GuildEliteMgr.ins().getState()] && GuildEliteMgr.ins().getNextStateTick() > 0;
    return {
      right: [rightSysGrp, infoGrp],
      centre: [tipGrp],
      bottom: [tipGrp],
      hidden: [leftTopSysGrp, infoGrp, rightSysGrp],
      conditional: [[tipGrp, isTipShown]],
    };
  }
  protected override initCommon(): void {
    this.bindPanel(this.descBtn, Panel.Panel_SysDescUI, { key: 'guildelite_desc' });
    this.bindPanel(this.rewardBtn, Panel.Panel_GuildEliteRewardPreviewUI);
    this.bindPanel(this.logBtn, Panel.Panel_GuildEliteRecordUI);
    this.bindPanel(this.viewBattleBtn, Panel.Panel_GuildEliteViewBattleUI);
    this.bindPanel(this.teamBtn, Panel.Panel_GuildEliteTeamListUI, { fight_type: FightType_GuildElite });
    this.bindPanel(this.cheerGrp, Panel.Panel_GuildEliteCheerUI);
    this.bindTap(this.returnBtn, leaveSpecialMap);
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([NetMsg_GUILD_onGuildEliteInfoNty, NetMsg_GUILD_onGuildElitePersonalInfoNty], () => this.refresh());
  }
  protected override refresh(): void {
    this.refreshInfoGrp();
    this.refreshTipGrp();
  }
  protected override refreshTimeTick(): void {
    // The ranking and the opponent have no countdown and wait for a server message.
    this.refreshTipGrp();
  }

  refreshInfoGrp(): void {
    const columns = [this.rankNumLabelList, this.guildRankLabelList, this.scoreLabelList];
    const ranks = PLACES.map((place) => GuildEliteMgr.ins().getGuildRankInfo(place));
    fillRows(columns, ranks, ({ rank, guildName, guildId, score }) => [rank, serverName(guildName, guildId), score]);
    // An empty key means that there is nothing to say, and the label is cleared instead of keeping
    // the words of an earlier state.
    const [labelKey, showsName] = this.nextOpponent();
    this.nextGuildLabel.text = labelKey && SN.GS(labelKey);
    this.nextGuildNameLabel.text = showsName ? serverName(GuildEliteMgr.ins().getNextGuildName(), GuildEliteMgr.ins().getNextGuildId()) : '';
  }
  /**
   * The order of the tests matters. A guild in the final gets the final's wording whatever the
   * state. Otherwise a state other than cheering or preparing means that it did not reach the
   * final. Within those two, a next guild's id brings its name. With no id, preparing says that
   * there is no battle, and cheering says nothing.
   */
  private nextOpponent(): [labelKey: string, showsName: boolean] {
    const mgr = GuildEliteMgr.ins();
    const state = mgr.getState();
    if (mgr.isEnterFinal()) return ['guild_elite_fanal_battle_team', true];
    if (state !== Cheering && state !== Preparing) return ['guild_elite_not_enter_fanal_battle', false];
    if (mgr.getNextGuildId()) return ['guild_elite_next_battle_team', true];
    return [state === Preparing ? 'guild_elite_have_not_battle' : '', false];
  }

  refreshTipGrp(): void {
    const mgr = GuildEliteMgr.ins();
    const state = mgr.getState();
    const time = mgr.getNextStateTick();
    // Both need time left, so at 0 the countdown and the next teams' line are gone even if the
    // state has not changed yet. They exclude each other, as they ask for different states.
    const cheers = time > 0 && state === Cheering;
    const prepares = time > 0 && state === Preparing;
    this.cheerTimeImg.visible = cheers;
    this.cheerTimeLabel.text = cheers ? countdownTo(time) : '';
    // The line of the next teams and the taller background go together: 96 high while preparing,
    // 68 otherwise.
    this.nextTeamLabel.visible = prepares;
    this.tipBgImg.height = prepares ? MainGuildEliteUI.TIP_BG_IMG_HEIGHT2 : MainGuildEliteUI.TIP_BG_IMG_HEIGHT1;
    // Without a text or time left the labels are not touched; the condition in groups() covers the
    // same case for the banner as a whole.
    if (time > 0 && phases[state]) showPhase(this, phases[state], time);
    // The clip runs on the cheering button while cheering is open and is taken off when preparing
    // begins.
    if (cheers) UIUtil.addMcToGrp(this.cheerGrp, READY_CLIP, 0, 0, READY_CLIP, -1, false);
    else if (prepares) UIUtil.removeMcFromGrp(this.cheerGrp, READY_CLIP);
  }
}
