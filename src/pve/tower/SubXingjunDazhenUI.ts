import { PanelUILayer } from '../../app/PanelUILayer';

/** The formation of the star lords. pending: all */
export class SubXingjunDazhenUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
