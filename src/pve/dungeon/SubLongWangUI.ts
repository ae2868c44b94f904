import { PanelUILayer } from '../../app/PanelUILayer';

/** The dragon king's treasure. pending: all */
export class SubLongWangUI extends PanelUILayer<{ isTaskRewardSkip: boolean }> {
  readonly pskinName = 'pendingPageSkin';
}
