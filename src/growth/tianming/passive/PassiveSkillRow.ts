/*
 * Draws a passive skill as a list row. A subclass supplies the skill through a getter and decides
 * in openTip what a tap on the icon opens. The getter is read anew on each dataChanged, so it has
 * to work from the row's current data.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import type { Image, Label } from '../../../platform/ui/controls';
import { Aux2Util } from '../../aux2/Aux2Util';
import type { PassiveSkill } from './PassiveSkill';

/** A skill with its level, or the level of its owner that wakes it. */
export abstract class PassiveSkillRow<Data> extends PanelRow<Data> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;
  declare unlockImg: Image;
  declare unlockLabel: Label;
  declare lvImg: Image;
  declare lvLabel: Label;

  protected abstract get skill(): PassiveSkill;
  protected abstract openTip(): void;

  protected override onUIComplete(): void {
    this.bindTap(this.iconImg, () => this.openTip());
  }
  override dataChanged(): void {
    const { icon, quality, lv, ownerLv, unlockLv } = this.skill;
    // The owner's level decides, not the skill's own: with an unlock level of 10, an owner at 9 is
    // locked and one at 10 is not.
    const locked = ownerLv < unlockLv;
    this.iconImg.source = icon;
    this.bgImg.source = Aux2Util.getPassiveBg(quality);
    this.typeImg.source = '67beidong';
    setGrey(this.iconImg, locked);
    show(locked, this.unlockImg, this.unlockLabel);
    show(!locked, this.lvImg, this.lvLabel);
    this.unlockLabel.text = unlockLv + SN.GS('ji') + SN.GS('system_jiesuo');
    this.lvLabel.text = `Lv.${lv}`;
  }
}
