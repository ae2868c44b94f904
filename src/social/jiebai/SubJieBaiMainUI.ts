import { PanelUILayer } from '../../app/PanelUILayer';

/** pending: the sworn brothers */
export class SubJieBaiMainUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
