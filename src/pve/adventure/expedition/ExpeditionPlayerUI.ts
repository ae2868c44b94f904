/*
 * Fits the common opponent panel to the expedition: the panel and its rows get the same run, and
 * the rest of the behaviour is inherited.
 */
import { LineupOpponentUI } from '../lineup/LineupOpponentUI';
import { LineupPlayerItem_IR } from '../lineup/LineupPlayerItem_IR';
import { expeditionRun } from './expeditionRun';

class ExpeditionPlayerItem_IR extends LineupPlayerItem_IR {
  protected readonly run = expeditionRun;
}
/** Whose line-up stands in the way. */
export class ExpeditionPlayerUI extends LineupOpponentUI {
  readonly pskinName = 'expeditionPlayerUISkin';
  protected readonly run = expeditionRun;
  protected readonly row = ExpeditionPlayerItem_IR;
}
