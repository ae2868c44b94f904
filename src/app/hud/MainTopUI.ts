import { PanelUILayer } from '../PanelUILayer';

/** What lies over the HUD: quick use, unlocks, the curtain. pending */
export class MainTopUI extends PanelUILayer {
  readonly pskinName = 'mainTopUISkin';
}
