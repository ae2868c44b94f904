import { PanelUILayer } from '../../../app/PanelUILayer';

/** Soul power (hunli), a page of `FlyUI`. pending: all */
export class SubFlyHunliUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
