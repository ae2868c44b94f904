/*
 * Shows two matched teams face to face and counts down to their fight. The opponents come with the
 * panel's data, the own members from the team manager of this fight type. Two counters run side by
 * side in update_1s: at the end of the first, the master's client starts asking for the fight, and
 * the second closes the panel if no battle start has done so.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { FightType_ZQZD } from '../../../ids/fightTypes';
import { NetMsg_BATTLE_onBattleStartNty, NetMsg_DUNGEON_DungeonChallenge } from '../../../ids/netMessages';
import type { Label, Parts } from '../../../platform/ui/controls';
import { TeamFubenMgr } from '../../../pve/team/TeamFubenMgr';
import { StrongestTeamMgr, type StrongestTeamOpponentRecord } from './StrongestTeamMgr';
import type { TeamFaceCell } from './TeamFaceCell';

/** Seconds until the fight, and until the panel gives up waiting for it. */
const FIGHT_IN = 4;
/**
 * Must stay above FIGHT_IN, or there is no time to ask. With 4 and 10 and steps of one second, the
 * fight can be requested from the 4th to the 10th second.
 */
const CLOSES_IN = 10;

/** Two teams have found each other; the fight begins by itself. */
export class StrongestTeamVsUI extends PanelUILayer<{ data: StrongestTeamOpponentRecord }> {
  readonly pskinName = 'strongestTeamVsUISkin';
  declare selfTeamLabel: Label;
  declare selfCompList: Parts<TeamFaceCell>;
  declare opponentTeamLabel: Label;
  declare opponentCompList: Parts<TeamFaceCell>;
  declare tickLabel: Label;
  private fightIn = FIGHT_IN;
  private closesIn = CLOSES_IN;

  protected override initCommon(): void {
    const { teamName, infos } = this.data.data;
    // Without a manager for this fight type the list is empty, and the own faces are shown without
    // members.
    const own = TeamFubenMgr.ins().getMgr(FightType_ZQZD)?.getTeamMemberInfos() ?? [];
    this.selfTeamLabel.text = StrongestTeamMgr.ins().getSelfTeamInfo().name;
    this.opponentTeamLabel.text = teamName;
    this.selfCompList.forEach((face, i) => face.show(own[i]));
    this.opponentCompList.forEach((face, i) => face.show(infos[i]));
    this.showTick();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_BATTLE_onBattleStartNty, switchToBattleOn([FightType_ZQZD], { after: () => this.leave() }));
  }
  /** The change to the fight closes panels too. */
  private leave(): void {
    // The panel may already be closed when this runs after the switch to the fight, so it is not
    // closed twice.
    if (!this.closed) this.close();
  }

  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.fightIn -= dt;
    this.closesIn -= dt;
    this.showTick();
    if (this.fightIn <= 0) this.challenge();
    if (this.closesIn <= 0) this.close();
  }
  private showTick(): void {
    // Whole seconds, rounded down and never below 0: 2.4 shows 2, and -3 still shows 0 while the
    // panel waits.
    this.tickLabel.text = SN.GS('kingfight_battle_tick_tip').replace('TIME', String(Math.max(Math.floor(this.fightIn), 0)));
  }
  /** Asks for the fight, again each second until it begins. */
  private challenge(): void {
    const { isMaster, leaderId } = this.data.data;
    // Only the client whose data has isMaster set sends the request; the others wait for the
    // battle to start.
    if (isMaster) this.requestMsg(NetMsg_DUNGEON_DungeonChallenge, { fightType: FightType_ZQZD, param1: leaderId });
  }
}
