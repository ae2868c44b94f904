import { UILayerMgr } from '../../../app/UILayerMgr';
import { NetMsg_STRONGESTTEAM_CreateStrongestTeam } from '../../../ids/netMessages';
import { Panel_StrongestTeamListUI } from '../../../ids/panels';
import { RoleMgr } from '../../../role/RoleMgr';
import { StrongestTeamNameUI } from './StrongestTeamNameUI';
import { openOwnTeam } from './teamPanels';

/** Founds a team, which the player then leads. */
export class StrongestTeamCreateTeamUI extends StrongestTeamNameUI {
  readonly pskinName = 'strongestTeamCreateTeamUISkin';
  protected readonly costKeys = ['strongest_team_create_team_cost_money', 'strongest_team_create_team_cost'] as const;

  protected send(name: string): void {
    this.requestOnce(
      NetMsg_STRONGESTTEAM_CreateStrongestTeam,
      { name, fc: RoleMgr.ins().getFinalFC() },
      () => {
        openOwnTeam();
        UILayerMgr.ins().releaseUILayerById(Panel_StrongestTeamListUI);
        this.close();
      },
      'team',
    );
  }
}
