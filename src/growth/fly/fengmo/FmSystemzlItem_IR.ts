/*
 * Draws one skill cell from a skill id alone. The id leads to the icon, quality and unlock level
 * in the config, and the role's present zhuling level decides whether the cell looks locked, so a
 * redraw is needed after that level rises.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { Aux2Util } from '../../aux2/Aux2Util';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';

/** A passive skill that a level of zhuling unlocks. */
export class FmSystemzlItem_IR extends ItemRenderer<number> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;
  declare lvLabel: Label;
  declare lockImg: Image;
  declare lockLabel: Label;

  override dataChanged(): void {
    const cfg = FmSystemCfg.ins();
    const locked = !cfg.isUnlockByZhulingSkill(this.data, FmSystemMgr.ins().getZhulingLv());
    this.iconImg.source = cfg.getZhulingSkillIcon(this.data);
    this.bgImg.source = Aux2Util.getPassiveBg(cfg.getZhulingSkillQuality(this.data));
    this.typeImg.source = '67beidong';
    // The text is filled in for unlocked skills too; what hides it is the show call below, which
    // ties it to the lock image.
    this.lockLabel.text = cfg.getUnlockLvByZhulingLv(this.data) + SN.GS('ji') + SN.GS('system_jiesuo');
    setGrey(this.iconImg, locked);
    show(locked, this.lockImg, this.lockLabel);
    show(false, this.lvLabel);
  }
}
