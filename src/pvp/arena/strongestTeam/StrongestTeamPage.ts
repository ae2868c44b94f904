/*
 * Common ground of the pages about the own team: it asks the server for the team and draws the
 * manager's record once the reply is in. Later pushes and local messages redraw it, a new name
 * redraws only the name, and the loss of the team closes its panels. Subclasses add to refresh and
 * showTeamName and have to call the base versions.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { EliteMemberCell } from '../../../guild/elite/EliteMemberCell';
import * as Local from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import type { Label, Parts } from '../../../platform/ui/controls';
import { StrongestTeamCfg } from './StrongestTeamCfg';
import { StrongestTeamMgr } from './StrongestTeamMgr';
import { closeOwnTeam } from './teamPanels';

/** A page about the own team: its record, and the cards of its members. */
export abstract class StrongestTeamPage extends PanelUILayer {
  /**
   * A subclass that declares this field replaces the list, so it must repeat this entry to keep
   * the redraw.
   */
  protected override readonly redrawsOnLocal = [Local.LocalMsg_ZQZD_TEAMMEMBER_CHANGE];
  declare fightNumLabel: Label;
  declare winRateLabel: Label;
  declare danLabel: Label;
  declare scoreLabel: Label;
  declare teamNameLabel: Label;
  declare cardCompList: Parts<EliteMemberCell>;

  protected override initCommon(): void {
    this.askTeam();
  }
  protected askTeam(): void {
    this.requestMsg(Net.NetMsg_STRONGESTTEAM_ViewStrongestTeam, undefined, () => this.refresh());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_STRONGEST_TEAM_onStrongestTeamPersonalInfoNty, () => {
      // Without a team there is nothing to draw; closing is left to the listener for the team id.
      if (StrongestTeamMgr.ins().isHasSTeam()) this.refresh();
    });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_ZQZD_TEAMID_CHANGE, () => {
      // The id also changes when a team is gained, so the panels close only if none is left.
      if (!StrongestTeamMgr.ins().isHasSTeam()) closeOwnTeam();
    });
    this.addLocalMsgListener(Local.LocalMsg_ZQZD_TEAMNAME_CHANGE, () => this.showTeamName(StrongestTeamMgr.ins().getSelfTeamInfo().name));
  }

  protected override refresh(): void {
    const { fightNum, winNum, score, name, members } = StrongestTeamMgr.ins().getSelfTeamInfo();
    this.fightNumLabel.text = String(fightNum);
    // Without fights the rate is 0.00%, which avoids dividing by zero; 3 wins in 8 fights give
    // 37.50%.
    this.winRateLabel.text = `${(fightNum ? (winNum / fightNum) * 100 : 0).toFixed(2)}%`;
    this.danLabel.text = StrongestTeamCfg.ins().getDanDesc(score);
    this.scoreLabel.text = String(score);
    this.showTeamName(name);
    this.cardCompList.forEach((card, i) => card.show(members[i]));
  }
  protected showTeamName(name: string): void {
    this.teamNameLabel.text = name;
  }
}
