/*
 * Fits the common team panel to the expedition: the panel and its rows share one run, and the rest
 * is inherited.
 */
import { LineupTeamItem_IR } from '../lineup/LineupTeamItem_IR';
import { LineupTeamUI } from '../lineup/LineupTeamUI';
import { expeditionRun } from './expeditionRun';

class ExpeditionTeamItem_IR extends LineupTeamItem_IR {
  protected readonly run = expeditionRun;
}
/** Who goes on the expedition. */
export class ExpeditionTeamUI extends LineupTeamUI {
  readonly pskinName = 'expeditionTeamUISkin';
  protected readonly run = expeditionRun;
  protected readonly row = ExpeditionTeamItem_IR;
}
