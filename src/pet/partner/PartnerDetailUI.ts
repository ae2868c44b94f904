/*
 * Shows hp, attack and defence of one partner, with the share of intimacy beside each, the skill
 * star and the fighting power. The data decides the source: a typeId alone is looked up in the
 * managers, while isParam brings every number along. Both ways end in write, the one place that
 * fills the labels.
 */
import { fcOfTotals } from '../../common/growth/fcSums';
import { show } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import { Aux2DetailUI } from '../../growth/aux2/Aux2DetailUI';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner } from '../../ids/auxTypes';
import type { Label } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { type Basics, NOTHING } from '../attrRows';
import { PartnerIntimacyMgr } from './PartnerIntimacyMgr';
import { PartnerIntimacyUtil } from './PartnerIntimacyUtil';
import type { PartnerStarCell } from './PartnerStarCell';

/** A partner of the player's, or one that is described by its values: hp, attack and defence of its levels, and of intimacy. */
type DetailData =
  | { typeId: number; isParam?: false }
  | { typeId: number; isParam: true; star: number; hp: number; atk: number; defence: number; hp2: number; atk2: number; defence2: number };

/** Sums of fractions carry digits that nobody meant. */
const DIGITS = 12;
/**
 * Cuts to twelve significant digits, and the way back through Number drops trailing zeros: 0.1 +
 * 0.2 gives 0.30000000000000004, then "0.300000000000", then "0.3". Whole numbers of more than
 * twelve digits lose their last ones to rounding.
 */
const plain = (value: number): string => String(Number(value.toPrecision(DIGITS)));

/** What the levels of one partner give, and what intimacy adds. */
export class PartnerDetailUI extends Aux2DetailUI<DetailData> {
  readonly pskinName = 'partnerDetailUISkin';
  declare starComp: PartnerStarCell;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare intimacyHpLabel: Label;
  declare intimacyAtkLabel: Label;
  declare intimacyDefLabel: Label;
  declare fcComp: FcCell;
  protected readonly auxType = AuxType_partner;

  protected refreshAttr(): void {
    const { data } = this;
    if (!data.isParam) return this.refreshOwn(data.typeId);
    const { hp, atk, defence, hp2, atk2, defence2 } = data;
    // The given values need not belong to the player, so the marks for own state are hidden and no
    // manager is asked.
    show(false, this.inactImg, this.lvGrp);
    this.write(data.star, [hp, atk, defence], [hp2, atk2, defence2], fcOfTotals(hp + hp2, atk + atk2, defence + defence2));
  }
  private refreshOwn(typeId: number): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_partner);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_partner);
    const intimacy = PartnerIntimacyMgr.ins();
    // A partner who is not active yet is shown with the base values of the table instead of those
    // of its level.
    const basics: Basics = mgr.isActive(typeId)
      ? [mgr.getUpHp(typeId), mgr.getUpAtk(typeId), mgr.getUpDef(typeId)]
      : [cfg.getBaseHp(typeId), cfg.getBaseAtk(typeId), cfg.getBaseDef(typeId)];
    const more: Basics = intimacy.isActiveIntimacy(typeId) ? [intimacy.getHp(typeId), intimacy.getAtk(typeId), intimacy.getDef(typeId)] : NOTHING;
    // Here two powers are added, one from the partner's manager and one from intimacy; the
    // described partner gets a single power from the summed attributes.
    this.write(mgr.getUpSkillStarLv(typeId), basics, more, mgr.getFc(typeId) + PartnerIntimacyUtil.calOneFc(typeId));
  }
  private write(star: number, basics: Basics, intimacy: Basics, fc: number): void {
    this.starComp.showStar(star);
    // Labels and values are matched by position, so both must stay in the order hp, attack,
    // defence.
    [this.hpLabel, this.atkLabel, this.defLabel].forEach((label, i) => (label.text = plain(basics[i])));
    [this.intimacyHpLabel, this.intimacyAtkLabel, this.intimacyDefLabel].forEach((label, i) => (label.text = plain(intimacy[i])));
    UIUtil.setFcComp(this.fcComp, fc);
  }
}
