/*
 * Renders one spirit skill as an icon with a frame, a level and a grey state, and opens its detail
 * window on a tap. The level isn't stored in the data: it follows from the stars that
 * XjSbFulingMgr sums for the attribute, which XjSbFulingCfg turns into a level.
 */
import { openPanel } from '../../../common/openPanel';
import { setGrey } from '../../../common/uiTouch';
import { Panel_XingjunShenbingFulingSkillUI } from '../../../ids/panels';
import { type Group, type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { Aux2Util } from '../Aux2Util';
import { XjSbFulingCfg } from './XjSbFulingCfg';
import { XjSbFulingMgr } from './XjSbFulingMgr';

export interface SpiritSkill {
  id: number;
  /** The attribute whose stars raise the skill. */
  attrType: number;
  xingjunId: number;
}

/** A skill that comes from the spirits of one xingjun; a tap tells of it. */
export class XingjunShenbingFulingItem_IR extends ItemRenderer<SpiritSkill> {
  declare grp: Group;
  declare skillIconImg: Image;
  declare iconBgImg: Image;
  declare skillLvLabel: Label;

  /**
   * Summed at each read, so a tap passes on the current total even if the cell was drawn earlier.
   */
  private get stars(): number {
    return XjSbFulingMgr.ins().getStarValueSumByParams(this.data.xingjunId, this.data.attrType);
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    this.skillIconImg.aett(() => {
      const { id, attrType } = this.data;
      openPanel(Panel_XingjunShenbingFulingSkillUI, { id, attrType, starNum: this.stars });
    });
  }
  override dataChanged(): void {
    const { id, attrType, xingjunId } = this.data;
    const lv = XjSbFulingCfg.ins().getSkillLvByAttr(attrType, this.stars);
    this.skillIconImg.source = XjSbFulingCfg.ins().getSkillIconUrl(id);
    // Level 0 is drawn too: it gets the frame of quality 0 + 2 - 1 = 1 and the text LV:0, and the
    // grey below marks it as not yet active.
    this.iconBgImg.source = Aux2Util.getPassiveBg(XjSbFulingMgr.ins().getQualityByLv(lv));
    this.skillLvLabel.text = `LV:${lv}`;
    setGrey(this.grp, !XjSbFulingMgr.ins().isActiveSkillById(xingjunId, attrType));
  }
}
/** The same skill in the window of a reroll. */
export class XingjunShenbingFulingXilianItem_IR extends XingjunShenbingFulingItem_IR {}
