import { PanelUILayer } from '../../../app/PanelUILayer';

/** The holy artifacts (shengqi). pending: all of it */
export class SubShengqiUI extends PanelUILayer {
  readonly pskinName = 'subShengqiUISkin';
}
