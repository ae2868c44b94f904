import { PanelUILayer } from '../app/PanelUILayer';
import { UILayerMgr } from '../app/UILayerMgr';
import { shiftContent } from '../boot/ui/adaptScreen';
import { Panel_ChangeProfessionUI, Panel_RoleUI } from '../ids/panels';
import { Ev_Tap } from '../platform/events';
import type { Button } from '../platform/ui/controls';

const DOT_ROLE = 1;
const DOT_PROFESSION = 1140;

/** Where the role's button of the bottom bar leads when there are several ways. pending: flying and fengmo */
export class RoleChoiceUI extends PanelUILayer {
  readonly pskinName = 'roleChoiceUISkin';
  declare roleBtn: Button;
  declare professionBtn: Button;

  protected override initCommon(): void {
    this.on(Ev_Tap, () => this.close());
    this.bindTap(this.roleBtn, () => UILayerMgr.ins().loadUILayer(Panel_RoleUI));
    this.bindTap(this.professionBtn, () => UILayerMgr.ins().loadUILayer(Panel_ChangeProfessionUI));
  }
  /** It stays with the bar's button. */
  override adaptScreen(): void {
    shiftContent(this);
  }
  protected override regDots(): void {
    this.regDot(DOT_ROLE, this.roleBtn);
    this.regDot(DOT_PROFESSION, this.professionBtn);
  }
}
