import { PanelUILayer } from '../../../app/PanelUILayer';

/** The tower of the demon kings. pending: all */
export class SubYaowangtaUI extends PanelUILayer<{ tabType?: number } | void> {
  readonly pskinName = 'pendingPageSkin';
}
