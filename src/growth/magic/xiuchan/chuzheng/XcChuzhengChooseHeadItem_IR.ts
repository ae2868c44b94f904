/*
 * Draws one place in the beast lists of an expedition, either a beast or an open place. The cell
 * gets just an id and looks up quality, icon and whether the beast is out when its data changes.
 */
import { draw, show } from '../../../../common/item/cellParts';
import { picture } from '../../../../common/picture';
import { getQualityBaseImg, getQualityImg } from '../../../../common/uiQuality';
import { type Image, ItemRenderer } from '../../../../platform/ui/controls';
import { SyzygyCfg } from '../../../tianming/syzygy/SyzygyCfg';
import { SyzygyMgr } from '../../../tianming/syzygy/SyzygyMgr';
import { XiuchanMgr } from '../XiuchanMgr';

/** The id of a place that waits for a beast. */
export const NO_BEAST = 0;

/** A beast that goes on an expedition, or could. */
export class XcChuzhengChooseHeadItem_IR extends ItemRenderer<number> {
  declare iconImg: Image;
  declare baseImg: Image;
  declare bgImg: Image;
  declare addImg: Image;
  declare doingImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const id = this.data;
    // An open place has no beast to ask about, so it gets the frame of quality 1 and no icon.
    const quality = id ? SyzygyMgr.ins().getBeastQualityById(id) : 1;
    const icon = id ? picture('auxicon', SyzygyCfg.ins().getBeastIconById(id)) : '';
    draw(this, { icon, base: getQualityBaseImg(quality), frame: getQualityImg(quality) });
    show(id === NO_BEAST, this.addImg);
    // The dot is switched off for beasts and open places alike.
    show(false, this.dotImg);
    show(XiuchanMgr.ins().isOutingByUnitId(id), this.doingImg);
  }
}
