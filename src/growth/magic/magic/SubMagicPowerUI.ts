import { PanelUILayer } from '../../../app/PanelUILayer';

/** pending: all of it */
export class SubMagicPowerUI extends PanelUILayer {
  readonly pskinName = 'subMagicPowerUISkin';
}
