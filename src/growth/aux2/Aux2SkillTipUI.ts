/*
 * Shows a tip for one skill of any supported kind. `genTipData` packs the ids and the kind,
 * `readers` turns them into a common `Shown` record, and `initCommon` draws that record without
 * knowing which table it came from. A new kind therefore needs a constant and a reader, and no
 * change to the panel.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { growTip } from '../../common/tip/growTip';
import { AuxType_yijieshenmo } from '../../ids/auxTypes';
import type { Image, Label } from '../../platform/ui/controls';
import type { Aux2BaseCfg } from './Aux2BaseCfg';
import { Aux2Mgr } from './Aux2Mgr';
import { Aux2Util } from './Aux2Util';
import type { Aux2YiJieShenMoCfg } from './yijieshenmo/Aux2YiJieShenMoCfg';

/** The table that a skill is from. */
export const Skill_Active = 1;
export const Skill_Passive = 2;
export const Skill_Passive2 = 3;
/** A skill in a slot of a shenmo. */
export const Skill_Shenmo = 1002;

interface SkillTip {
  auxType: number;
  typeId: number;
  kind: number;
  skillId: number;
  /** The level of an active skill. */
  lv: number;
}
interface Shown {
  icon: string;
  name: string;
  /**
   * Picks both the frame and the colour of the name. It is the skill's own grade for passive
   * kinds, but the companion's quality for an active skill.
   */
  grade: number;
  desc: string;
}
const shenmoSkill = (cfg: Aux2YiJieShenMoCfg, id: number): Shown => ({
  icon: cfg.getShenmoPassiveSkillIconUrl(id),
  name: cfg.getShenmoPassiveSkillName(id),
  grade: cfg.getShenmoPassiveSkillLv(id),
  desc: cfg.getShenmoPassiveSkillDesc(id),
});
type Reader = (cfg: Aux2BaseCfg, skillId: number, typeId: number, lv: number) => Shown;
/**
 * Keyed by the `Skill_` constants. The ids alone do not tell which table they are from, so a wrong
 * kind would look the id up in another table.
 */
const readers: Readonly<Record<number, Reader>> = {
  [Skill_Active]: (cfg, id, typeId, lv) => ({
    icon: cfg.getActSkillIconUrl(id),
    name: cfg.getActSkillName(id),
    grade: cfg.getQuality(typeId),
    desc: cfg.getActSkillDescByStarLv(id, lv),
  }),
  [Skill_Passive]: (cfg, id) => ({
    icon: cfg.getPassiveSkillIconUrl(id),
    name: cfg.getPassiveSkillName(id),
    grade: cfg.getPassiveSkillLv(id),
    desc: cfg.getPassiveSkillDesc(id),
  }),
  [Skill_Passive2]: (cfg, id) => ({
    icon: cfg.getPassiveSkillIconUrl2(id),
    name: cfg.getPassiveSkillName2(id),
    grade: cfg.getPassiveSkillLv2(id),
    desc: cfg.getPassiveSkillDesc2(id),
  }),
  // Ignores the config it is given and fetches that of the shenmo line, since only that type has
  // the `getShenmo` readers.
  [Skill_Shenmo]: (_cfg, id) => shenmoSkill(Aux2Mgr.ins().getCfg(AuxType_yijieshenmo), id),
};

/** Tells of one skill of a companion. */
export class Aux2SkillTipUI extends PanelUILayer<SkillTip> {
  readonly pskinName = 'aux2SkillTipUISkin';
  declare bgImg: Image;
  declare iconImg: Image;
  declare frameImg: Image;
  declare nameLabel: Label;
  declare descLabel: Label;

  /**
   * Takes `typeId` before `auxType`, the reverse of `Aux2SkillTip2UI.genTipData`. Both are
   * numbers, so the compiler does not notice a swap. `lv` matters for active skills alone, and
   * other callers can leave it out.
   */
  static genTipData(typeId: number, auxType: number, kind: number, skillId: number, lv = 1): SkillTip {
    return { typeId, auxType, kind, skillId, lv };
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
    const { auxType, typeId, kind, skillId, lv } = this.data;
    // For a kind without a reader the optional call skips its arguments too, so no config is
    // fetched and `skill` is undefined. The panel then stays unfilled but can still be closed,
    // because the tap was bound first.
    const skill = readers[kind]?.(Aux2Mgr.ins().getCfg(auxType), skillId, typeId, lv);
    if (!skill) return;
    this.iconImg.source = skill.icon;
    this.frameImg.source = Aux2Util.getPassiveBg(skill.grade);
    this.nameLabel.htmlText = Aux2Util.getPassiveNameTextFlow(skill.name, skill.grade);
    growTip(this.bgImg, this.descLabel, skill.desc);
  }
}
