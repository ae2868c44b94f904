import { fillAttrs } from '../../common/growth/attrLines';
import type { AttrPair } from '../../common/growth/fcSums';
import * as UIUtil from '../../common/UIUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { AuxType_xiantong } from '../../ids/auxTypes';
import type { Label } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { Aux2DetailUI } from '../aux2/Aux2DetailUI';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import type { XiantongSkillCell } from './cells';

/** One xiantong with its active skill: what it gives, or would give. */
export class XiantongDetailUI extends Aux2DetailUI {
  readonly pskinName = 'xiantongDetailUISkin';
  declare fcComp: FcCell;
  declare skillComp: XiantongSkillCell;
  declare skillNameLabel: Label;
  declare skillDescLabel: Label;
  declare attrLabel1: Label;
  declare attrLabel2: Label;
  declare attrLabel3: Label;
  protected readonly auxType = AuxType_xiantong;

  protected refreshAttr(): void {
    const { typeId } = this.data;
    const [cfg, mgr] = [Aux2Mgr.ins().getCfg(AuxType_xiantong), Aux2Mgr.ins().getMgr(AuxType_xiantong)];
    const [skillId, star] = [cfg.getActSkillId(typeId), mgr.getActSkillLv(typeId)];
    this.skillComp.showSkill(typeId, star);
    this.skillNameLabel.text = cfg.getActSkillName(skillId);
    this.skillDescLabel.text = cfg.getActSkillDescByStarLv(skillId, star);
    fillAttrs(this.numbered(this.attrLabel1), this.attrs, { sep: '+' });
    UIUtil.setFcComp(this.fcComp, mgr.getFc(typeId));
  }
  /** With its star, once the player owns it. */
  private get attrs(): AttrPair[] {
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
