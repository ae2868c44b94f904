/*
 * Draws one star map for the id in data, with its points and lines lit up to the map's level.
 * dataChanged derives shape, level and top from the id and redraws everything, so the item can be
 * given another map.
 */
import { addMcToGrp, removeMcFromGrp } from '../../../common/uiEffect';
import { type Group, type Image, ItemRenderer, type Parts } from '../../../platform/ui/controls';
import { drawLines, pointsOf, showOnly } from './constellation';
import { starMapLine } from './starLines';
import type { StarMapPointCell } from './StarMapPointCell';
import { TiannvStarMapUtil } from './TiannvStarMapUtil';

const LAST_POINT = 'UI_158';
const POINT = 'UI_159';
const CLIP = 'point';

/** A star map, by its id: each level lights a point. */
export class SubTiannvStarPowerXingTuItem_IR extends ItemRenderer<number> {
  declare starBgImg: Image;
  declare lineBgImg: Image;
  declare starGrpList: Parts<Group, 0>;

  override dataChanged(): void {
    const layout = TiannvStarMapUtil.layoutOf(this.data);
    const lv = starMapLine.lv(this.data);
    const top = starMapLine.top(this.data);
    this.starBgImg.source = TiannvStarMapUtil.getStarMapBgUrl(layout);
    this.lineBgImg.source = TiannvStarMapUtil.getStarMapLineBgUrl(layout);
    showOnly(this.starGrpList, layout);
    drawLines(this, layout, top, (point) => lv >= point);
    pointsOf<StarMapPointCell>(this, layout, top).forEach((point, i) => {
      if (!point) return;
      point.lightImg.visible = false;
      // Clears the clip of an earlier draw, which would otherwise stay on an unlit point.
      removeMcFromGrp(point.mcGrp, CLIP);
      // Index i belongs to level i + 1: at level 3, indexes 0 to 2 get a clip.
      if (lv > i) addMcToGrp(point.mcGrp, i + 1 === top ? LAST_POINT : POINT, 0, 0, CLIP);
    });
  }
}
