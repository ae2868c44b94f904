import { PanelUILayer } from '../../app/PanelUILayer';

/** What players of the mini-game get. */
export class SubFuliWXFuliUI extends PanelUILayer {
  readonly pskinName = 'subFuliWXFuliUISkin';
}
