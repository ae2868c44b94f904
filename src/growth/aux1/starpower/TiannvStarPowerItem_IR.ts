import { isCovered } from '../../../common/growth/Line';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { TiannvUtil } from '../tiannv/TiannvUtil';
import { nextMap, starMapLine } from './starLines';
import { Tab_StarUp, XINGTU_ID } from './starTabs';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';

export interface StarEntry {
  id: number;
  sel: boolean;
  tabType: number;
}

/** Whether the first map that is not at its top can rise; later ones wait for it. */
function isStarMapLit(): boolean {
  const next = nextMap();
  return TiannvStarPowerMgr.ins().isPreAllLvMax() && next !== undefined && isCovered(starMapLine.price(next));
}

/** A star to choose, or the way to the star maps. */
export class TiannvStarPowerItem_IR extends ItemRenderer<StarEntry> {
  declare starImg: Image;
  declare focusImg: Image;
  declare lvLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel, tabType } = this.data;
    const isMap = id === XINGTU_ID;
    this.focusImg.visible = sel;
    this.starImg.source = TiannvUtil.starId2ScrollerImg(id);
    this.lvLabel.text = !isMap && tabType === Tab_StarUp ? `LV.${TiannvStarPowerMgr.ins().getXingtuLvById(id)}` : '';
    this.dotImg.visible = isMap ? isStarMapLit() : TiannvUtil.isTNSPItemDotActive(id, tabType);
  }
}
