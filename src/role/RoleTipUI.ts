import { PanelUILayer } from '../app/PanelUILayer';
import * as Attr from '../ids/attrTypes';
import type { Button, Label } from '../platform/ui/controls';
import { RoleMgr } from './RoleMgr';

const wholeValues = {
  hpLabel: Attr.AttrType_Hp,
  speedLabel: Attr.AttrType_Speed,
  atkLabel: Attr.AttrType_Atk,
  defLabel: Attr.AttrType_Defense,
  hitLabel: Attr.AttrType_Hit,
  dodgeLabel: Attr.AttrType_Dodge,
  critLabel: Attr.AttrType_Crit,
  critDefLabel: Attr.AttrType_CritDef,
  directAtkLabel: Attr.AttrType_DirectAtk,
  directAtkDelLabel: Attr.AttrType_DirectAtkDel,
  hunCritLabel: Attr.AttrType_HunCrit,
  hunCritDefLabel: Attr.AttrType_HunCritDef,
  xianAtkLabel: Attr.AttrType_XianAtk,
  xianDefLabel: Attr.AttrType_XianDef,
  realHurtLabel: Attr.AttrType_RealHurt,
  realReduceLabel: Attr.AttrType_RealReduce,
  xianAtk0Label: Attr.AttrType_XianAtk0,
  luckyValueLabel: Attr.AttrType_LuckyValue,
  suckBloodLabel: Attr.AttrType_SuckBlood,
  magicAtkLabel: Attr.AttrType_MagicAtk,
  magicHitLabel: Attr.AttrType_MagicHit,
  magicDodgeLabel: Attr.AttrType_MagicDodge,
};
/** Kept in hundredths of a per cent. */
const shares = {
  dmgAddLabel: Attr.AttrType_DmgAdd,
  dmgDelLabel: Attr.AttrType_DmgDel,
  critAddLabel: Attr.AttrType_CritAdd,
  critDelLabel: Attr.AttrType_CritDel,
  pvpAddLabel: Attr.AttrType_PvpAdd,
  pvpDelLabel: Attr.AttrType_PvpDel,
  pveAddLabel: Attr.AttrType_PveAdd,
  pveDelLabel: Attr.AttrType_PveDel,
};
const entries = <Name extends string>(attrs: Record<Name, number>): [Name, number][] => Object.entries(attrs) as [Name, number][];

/** The attributes of the own role. Any tap closes it. */
export class RoleTipUI extends PanelUILayer {
  readonly pskinName = 'roleTipUISkin';
  declare returnBtn?: Button;
  declare hpLabel: Label;
  declare speedLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare hitLabel: Label;
  declare dodgeLabel: Label;
  declare critLabel: Label;
  declare critDefLabel: Label;
  declare directAtkLabel: Label;
  declare directAtkDelLabel: Label;
  declare dmgAddLabel: Label;
  declare dmgDelLabel: Label;
  declare critAddLabel: Label;
  declare critDelLabel: Label;
  declare pvpAddLabel: Label;
  declare pvpDelLabel: Label;
  declare pveAddLabel: Label;
  declare pveDelLabel: Label;
  declare hunCritLabel: Label;
  declare hunCritDefLabel: Label;
  declare xianAtkLabel: Label;
  declare xianDefLabel: Label;
  declare realHurtLabel: Label;
  declare realReduceLabel: Label;
  declare xianAtk0Label: Label;
  declare luckyValueLabel: Label;
  declare suckBloodLabel: Label;
  declare magicAtkLabel: Label;
  declare magicHitLabel: Label;
  declare magicDodgeLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    this.bindTap(this.returnBtn, () => this.close());
  }

  protected override refresh(): void {
    const role = RoleMgr.ins();
    for (const [label, attrType] of entries(wholeValues)) this[label].text = String(Math.floor(role.getDisplayAttrVal(attrType)));
    for (const [label, attrType] of entries(shares)) this[label].text = `${(role.getDisplayAttrVal(attrType) / 100).toFixed(2)}%`;
  }
}
