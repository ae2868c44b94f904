/*
 * Fits the shared line-up panel and its rows to the tower by giving both the same run, so they
 * work on one line-up.
 */
import { LineupTeamItem_IR } from '../lineup/LineupTeamItem_IR';
import { LineupTeamUI } from '../lineup/LineupTeamUI';
import { tslxRun } from './tslxRun';

class TSLXTeamItem_IR extends LineupTeamItem_IR {
  protected readonly run = tslxRun;
}
/** Who climbs the tower. */
export class TSLXTeamUI extends LineupTeamUI {
  readonly pskinName = 'TSLXTeamUISkin';
  protected readonly run = tslxRun;
  protected readonly row = TSLXTeamItem_IR;
}
