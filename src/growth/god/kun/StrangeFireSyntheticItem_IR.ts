/*
 * Draws one entry of the list in StrangeFireSyntheticUI: the level of the fire as title, its count
 * in the bag, the selection mark and a dot. The bag is read when the data changes, so the owner
 * must supply new entries for a changed bag to show.
 */
import { StrUtil } from '../../../boot/StrUtil';
import { isCovered } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import type { FireCell } from './FireCell';
import { fireMaterial } from './lines';
import { StrangeFireCfg } from './StrangeFireCfg';

/** A fire that can be made. */
export class StrangeFireSyntheticItem_IR extends ItemRenderer<{ id: number; sel: boolean }> {
  declare selectImg: Image;
  declare titleLabel: Label;
  declare itemComp: FireCell;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    show(sel, this.selectImg);
    this.titleLabel.text = StrUtil.ins().getParamStr('the_kun_fire_synthetic', StrangeFireCfg.ins().getFireLvByFireItemId(id));
    this.itemComp.showFire(id, { count: BagMgr.ins().getItemCountByItemId(id) });
    // The dot depends on the material for this fire, not on the number already held of the fire
    // itself.
    show(isCovered(fireMaterial(id)), this.dotImg);
  }
}
