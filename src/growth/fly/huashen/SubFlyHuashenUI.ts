import { PanelUILayer } from '../../../app/PanelUILayer';

/** The avatars (huashen), a page of `FlyUI`. pending: all */
export class SubFlyHuashenUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
