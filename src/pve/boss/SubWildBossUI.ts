import { PanelUILayer } from '../../app/PanelUILayer';

/** The wild bosses. pending: all */
export class SubWildBossUI extends PanelUILayer<{ bossId?: number }> {
  readonly pskinName = 'pendingPageSkin';
}
