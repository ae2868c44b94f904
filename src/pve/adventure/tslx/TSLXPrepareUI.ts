/*
 * Binds the shared panel for preparing a line-up, and its rows, to `tslxRun`, so that both work on
 * the tower's state.
 */
import { LineupPrepareItem_IR } from '../lineup/LineupPrepareItem_IR';
import { LineupPrepareUI } from '../lineup/LineupPrepareUI';
import { tslxRun } from './tslxRun';

class TSLXPrepareItem_IR extends LineupPrepareItem_IR {
  protected readonly run = tslxRun;
}
/** Who of a kind climbs the tower. */
export class TSLXPrepareUI extends LineupPrepareUI {
  readonly pskinName = 'TSLXPrepareUISkin';
  protected readonly run = tslxRun;
  protected readonly row = TSLXPrepareItem_IR;
}
