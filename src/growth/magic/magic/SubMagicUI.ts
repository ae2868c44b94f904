import { PanelUILayer } from '../../../app/PanelUILayer';

/** pending: all of it */
export class SubMagicUI extends PanelUILayer {
  readonly pskinName = 'subMagicUISkin';
}
