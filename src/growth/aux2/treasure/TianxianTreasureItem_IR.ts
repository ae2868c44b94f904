import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import * as Attr from '../../../ids/attrTypes';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { Panel_TianxianDetailTipUI } from '../../../ids/panels';
import { type Image, ItemRenderer } from '../../../platform/ui/controls';
import { Aux2Mgr } from '../Aux2Mgr';
import { TianxianDetailTipUI } from '../tianxian/TianxianDetailTipUI';

/** A tianxian that can be drawn. */
export class TianxianTreasureItem_IR extends ItemRenderer<number> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare preciousImg: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.iconImg.aett(() => this.openTip());
  }
  override dataChanged(): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_tianxian);
    this.bgImg.source = cfg.getQualityImg(this.data);
    this.iconImg.source = cfg.getIconUrl(this.data);
    this.baseImg.source = cfg.getQualityBaseImg(this.data);
    show(cfg.isPrecious(this.data), this.preciousImg);
  }
  /** As it comes. */
  private openTip(): void {
    const [cfg, id] = [Aux2Mgr.ins().getCfg(AuxType_tianxian), this.data];
    const attrs = [
      { ck: Attr.AttrType_Hp, cv: cfg.getBaseHp(id) },
      { ck: Attr.AttrType_Atk, cv: cfg.getBaseAtk(id) },
      { ck: Attr.AttrType_Defense, cv: cfg.getBaseDef(id) },
      { ck: Attr.AttrType_XianAtk, cv: cfg.getBaseXianAtk(id) },
      { ck: Attr.AttrType_XianAtk0, cv: cfg.getBaseXianAtk0(id) },
      { ck: Attr.AttrType_XianDef, cv: cfg.getBaseXianDef(id) },
    ];
    openPanel(Panel_TianxianDetailTipUI, TianxianDetailTipUI.getAuxDetailTipData(id, 1, 0, 0, 0, attrs));
  }
}
