import { PanelUILayer } from '../../../app/PanelUILayer';

/** God equipment: 1 rerolls it, 2 raises its stage. pending: all */
export class SubGodEquipUI extends PanelUILayer<{ type: number }> {
  readonly pskinName = 'pendingPageSkin';
}
