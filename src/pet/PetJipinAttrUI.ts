import { PanelUILayer } from '../app/PanelUILayer';
import { SN } from '../boot/SN';
import { fillAttrs } from '../common/growth/attrLines';
import { fontTag } from '../common/uiRichText';
import * as UIUtil from '../common/UIUtil';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { Aux2Util } from '../growth/aux2/Aux2Util';
import { AuxType_pet } from '../ids/auxTypes';
import type { Image, Label, Parts } from '../platform/ui/controls';

/** The top-grade attributes of a pet, and the skills that wake them. */
export class PetJipinAttrUI extends PanelUILayer<{ petId: number }> {
  readonly pskinName = 'petJipinAttrUISkin';
  declare bkImg: Image;
  declare stateLabel: Label;
  declare attrLabelList: Parts<Label, 3>;
  /** The skills that the attributes need; those that the pet has are marked. */
  declare skillLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
  }
  protected override refresh(): void {
    const { petId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_pet);
    const isAwake = mgr.isJipinAttrActive(petId);
    this.stateLabel.text = SN.GS(isAwake ? 'pet_jipin_active' : 'pet_jipin_inactive');
    this.stateLabel.textColor = isAwake ? UIUtil.GREEN_COLOR2 : UIUtil.RED_COLOR2;
    fillAttrs(this.attrLabelList, cfg.getJipinAttrs(petId), { sep: '+' });
    const own = mgr.getPassiveSkillIds(petId);
    const lines = cfg.getJipinSkillList(petId).map((skillId) => {
      const name = Aux2Util.getPassiveNameTextFlow(cfg.getPassiveSkillName(skillId), cfg.getPassiveSkillLv(skillId));
      return own.includes(skillId) ? name + fontTag(UIUtil.GREEN_COLOR1_STR, ' √') : name;
    });
    this.skillLabel.htmlText = lines.join('\n');
  }
}
