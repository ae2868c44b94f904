/*
 * Fills in what the shared companion cell leaves open: which kind of companion it looks up, and
 * the tip that a tap on its icon opens. The tip is built from the config alone, not from what the
 * player owns.
 */
import { openPanel } from '../../../common/openPanel';
import * as Attr from '../../../ids/attrTypes';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { Panel_TianxianDetailTipUI } from '../../../ids/panels';
import { Aux2Mgr } from '../Aux2Mgr';
import { TianxianDetailTipUI } from '../tianxian/TianxianDetailTipUI';
import { CalledCompanion_IR } from './CalledCompanion_IR';

/** A tianxian that can be drawn. */
export class TianxianTreasureItem_IR extends CalledCompanion_IR {
  protected readonly auxType = AuxType_tianxian;

  /**
   * The cell's data is the companion's id. Its six base values are read anew at each tap and
   * paired with their attribute types.
   */
  protected openTip(): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_tianxian);
    const id = this.data;
    const attrs = [
      { ck: Attr.AttrType_Hp, cv: cfg.getBaseHp(id) },
      { ck: Attr.AttrType_Atk, cv: cfg.getBaseAtk(id) },
      { ck: Attr.AttrType_Defense, cv: cfg.getBaseDef(id) },
      { ck: Attr.AttrType_XianAtk, cv: cfg.getBaseXianAtk(id) },
      { ck: Attr.AttrType_XianAtk0, cv: cfg.getBaseXianAtk0(id) },
      { ck: Attr.AttrType_XianDef, cv: cfg.getBaseXianDef(id) },
    ];
    openPanel(Panel_TianxianDetailTipUI, TianxianDetailTipUI.getAuxDetailTipData(id, 1, 0, 1, 0, attrs));
  }
}
