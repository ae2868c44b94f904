/*
 * Binds the shared opponent panel and its rows to `tslxRun`; panel and row have to name the same
 * run to work on the same line-up.
 */
import { LineupOpponentUI } from '../lineup/LineupOpponentUI';
import { LineupPlayerItem_IR } from '../lineup/LineupPlayerItem_IR';
import { tslxRun } from './tslxRun';

class TSLXPlayerItem_IR extends LineupPlayerItem_IR {
  protected readonly run = tslxRun;
}
/** A stage that another player's line-up guards. */
export class TSLXPlayerUI extends LineupOpponentUI {
  readonly pskinName = 'TSLXPlayerUISkin';
  protected readonly run = tslxRun;
  protected readonly row = TSLXPlayerItem_IR;
}
