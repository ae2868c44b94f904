/*
 * Shows one xiantong with its active skill, its health, attack and defence, and its fc.
 * refreshAttr draws them from the getters star, fc and attrPairs, which look up the player's
 * manager by the type in data. A subclass can override these getters to describe other figures
 * without touching the drawing.
 */
import type { AttrPair } from '../../common/growth/fcSums';
import * as UIUtil from '../../common/UIUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { ArrayCollection, type Label, type List } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { type AttrVal, toAttrVals } from '../aux2/attrVals';
import { Aux2DetailUI } from '../aux2/Aux2DetailUI';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import type { XiantongSkillCell } from './cells';
import { xiantongAttrItem_IR } from './xiantongAttrItem_IR';

/** `lv` and `star` are for one that is only described. */
export interface ShownXiantong {
  typeId: number;
  lv?: number;
  star?: number;
}

/** One xiantong with its active skill: what it gives, or would give. */
export class XiantongDetailUI extends Aux2DetailUI<ShownXiantong> {
  readonly pskinName = 'xiantongDetailUISkin';
  declare fcComp: FcCell;
  declare skillComp: XiantongSkillCell;
  declare skillNameLabel: Label;
  declare skillDescLabel: Label;
  declare attrList: List<AttrVal>;
  protected readonly auxType = AuxType_xiantong;
  /**
   * Bound to the list once in initCommon; a redraw replaces only its source, so the list need not
   * be bound again.
   */
  private readonly attrs = new ArrayCollection<AttrVal>();

  protected override initCommon(): void {
    super.initCommon();
    this.bindList(this.attrList, { dp: this.attrs, ir: xiantongAttrItem_IR, irsn: 'xiantong_attritem01' });
  }

  protected refreshAttr(): void {
    const { typeId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    const skillId = cfg.getActSkillId(typeId);
    // Read once, so that the skill cell and the description speak of the same star.
    const star = this.star;
    this.skillComp.showSkill(typeId, star);
    this.skillNameLabel.text = cfg.getActSkillName(skillId);
    this.skillDescLabel.text = cfg.getActSkillDescByStarLv(skillId, star);
    this.attrs.source = toAttrVals(this.attrPairs);
    UIUtil.setFcComp(this.fcComp, this.fc);
  }
  /**
   * The manager's star and not the one in data. It is at least 1, even for a xiantong the player
   * does not own.
   */
  protected get star(): number {
    return Aux2Mgr.ins().getMgr(AuxType_xiantong).getActSkillLv(this.data.typeId);
  }
  /**
   * Without armour, which getXiantongFc would add.
   */
  protected get fc(): number {
    return Aux2Mgr.ins().getMgr(AuxType_xiantong).getFc(this.data.typeId);
  }
  /** Of one that has never been raised. */
  protected get baseAttrs(): AttrPair[] {
    const { typeId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    return [
      [AttrType_Hp, cfg.getBaseHp(typeId)],
      [AttrType_Atk, cfg.getBaseAtk(typeId)],
      [AttrType_Defense, cfg.getBaseDef(typeId)],
    ];
  }
  /** With its star, once the player owns it. */
  protected get attrPairs(): AttrPair[] {
    const { typeId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_xiantong);
    // Without this check one that is not owned would show the bonus of star 1, since getActSkillLv
    // never goes below that.
    if (!mgr.isActive(typeId)) return this.baseAttrs;
    // In the order of getUpStarAttrs: health, attack, defence. The next line joins the two lists
    // by index, so the order must change in both or in neither. With 500 health from levels and
    // 200 from the star, the row shows 700.
    const levels = [mgr.getUpHp(typeId), mgr.getUpAtk(typeId), mgr.getUpDef(typeId)];
    return cfg.getUpStarAttrs(mgr.getActSkillLv(typeId), typeId).map(([attrType, value], i) => [attrType, value + levels[i]]);
  }
}
