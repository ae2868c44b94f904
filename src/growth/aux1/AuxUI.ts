import { PanelUILayer } from '../../app/PanelUILayer';

/** The tab on which one growth line is raised. pending: nearly all */
export class AuxUI extends PanelUILayer<{ auxType: number }> {
  readonly pskinName: string = 'auxUISkin';
}
