/*
 * Shows the level that the sum of all artifact stages has reached and the next one, each with its
 * attributes. Everything is worked out anew from that sum on each refresh, and a tap anywhere on
 * the panel closes it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import { fontTag } from '../../../common/uiRichText';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import { ShenqiCfg } from './ShenqiCfg';
import { ShenqiMgr } from './ShenqiMgr';

const NUMBER_COLOUR = '0af828';

/** What the stages of all artifacts together have woken, and what comes next. */
export class ShenqiQilingTipUI extends PanelUILayer {
  readonly pskinName = 'shenqiQilingTipUISkin';
  declare lvLabel: Label;
  declare notActiveImg: Image;
  declare attrLabelList: Parts<Label, 3>;
  declare nextAttrLabelList: Parts<Label, 3>;
  declare condLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const cfg = ShenqiCfg.ins();
    const total = ShenqiMgr.ins().getShenqiTotalStage();
    const lv = cfg.getQilingCurLv(total);
    // With levels at 10 and 20, a sum of 15 gives a current level of 10 and a next of 20; a sum of
    // 5 gives 0 and 10, and nothing is awake. From 20 on the next level would be 20 again, so
    // `isTop` empties the next column and hides the condition.
    const awake = total >= cfg.getQilingMinActiveLv();
    const isTop = total >= cfg.getQilingMaxActiveLv();
    const next = cfg.getQilingNextLv(lv);
    const form = { sep: ': ', none: SN.GS('wu') };
    this.lvLabel.text = lv + SN.GS('jie');
    show(!awake, this.notActiveImg);
    fillAttrs(this.attrLabelList, awake ? cfg.getQilingAttrs(lv) : [], form);
    fillAttrs(this.nextAttrLabelList, isTop ? [] : cfg.getQilingAttrs(next), form);
    show(!isTop, this.condLabel);
    this.condLabel.htmlText = SN.GS('shenqi_act_qiling_cond')
      .replace('ACT_LV', fontTag(NUMBER_COLOUR, next + SN.GS('jie')))
      .replace('CUR_LV', fontTag(NUMBER_COLOUR, total));
  }
}
