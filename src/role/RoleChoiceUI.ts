import { FuncMgr } from '../app/FuncMgr';
import { PanelUILayer } from '../app/PanelUILayer';
import { shiftContent } from '../boot/ui/adaptScreen';
import { show } from '../common/item/cellParts';
import { openFengmo } from '../growth/fly/fengmo/openFengmo';
import { Badge } from '../ids/badges';
import { Func_ChangeProfession, Func_Fly, Func_FmSystem } from '../ids/functions';
import { Panel_ChangeProfessionUI, Panel_FlyUI, Panel_RoleUI } from '../ids/panels';
import type { Button } from '../platform/ui/controls';

/** Where the role's button of the bottom bar leads when there are several ways. */
export class RoleChoiceUI extends PanelUILayer {
  readonly pskinName = 'roleChoiceUISkin';
  declare roleBtn: Button;
  declare professionBtn: Button;
  declare flyBtn: Button;
  declare fengmoBtn: Button;

  protected override initCommon(): void {
    this.closesOnTap(this);
    this.bindPanel(this.roleBtn, Panel_RoleUI);
    this.bindPanel(this.professionBtn, Panel_ChangeProfessionUI);
    this.bindPanel(this.flyBtn, Panel_FlyUI);
    show(FuncMgr.ins().isFuncOpen(Func_ChangeProfession), this.professionBtn);
    show(FuncMgr.ins().isFuncOpen(Func_Fly), this.flyBtn);
    this.bindTap(this.fengmoBtn, openFengmo);
    show(FuncMgr.ins().isFuncOpen(Func_FmSystem), this.fengmoBtn);
  }
  /** Stays beside the bottom bar's button, whatever the size of the screen. */
  override adaptScreen(): void {
    shiftContent(this);
  }
  protected override regDots(): void {
    this.regDot(Badge.Role, this.roleBtn);
    this.regDot(Badge.ChangeProfession, this.professionBtn);
    this.regDot(Badge.Fly, this.flyBtn);
    this.regDot(Badge.FmSystem, this.fengmoBtn);
  }
}
