/*
 * Describes the tower to the shared line-up code: its manager, panels, messages and texts. The
 * team panel, its rows and the revival question all work from this one object.
 */
import { FightType_TSLX } from '../../../ids/fightTypes';
import { LocalMsg_TSLX_DisplayTeamChange } from '../../../ids/localMessages';
import { NetMsg_TSLX_onTslxImageInfoNty, NetMsg_TSLX_SaveTeamInfo, NetMsg_TXDY_onTslxTeamInfoNty } from '../../../ids/netMessages';
import { Panel_TSLXPrepare, Panel_TSLXTeamUI } from '../../../ids/panels';
import type { LineupRun } from '../lineup/LineupRun';
import { TSLXMgr } from './TSLXMgr';
import { TSLXUtil } from './TSLXUtil';

export const tslxRun: LineupRun = {
  mgr: () => TSLXMgr.ins(),
  fightType: FightType_TSLX,
  // Wrapped in a function because TSLXUtil imports this module in turn: read while the modules
  // load, the class might not be there yet.
  fillSlot: (...unit) => TSLXUtil.initTeamAuxComp(...unit),
  teamPanel: Panel_TSLXTeamUI,
  preparePanel: Panel_TSLXPrepare,
  saveRequest: NetMsg_TSLX_SaveTeamInfo,
  teamPush: NetMsg_TXDY_onTslxTeamInfoNty,
  opponentPush: NetMsg_TSLX_onTslxImageInfoNty,
  displayChange: LocalMsg_TSLX_DisplayTeamChange,
  roomTip: 'tslx_has_team_avalible_tip',
  loadReviveTip: (fight) => TSLXUtil.loadReviveTip(fight),
};
