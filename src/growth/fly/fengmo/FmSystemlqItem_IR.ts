/*
 * Draws one cell of the lingqiao list from a bare id and a selected flag. The count of lit points,
 * the icon, the name and the dot are looked up again at each redraw, so the cell keeps no state
 * and its owner only has to hand over fresh data.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { show } from '../../../common/item/cellParts';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';
import { FmSystemUtil } from './FmSystemUtil';
import { Dot_Qishu } from './tabs';

export interface QishuChoice {
  id: number;
  sel: boolean;
}

/** A qishu to choose, with the number of its lit points. */
export class FmSystemlqItem_IR extends ItemRenderer<QishuChoice> {
  declare selImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lockImg: Image;
  declare dotImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;

  override dataChanged(): void {
    const { id, sel } = this.data;
    const cfg = FmSystemCfg.ins();
    const points = FmSystemMgr.ins().getLingqiaoLightNumByQishuId(id);
    show(sel, this.selImg);
    show(false, this.lockImg);
    show(DotUtil.isFmSystemDotActive(id, Dot_Qishu), this.dotImg);
    this.iconImg.source = cfg.getQishuSkillIconById(id, points);
    // Backdrop, icon and level text all hang on the same count: with 12 points lit the quality is
    // looked up for 12 and the label reads Lv.12.
    this.bgImg.source = FmSystemUtil.getHUnyuBaseImgByQuality(cfg.getLingqiaoQualityByLv(points));
    this.nameLabel.text = cfg.getQishuName(id);
    this.lvLabel.text = `Lv.${points}`;
  }
}
