/*
 * Draws the page on which one part's attributes are woken, locked and rerolled, next to the sums
 * and skills of the whole xingjun. The requests, the locks and the current attributes come from
 * `SpiritRerollUI`; this class wires its own controls once in `initCommon` and redraws them from
 * that state in `refresh`. The skill list must exist before the first refresh, as refresh fills
 * it.
 */
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { heldOf } from '../../../common/item/heldOf';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import type { Button, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import type { SpiritAttrCell } from './SpiritAttrCell';
import { SpiritRerollUI } from './SpiritRerollUI';
import { fillSpiritSums, SpiritSkillList } from './spiritSkills';
import { XingjunShenbingFulingXilianItem_IR } from './XingjunShenbingFulingItem_IR';
import { XjSbFulingMgr } from './XjSbFulingMgr';

const STONE = 1585;

/** The page for one part of a shenbing, with the skills that its stars raise. */
export class xingjunShenbingFulingXilianNewUI extends SpiritRerollUI {
  readonly pskinName = 'xingjunShenbingFulingXilianNewUISkin';
  declare xilianAttrCompList: Parts<SpiritAttrCell, 3>;
  declare xilianNoneAttrCompList: Parts<Group, 3>;
  declare itemImg: Image;
  declare itemCostLabel: Label;
  declare autoBuyLabel: Label;
  declare lockLabel: Label;
  declare goldImg: Image;
  declare fulingAttrLabelList: Parts<Label>;
  declare skillScroller: Scroller;
  declare skillPreBtn: Button;
  declare skillNextBtn: Button;
  private skills!: SpiritSkillList;

  protected override initCommon(): void {
    super.initCommon();
    this.skillNameLabel.text = SN.GS('shenzhuang_qiling') + this.partType;
    this.itemImg.source = BagCfg.ins().getMoneyIconUrl(STONE);
    const lists = { scroller: this.skillScroller, preBtn: this.skillPreBtn, nextBtn: this.skillNextBtn };
    this.skills = new SpiritSkillList(this, lists, XingjunShenbingFulingXilianItem_IR);
    // Cells count from 0 and sites from 1, so a tap on the lock of cell 0 toggles site 1.
    this.xilianAttrCompList.forEach((cell, i) => this.bindTap(cell.lockImg, () => this.spiritToggleLock(i + 1)));
    for (const button of this.activeBtnList) this.addDotImg(button);
  }
  protected override refresh(): void {
    super.refresh();
    const { attrs, xingjunId } = this;
    const none = this.xilianNoneAttrCompList;
    const buttons = this.activeBtnList;
    // Whether an attribute can be woken is asked once for the part, so all wake buttons share the
    // same badge state.
    const canWake = XjSbFulingMgr.ins().isCanPartTypeActive(xingjunId, this.partType);
    this.xilianAttrCompList.forEach((cell, i) => {
      const attr = attrs[i];
      show(!!attr, cell);
      // The attribute cell, the empty group and the wake button at one index stand for the same
      // place: either the cell shows, or the other two do. The three lists must therefore keep the
      // same order.
      show(!attr, none[i], buttons[i]);
      this.switchDotImg(buttons[i], canWake);
      // An empty place has no value or lock to draw; its badge has been switched above already.
      if (!attr) return;
      cell.showAttr(attr);
      cell.showLock(this.lockIds.has(attr.site), this.canLock(attr.site));
    });
    this.refreshCost(attrs.length);
    fillSpiritSums(this.fulingAttrLabelList, xingjunId);
    this.skills.show(xingjunId);
  }
  private refreshCost(opened: number): void {
    const { cfg, xilianBtn, costLabel, itemCostLabel, autoBuyFlag, autoBuyLabel, lockLabel, goldImg, lockCostLabel, itemImg } = this;
    // With no attribute open there is nothing to reroll, so the button and everything about its
    // price go away together.
    show(opened > 0, xilianBtn, costLabel, itemCostLabel, autoBuyFlag, autoBuyLabel, lockLabel, goldImg, lockCostLabel, itemImg);
    // Item and amount both depend on how many attributes are open, not on how many are locked.
    const need = cfg.getXilianCostItemNumByParams(opened);
    const held = heldOf(cfg.getXilianCostItemByParams(opened));
    costLabel.text = `${held} / ${need}`;
    // Holding exactly the needed number is enough: 3 of 3 is green, 2 of 3 is red.
    costLabel.textColor = need > held ? RED_COLOR1 : GREEN_COLOR1;
  }
}
