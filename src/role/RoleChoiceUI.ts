import { PanelUILayer } from '../app/PanelUILayer';
import { shiftContent } from '../boot/ui/adaptScreen';
import { Panel_ChangeProfessionUI, Panel_RoleUI } from '../ids/panels';
import type { Button } from '../platform/ui/controls';

const DOT_ROLE = 1;
const DOT_PROFESSION = 1140;

/** Where the role's button of the bottom bar leads when there are several ways. pending: flying and fengmo */
export class RoleChoiceUI extends PanelUILayer {
  readonly pskinName = 'roleChoiceUISkin';
  declare roleBtn: Button;
  declare professionBtn: Button;

  protected override initCommon(): void {
    this.closesOnTap(this);
    this.bindPanel(this.roleBtn, Panel_RoleUI);
    this.bindPanel(this.professionBtn, Panel_ChangeProfessionUI);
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
