import { PanelUILayer } from '../app/PanelUILayer';
import type { Looks } from './roleLooks';

export interface NewForm {
  type: number;
  desc: string;
  profession: number;
  datas: Looks;
  itemId: number;
  mcMode: number;
}

/** Shows a look that the role has just got. pending: the panel */
export class UnlockNewFormUI extends PanelUILayer<NewForm> {
  static readonly COMMON = 0;
  readonly pskinName = 'unlockNewFormUISkin';

  static genData(type: number, desc: string, profession: number, datas: Looks, itemId = 0, mcMode = 0): NewForm {
    return { type, desc, profession, datas, itemId, mcMode };
  }
}
