/*
 * Fits the common panel for choosing units to the expedition: the panel and its rows share one
 * run, and the rest of the behaviour is inherited.
 */
import { LineupPrepareItem_IR } from '../lineup/LineupPrepareItem_IR';
import { LineupPrepareUI } from '../lineup/LineupPrepareUI';
import { expeditionRun } from './expeditionRun';

class ExpeditiongPrepareItem_IR extends LineupPrepareItem_IR {
  protected readonly run = expeditionRun;
}
/** Who of a kind goes on the expedition. */
export class ExpeditionPrepareUI extends LineupPrepareUI {
  readonly pskinName = 'expeditionPrepareUISkin';
  protected readonly run = expeditionRun;
  protected readonly row = ExpeditiongPrepareItem_IR;
}
