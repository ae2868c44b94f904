import { PanelUILayer } from '../../../app/PanelUILayer';

/** pending: all of it */
export class SubMagicZhenfaUI extends PanelUILayer {
  readonly pskinName = 'subMagicZhenfaUISkin';
}
