/*
 * Supplies the numbers for raising one kun's ability and draws what belongs to this panel alone.
 * The getter `filling` gathers level, exp, price and attributes from TheKunMgr, TheKunCfg and
 * `kunAbility`, and works them out anew at each read. `refresh` lets the base class draw first,
 * then sets the level, the two skill texts and the controls that depend on the top level.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { Label } from '../../../platform/ui/controls';
import { type Filling, KunFillUI } from './KunFillUI';
import { kunAbility } from './lines';
import { skillText } from './skillText';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';
import { TheKunUpgradeType } from './TheKunUpgradeType';

/** Raises the ability of a kun, and its passive skill with that. */
export class TheKunAbilityUI extends KunFillUI {
  readonly pskinName = 'theKunAbilityUISkin';
  declare lvLabel: Label;
  declare skillLabel: Label;
  declare nextSkillLabel: Label;
  declare maxLvTipLabel: Label;
  protected readonly upgradeItemId = TheKunCfg.ins().getKunAbilityUpgradeItemId();

  private get lv(): number {
    return TheKunMgr.ins().getAbilityLv(this.kunId);
  }
  protected get filling(): Filling {
    const cfg = TheKunCfg.ins();
    const mgr = TheKunMgr.ins();
    const { kunId, lv } = this;
    const isTop = lv >= kunAbility.top(kunId);
    // `next` is the state after one more press, not after a whole level, and is empty at the top.
    // `fc` joins ability and skill, because both grow with the same level.
    return {
      opType: TheKunUpgradeType.ability,
      now: mgr.getAbilityAttrs(kunId),
      next: isTop ? [] : mgr.getAbilityAttrs(kunId, true),
      fc: mgr.getAbilityFc(kunId) + mgr.getSkillFc(kunId),
      isTop,
      exp: mgr.getAbilityExp(kunId),
      fullExp: cfg.getAbilityNeedExp(kunId, lv),
      price: kunAbility.price(kunId)[0],
    };
  }
  protected override refresh(): void {
    super.refresh();
    const { isTop } = this.filling;
    this.lvLabel.text = this.lv + SN.GS('ji');
    this.skillLabel.text = skillText(this.kunId, this.lv);
    this.nextSkillLabel.text = isTop ? SN.GS('aux_skill_maxlv') : skillText(this.kunId, this.lv + 1);
    show(!isTop, this.activeBtn, this.itemComp, this.itemInfoLabel, this.hasItemLabel, this.costLabel, this.autoBuyBtn, this.srcLabel);
    show(isTop, this.maxLvTipLabel);
  }
}
