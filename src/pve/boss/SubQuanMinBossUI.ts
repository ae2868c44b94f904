import { PanelUILayer } from '../../app/PanelUILayer';

/** The world bosses. pending: all */
export class SubQuanMinBossUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
