import { ItemRenderer, type Label } from '../../platform/ui/controls';
import { VipPrivilegeCfg } from './VipPrivilegeCfg';

export interface Privilege {
  id: number;
  /** The value of the privilege at the selected VIP level. */
  value: number;
}

/** What a VIP level may do; "NUM" in the text is how often. */
export class VipPrivilege_IR extends ItemRenderer<Privilege> {
  declare descLabel: Label;

  override dataChanged(): void {
    this.descLabel.text = VipPrivilegeCfg.ins().getDesc(this.data.id).replace('NUM', String(this.data.value));
  }
}
