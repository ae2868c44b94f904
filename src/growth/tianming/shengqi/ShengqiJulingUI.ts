/*
 * Compares the lowest pearl level with the tier thresholds and shows the reached tier beside the
 * next. One weak pearl therefore holds back the whole bonus.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';

/** What the lowest of all pearls has gathered (juling), and what comes next. */
export class ShengqiJulingUI extends PanelUILayer {
  readonly pskinName = 'shengqiJulingUISkin';
  /** The tier, and how far the pearls are towards the next one. */
  declare lvLabel: Label;
  declare lvLabel2: Label;
  declare inactImg: Image;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare descLabel: Label;
  declare nextDescLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const cfg = ShengqiCfg.ins();
    const lowest = ShengqiMgr.ins().getLingzhuMinLv();
    const tier = cfg.getJulingCurLv(lowest);
    const isTop = lowest >= cfg.getJulingMaxActiveLv();
    // Tiers must be numbered without gaps for the step by one. With thresholds 5 and 10, a lowest
    // level of 7 gives tier 1, next 2 and "7/10"; a level of 12 gives tier 2, next 0 and "12/10".
    // Tier 0 stands for no row, so its attributes are empty and the max-level text applies.
    const next = isTop ? 0 : tier + 1;
    this.lvLabel.text = tier + SN.GS('jie');
    this.lvLabel2.text = `${lowest}/${isTop ? cfg.getJulingMaxActiveLv() : cfg.getJulingActiveLv(next)}`;
    // Tier 0 means that the first threshold isn't reached yet.
    show(!tier, this.inactImg);
    fillAttrs(this.attrLabelList, cfg.getJulingAttrs(tier), { sep: '：', none: SN.GS('wu') });
    fillAttrs(this.nextAttrLabelList, cfg.getJulingAttrs(next), { sep: '：', none: SN.GS('aux_skill_maxlv') });
    this.descLabel.text = cfg.getJulingDesc(tier);
    this.nextDescLabel.text = cfg.getJulingDesc(next);
  }
}
