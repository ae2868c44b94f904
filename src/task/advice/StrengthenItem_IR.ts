/*
 * Draws one way to grow, for which the list supplies just the id and StrengthenCfg the rest. The
 * button is bound once and reads the current id when tapped, so it stays right when the row is
 * given another way.
 */
import { PanelRow } from '../../app/PanelRow';
import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import type { Button, Image, Label, Parts } from '../../platform/ui/controls';
import { StrengthenCfg } from './StrengthenCfg';

/** A way to grow, by its id: how good it is, and the way there. */
export class StrengthenItem_IR extends PanelRow<number> {
  declare bgImg: Image;
  declare titleBgImg: Image;
  /** Marks a way that is recommended today. */
  declare recImg: Image;
  declare iconImg: Image;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare starImgList: Parts<Image>;
  declare goBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.goBtn, () => {
      const skipId = StrengthenCfg.ins().getSkipId(this.data);
      // The jump takes two lookups: the way gives a skip id, and SysFuncSkipCfg turns that into
      // the type to open.
      SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(skipId));
    });
  }
  override dataChanged(): void {
    const cfg = StrengthenCfg.ins();
    const id = this.data;
    this.nameLabel.text = cfg.getName(id);
    this.descLabel.text = cfg.getDesc(id);
    this.iconImg.source = cfg.getIconUrl(id);
    // With 3 stars the images 0, 1 and 2 are lit and the others are unlit. A number above the
    // count of images lights them all.
    this.starImgList.forEach((star, i) => (star.source = i < cfg.getStar(id) ? '02xingxing2' : '02xingxing1'));
    this.refreshRecommended(cfg.isInRecDays(id));
  }
  /**
   * Both looks are set in full, since a row used again may come from a recommended way.
   */
  private refreshRecommended(recommended: boolean): void {
    this.bgImg.source = recommended ? '119dikuang' : 'cm_neirongdi1';
    this.titleBgImg.source = recommended ? '117biaotidi' : '119biaotidi';
    this.recImg.visible = recommended;
  }
}
