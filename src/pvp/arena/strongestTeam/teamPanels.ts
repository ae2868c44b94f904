import { UILayerMgr } from '../../../app/UILayerMgr';
import { openPanel } from '../../../common/openPanel';
import { Panel_StrongestTeamListUI, Panel_StrongestTeamUI } from '../../../ids/panels';
import { StrongestTeamMgr } from './StrongestTeamMgr';

/** The tabs of the own team. */
export const Tab_Info = 1;
export const Tab_Members = 2;
/** The tabs of the rankings and rewards. */
export const Tab_SeasonRank = 557;
export const Tab_SeasonReward = 558;
export const Tab_DayReward = 559;

export function openOwnTeam(): void {
  if (!UILayerMgr.ins().hasUILayer(Panel_StrongestTeamUI)) openPanel(Panel_StrongestTeamUI);
}
export const closeOwnTeam = (): void => UILayerMgr.ins().releaseUILayerById(Panel_StrongestTeamUI);
/** Opens the player's team; who has none sees those that he may join. */
export function openStrongestTeam(): void {
  if (StrongestTeamMgr.ins().isHasSTeam()) openOwnTeam();
  else openPanel(Panel_StrongestTeamListUI);
}
