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

/** One xiantong with its active skill: what it gives, or would give. */
export class XiantongDetailUI extends Aux2DetailUI {
  readonly pskinName = 'xiantongDetailUISkin';
  declare fcComp: FcCell;
  declare skillComp: XiantongSkillCell;
  declare skillNameLabel: Label;
  declare skillDescLabel: Label;
  declare attrList: List<AttrVal>;
  protected readonly auxType = AuxType_xiantong;
  private readonly attrs = new ArrayCollection<AttrVal>();

  protected override initCommon(): void {
    super.initCommon();
    this.bindList(this.attrList, { dp: this.attrs, ir: xiantongAttrItem_IR, irsn: 'xiantong_attritem01' });
  }

  protected refreshAttr(): void {
    const { typeId } = this.data;
    const [cfg, mgr] = [Aux2Mgr.ins().getCfg(AuxType_xiantong), Aux2Mgr.ins().getMgr(AuxType_xiantong)];
    const [skillId, star] = [cfg.getActSkillId(typeId), mgr.getActSkillLv(typeId)];
    this.skillComp.showSkill(typeId, star);
    this.skillNameLabel.text = cfg.getActSkillName(skillId);
    this.skillDescLabel.text = cfg.getActSkillDescByStarLv(skillId, star);
    this.attrs.source = toAttrVals(this.attrPairs);
    UIUtil.setFcComp(this.fcComp, mgr.getFc(typeId));
  }
  /** With its star, once the player owns it. */
  private get attrPairs(): AttrPair[] {
    const { typeId } = this.data;
    const [cfg, mgr] = [Aux2Mgr.ins().getCfg(AuxType_xiantong), Aux2Mgr.ins().getMgr(AuxType_xiantong)];
    const base: AttrPair[] = [
      [AttrType_Hp, cfg.getBaseHp(typeId)],
      [AttrType_Atk, cfg.getBaseAtk(typeId)],
      [AttrType_Defense, cfg.getBaseDef(typeId)],
    ];
    if (!mgr.isActive(typeId)) return base;
    const levels = [mgr.getUpHp(typeId), mgr.getUpAtk(typeId), mgr.getUpDef(typeId)];
    return cfg.getUpStarAttrs(mgr.getActSkillLv(typeId), typeId).map(([attrType, value], i) => [attrType, value + levels[i]]);
  }
}
