/*
 * Draws a part as three rows, each either an open attribute with its lock or a closed one with its
 * wake button, above the costs. Locks and requests are handled by SpiritRerollUI; a change of a
 * check box goes to spiritToggleLock, which calls refresh here. refresh sets the rows first, then
 * the texts of the open ones, then the costs for that number of attributes.
 */
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { heldOf } from '../../../common/item/heldOf';
import { attrName } from '../../../common/uiFormat';
import { fontTag } from '../../../common/uiRichText';
import { Ev_Change } from '../../../platform/events';
import type { SceneNode } from '../../../platform/SceneNode';
import type { CheckBox, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { SpiritRerollUI } from './SpiritRerollUI';
import { type SpiritAttr, XjSbFulingMgr } from './XjSbFulingMgr';

const ENOUGH = 0x06ff00;
const SHORT = 0xdb0101;
/**
 * A string for the font tag, while the two colours above are numbers for textColor.
 */
const WHITE = 'ffffff';

/** The small window for one part of a shenbing. */
export class XingjunShenbingFulingXilianUI extends SpiritRerollUI {
  readonly pskinName = 'xingjunShenBingFulingXilianUISkin';
  declare bkImg: SceneNode;
  declare checkBoxList: Parts<CheckBox, 3>;
  declare attrLabelList: Parts<Label, 3>;
  declare attrLockLabelList: Parts<Label, 3>;
  declare lockImgList: Parts<Image, 3>;
  declare lockLabelList: Parts<Label, 3>;
  declare costTipLabel: Label;
  declare autoBuyLabel: Label;
  /** The price of the locked attributes with its caption. */
  declare lockCostGrp: Group;
  /** What waking the first attribute takes. */
  declare activeLabel: Label;

  protected override initCommon(): void {
    super.initCommon();
    this.closesOnTap(this.bkImg);
    this.skillNameLabel.text = SN.GS('器灵碎片') + this.partType;
    // The row at index 0 stands for site 1.
    this.checkBoxList.forEach((box, i) => box.on(Ev_Change, () => this.spiritToggleLock(i + 1)));
  }
  protected override refresh(): void {
    super.refresh();
    const opened = this.attrs.length;
    const boxes = this.checkBoxList;
    const images = this.lockImgList;
    const words = this.lockLabelList;
    const closed = this.attrLockLabelList;
    const buttons = this.activeBtnList;
    this.attrLabelList.forEach((label, i) => {
      // Sites open in order from 1: with two attributes the rows at index 0 and 1 are open and the
      // last one is closed.
      const isOpen = i < opened;
      show(isOpen, label);
      show(!isOpen, closed[i], buttons[i]);
      // Once all other open sites are locked, the remaining one loses its lock controls. With
      // three attributes and sites 1 and 2 locked, the third row shows none.
      show(isOpen && this.canLock(i + 1), boxes[i], images[i], words[i]);
      boxes[i].selected = this.lockIds.has(i + 1);
      images[i].source = boxes[i].selected ? '88suo1' : '88suo2';
    });
    for (const attr of this.attrs) this.refreshAttr(attr);
    this.refreshCost(opened);
  }
  private refreshAttr(attr: SpiritAttr): void {
    const { attrType, value, site } = attr;
    // The row comes from the site, not from the position in the list.
    const label = this.attrLabelList[site - 1];
    const best = `（${SN.GS('xjsb_fuling_attr_max_val')}${this.cfg.getMaxValueByAttrType(attrType)}）`;
    // The label takes the colour of the value's quality; the white tag keeps the note about the
    // best value out of it.
    const note = this.isBest(attr) ? SN.GS('xjsb_fuling_attr_man_val') : fontTag(WHITE, best);
    label.textColor = XjSbFulingMgr.ins().getRangeColorByQuality(this.cfg.getQualityByValue(attrType, value));
    label.htmlText = `${attrName(attrType)}：${value}${note}`;
  }
  private refreshCost(opened: number): void {
    const { cfg } = this;
    // A part without attributes has nothing to reroll, so its cost controls make way for the text
    // on waking the first one.
    show(opened > 0, this.xilianBtn, this.costLabel, this.costTipLabel, this.autoBuyFlag, this.autoBuyLabel, this.lockCostGrp);
    show(!opened, this.activeLabel);
    const name = BagCfg.ins().getItemName(cfg.getActiveCostItemByParams(1));
    this.activeLabel.text = StrUtil.ins().getParamStr('cost_item_to_active_attr_by_xjsbfl', cfg.getActiveCostItemNumByParams(1) ?? 0, name);
    // With no attributes these lines still run, but their label is hidden by then.
    const need = cfg.getXilianCostItemNumByParams(opened);
    const held = heldOf(cfg.getXilianCostItemByParams(opened));
    this.costLabel.text = `${need} / ${held}`;
    // Holding exactly what is needed counts as enough.
    this.costLabel.textColor = need > held ? SHORT : ENOUGH;
  }
}
