import { NetMsg_STRONGESTTEAM_ModifyStrongestTeamName } from '../../../ids/netMessages';
import { StrongestTeamNameUI } from './StrongestTeamNameUI';

/** The leader gives the team another name. */
export class StrongestTeamChangeNameUI extends StrongestTeamNameUI {
  readonly pskinName = 'strongestTeamChangeNameUISkin';
  protected readonly costKeys = ['strongest_team_change_team_name_cost_money', 'strongest_team_change_team_name_cost'] as const;

  protected send(name: string): void {
    this.requestOnce(NetMsg_STRONGESTTEAM_ModifyStrongestTeamName, { name }, () => this.close(), 'name');
  }
}
