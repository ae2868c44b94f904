/*
 * Describes the expedition to the shared line-up code as one LineupRun record of constants and
 * callbacks, the latter reaching ExpeditionMgr and ExpeditionUtil only when they are called.
 */
import { FightType_Expedition } from '../../../ids/fightTypes';
import { LocalMsg_EXPEDITION_DisplayTeamChange } from '../../../ids/localMessages';
import {
  NetMsg_EXPEDITION_onYuanzhengImageInfoNty,
  NetMsg_YUANZHENG_onYuanzhengTeamInfoNty,
  NetMsg_YUANZHENG_SaveTeamInfo,
} from '../../../ids/netMessages';
import { Panel_ExpeditionPrepare, Panel_ExpeditionTeamUI } from '../../../ids/panels';
import type { LineupRun } from '../lineup/LineupRun';
import { ExpeditionMgr } from './ExpeditionMgr';
import { ExpeditionUtil } from './ExpeditionUtil';

export const expeditionRun: LineupRun = {
  mgr: () => ExpeditionMgr.ins(),
  fightType: FightType_Expedition,
  // The arguments pass through unchanged, so the parameters of initTeamAuxComp have to keep
  // fitting those that LineupRun gives to fillSlot.
  fillSlot: (...unit) => ExpeditionUtil.initTeamAuxComp(...unit),
  teamPanel: Panel_ExpeditionTeamUI,
  preparePanel: Panel_ExpeditionPrepare,
  saveRequest: NetMsg_YUANZHENG_SaveTeamInfo,
  teamPush: NetMsg_YUANZHENG_onYuanzhengTeamInfoNty,
  opponentPush: NetMsg_EXPEDITION_onYuanzhengImageInfoNty,
  displayChange: LocalMsg_EXPEDITION_DisplayTeamChange,
  roomTip: 'expedition_has_team_avalible',
  loadReviveTip: () => ExpeditionUtil.loadReviveTip(),
};
