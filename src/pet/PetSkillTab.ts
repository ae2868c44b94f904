/*
 * Fills the skill group of a pet panel: the active skill, the passive ones, the reroll count and
 * the links to related panels. One method binds the taps and another draws, and a subclass calls
 * both. The tap handlers read the selected pet when they fire, so they need no new binding after a
 * change of selection.
 */
import { SN } from '../boot/SN';
import { show } from '../common/item/cellParts';
import { openPanel } from '../common/openPanel';
import { Aux2BaseMgr } from '../growth/aux2/Aux2BaseMgr';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { Aux2SkillTipUI, Skill_Active, Skill_Passive } from '../growth/aux2/Aux2SkillTipUI';
import { CompanionPanel } from '../growth/aux2/CompanionPanel';
import { AuxType_pet } from '../ids/auxTypes';
import * as Panel from '../ids/panels';
import type { Button, Group, Label, Parts } from '../platform/ui/controls';
import type { Aux2PetCfg } from './Aux2PetCfg';
import type { Aux2PetMgr } from './Aux2PetMgr';
import type { PetSkillCell } from './PetSkillCell';

/** The skills of a pet, and the ways to better ones. */
export abstract class PetSkillTab extends CompanionPanel {
  declare skillGrp: Group;
  declare skillActComp: PetSkillCell;
  declare skillActDescLabel: Label;
  declare skillCompList: Parts<PetSkillCell, 6>;
  /** How often the skills were rerolled. */
  declare xilianStarComp: Group;
  declare xilianCntLabel: Label;
  declare xilianStarLabel: Label;
  declare jipinLabel: Label;
  declare xilianBtn: Button;
  protected readonly auxType = AuxType_pet;

  protected get mgr(): Aux2PetMgr {
    return Aux2Mgr.ins().getMgr(AuxType_pet);
  }
  protected get cfg(): Aux2PetCfg {
    return Aux2Mgr.ins().getCfg(AuxType_pet);
  }

  protected initSkillGrp(): void {
    this.bindTap(this.xilianBtn, () => openPanel(Panel.Panel_PetSkillXilianUI, { typeId: this.auxIdSel }));
    this.bindLink(this.jipinLabel, () => openPanel(Panel.Panel_PetJipinAttr, { petId: this.auxIdSel }));
    this.bindTap(this.xilianStarComp, () => openPanel(Panel.Panel_PetXilianTipUI, { xilianCnt: this.mgr.getSkillXiLianCnt(this.auxIdSel) }));
    this.skillActComp.iconImg.aett(() => this.openSkillTip(Skill_Active, this.cfg.getActSkillId(this.auxIdSel)));
    this.skillCells.forEach((cell, place) => {
      // A place without a skill yields 0. With three skills, a tap on the fourth cell reads index
      // 3, gets undefined, passes 0 and opens nothing.
      cell.iconImg.aett(() => this.openSkillTip(Skill_Passive, this.mgr.getPassiveSkillIds(this.auxIdSel)[place] ?? 0));
    });
  }
  private get skillCells(): PetSkillCell[] {
    // Binding and drawing both go through this slice, so a cell past the limit is neither tappable
    // nor drawn here.
    return this.skillCompList.slice(0, Aux2BaseMgr.MAX_PASSIVE_SKILL_CNT);
  }
  protected openSkillTip(kind: number, skillId: number): void {
    if (skillId) openPanel(Panel.Panel_Aux2SkillTipUI, Aux2SkillTipUI.genTipData(this.auxIdSel, this.auxType, kind, skillId));
  }

  protected refreshSkillGrp(): void {
    const { auxIdSel: id, cfg, mgr } = this;
    const skillIds = mgr.getPassiveSkillIds(id);
    this.skillActComp.drawActive(cfg, id);
    // The star level is fixed at 1 here and is not read from the pet.
    this.skillActDescLabel.text = cfg.getActSkillDescByStarLv(cfg.getActSkillId(id), 1);
    // Goes over the cells rather than the skills, so a pet with fewer skills than the one before
    // has its spare places emptied.
    this.skillCells.forEach((cell, place) => cell.drawPassive(cfg, skillIds[place] ?? 0));
    this.xilianCntLabel.text = mgr.getSkillXiLianCnt(id) + SN.GS('ci');
    this.xilianStarLabel.text = String(cfg.getXilianStar(mgr.getSkillXiLianCnt(id)));
    show(cfg.hasJipinAttr(id), this.jipinLabel);
  }
}
