/*
 * Shows the current resonance tier of the beasts beside the next one. Each refresh starts from the
 * lowest beast level in TianmingMgr, derives the tier from it and looks up attributes and
 * descriptions for both tiers in TianmingCfg.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import type { Image, Label } from '../../../platform/ui/controls';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';

/** The resonance (gongming) of the beasts, which follows the lowest of them. */
export class QishouGongmingUI extends PanelUILayer {
  readonly pskinName = 'qishouGongmingUISkin';
  declare lvLabel: Label;
  /** The lowest beast's level, and that which the next tier needs. */
  declare lvLabel2: Label;
  declare inactImg: Image;
  declare curAttr1Label: Label;
  declare curAttr2Label: Label;
  declare curAttr3Label: Label;
  declare nextAttr1Label: Label;
  declare nextAttr2Label: Label;
  declare nextAttr3Label: Label;
  declare descLabel: Label;
  declare nextDescLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const cfg = TianmingCfg.ins();
    const minLv = TianmingMgr.ins().getQishouMinLv();
    const tier = cfg.getGongmingCurLv(minLv);
    // The tier must be above 0 as well; otherwise a highest threshold of 0 would make a player
    // without any tier count as finished.
    const isTop = tier > 0 && minLv >= cfg.getGongmingMaxActiveLv();
    // Tier 0 stands for nothing further here, just as it means nothing yet on the current side.
    // The two calls of fillAttrs pass different texts for an empty list to tell them apart.
    const next = isTop ? 0 : tier + 1;
    const labels = [this.curAttr1Label, this.curAttr2Label, this.curAttr3Label];
    const nextLabels = [this.nextAttr1Label, this.nextAttr2Label, this.nextAttr3Label];
    show(!tier, this.inactImg);
    this.lvLabel.text = tier + SN.GS('jie');
    fillAttrs(labels, cfg.getGongmingAttrs(tier), { sep: '：', keepPlace: true, none: SN.GS('wu') });
    fillAttrs(nextLabels, cfg.getGongmingAttrs(next), { sep: '：', keepPlace: true, none: SN.GS('aux_skill_maxlv') });
    // At the top, next is 0 and the current tier's threshold is shown instead; at tier 2 with a
    // third to come, it is that of tier 3.
    this.lvLabel2.text = `${minLv}/${cfg.getGongmingActiveLv(next || tier)}`;
    this.descLabel.text = cfg.getGongmingDesc(tier);
    this.nextDescLabel.text = cfg.getGongmingDesc(next);
  }
}
