/*
 * Shows a button for each kind of companion whose function is open, and each button leads to the
 * panel of its kind. The rows of `ways` tie button, panel, badge and function together:
 * `initCommon` takes the panel and the function from them, `regDots` the badge, so a new kind
 * needs a row there and a button in the skin.
 */
import { FuncMgr } from '../../app/FuncMgr';
import { PanelUILayer } from '../../app/PanelUILayer';
import { shiftContent } from '../../boot/ui/adaptScreen';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';

/** The choice that the companions' button of the bottom bar opens. */
export class PartnerChoiceUI extends PanelUILayer {
  readonly pskinName = 'partnerChoiceUISkin';
  declare partnerBtn: Button;
  declare tiannvBtn: Button;
  declare xiantongBtn: Button;
  declare xingjunBtn: Button;
  declare tianxianBtn: Button;
  declare syzygyBtn: Button;
  declare shenmoBtn: Button;

  /** A button for each kind of companion, with its panel, badge and function. */
  private get ways(): readonly (readonly [button: Button, panel: number, dot: Badge, func: number])[] {
    return [
      [this.partnerBtn, Panel.Panel_PartnerUI, Badge.Partner, Func.Func_Partner],
      [this.tiannvBtn, Panel.Panel_TiannvFamily, Badge.TiannvFamily, Func.Func_Tiannv],
      [this.xiantongBtn, Panel.Panel_XiantongUI, Badge.Xiantong, Func.Func_Xiantong],
      [this.xingjunBtn, Panel.Panel_XingjunUI, Badge.Xingjun, Func.Func_Xingjun],
      [this.tianxianBtn, Panel.Panel_TianxianUI, Badge.Tianxian, Func.Func_Tianxian],
      [this.syzygyBtn, Panel.Panel_SyzygyUI, Badge.Syzygy, Func.Func_Heti],
      [this.shenmoBtn, Panel.Panel_YJSMUI, Badge.Yijieshenmo, Func.Func_Yijieshenmo],
    ];
  }
  protected override initCommon(): void {
    this.closesOnTap(this);
    for (const [button, panel, , func] of this.ways) {
      // Both are set, since a button that is merely invisible would still take up room in the
      // layout. This is settled once, during setup: a function that opens while the panel is up
      // does not bring its button.
      button.visible = button.includeInLayout = FuncMgr.ins().isFuncOpen(func);
      this.bindPanel(button, panel);
    }
  }
  protected override regDots(): void {
    // Rows whose button is hidden are registered as well.
    for (const [button, , dot] of this.ways) this.regDot(dot, button);
  }
  /** Stays beside the bottom bar's button, whatever the size of the screen. */
  override adaptScreen(): void {
    shiftContent(this);
  }
}
