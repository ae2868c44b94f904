/*
 * Shows one skill of a pet in a list and opens its tip on a tap. The row's data names the kind of
 * skill, its id and the pet; the kind decides which config getters supply the picture.
 */
import { openPanel } from '../common/openPanel';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { Aux2SkillTipUI, Skill_Active } from '../growth/aux2/Aux2SkillTipUI';
import { Aux2Util } from '../growth/aux2/Aux2Util';
import { Panel_Aux2SkillTipUI } from '../ids/panels';
import { type Image, ItemRenderer } from '../platform/ui/controls';

export interface PetSkill {
  auxType: number;
  /** `Skill_Active`, or a passive one. */
  type: number;
  id: number;
  /** The pet that has the skill. */
  typeId: number;
}

/** A skill that a pet will have once the player owns it. */
export class PetSkillItem_IR extends ItemRenderer<PetSkill> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // Bound once; the handler reads the data at the tap, so a renderer given another skill opens
    // the tip of the one it then shows.
    this.iconImg.aett(() => this.openTip());
  }
  override dataChanged(): void {
    const { auxType, type, id, typeId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(auxType);
    const isActive = type === Skill_Active;
    this.iconImg.source = isActive ? cfg.getActSkillIconUrl(id) : cfg.getPassiveSkillIconUrl(id);
    // An active skill takes its frame from the quality of the pet, a passive one from its own
    // level.
    this.bgImg.source = isActive ? Aux2Util.getActiveBg(cfg.getQuality(typeId)) : Aux2Util.getPassiveBg(cfg.getPassiveSkillLv(id));
    this.typeImg.source = isActive ? '67zhudong' : '67beidong';
  }
  private openTip(): void {
    const { auxType, type, id, typeId } = this.data;
    openPanel(Panel_Aux2SkillTipUI, Aux2SkillTipUI.genTipData(typeId, auxType, type, id));
  }
}
