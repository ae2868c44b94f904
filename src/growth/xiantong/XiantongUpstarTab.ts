/*
 * Shows the present star of the selected xiantong beside the next one, with the gain in fc and the
 * price. starLine supplies the star, the top and the price, so that the display and the button
 * follow the same rules. At the top star the price and the next star give way to the picture for
 * the maximum.
 */
import { SN } from '../../boot/SN';
import { canRaise } from '../../common/growth/Line';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { Panel_XiantongStarItemSourceUI } from '../../ids/panels';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { showStarItem } from '../aux2/starItem';
import type { XiantongStarCell } from './cells';
import { starLine } from './lines';
import { XiantongMijiTab } from './XiantongMijiTab';

/**
 * The x of the present star while the next one stands beside it.
 */
const LEFT = 7;

/** The tab on which the star of a xiantong rises, and its active skill with it. */
export abstract class XiantongUpstarTab extends XiantongMijiTab {
  declare upstarGrp: Group;
  declare curStarComp: XiantongStarCell;
  declare nextStarComp: XiantongStarCell;
  declare starArrowImg?: Image;
  declare fcTipLabel: Label;
  declare starCostGrp: Group;
  declare starItemComp: ItemCell;
  declare starItemNameLabel: Label;
  declare starCostLabel: Label;
  declare starHeldLabel: Label;
  declare starItemSrcLabel: Label;
  declare upstarMaxImg: Image;
  declare upStarBtn: Button;

  protected initUpstarGrp(): void {
    this.addDotImg(this.upStarBtn);
    // The item id is looked up at the tap, as it differs with the selected xiantong.
    this.starItemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.cfg.getStarItemId(this.auxIdSel)));
    this.bindTap(this.upStarBtn, () => this.raiseSkillStar(starLine));
    this.bindLink(this.starItemSrcLabel, () => openPanel(Panel_XiantongStarItemSourceUI, { itemId: this.cfg.getStarItemId(this.auxIdSel) }), false);
  }
  protected refreshUpstarGrp(): void {
    const { auxIdSel: id, cfg } = this;
    const star = starLine.lv(id);
    const isTop = star >= starLine.top(id);
    this.curStarComp.showStar(id, star);
    // Alone, the cell is centred: in a group 600 wide, a cell 200 wide gets x = 200. Below the top
    // it must go back to LEFT, because the same cell is used for each xiantong.
    this.curStarComp.x = isTop ? (this.upstarGrp.width - this.curStarComp.width) / 2 : LEFT;
    show(!isTop, this.nextStarComp, this.starArrowImg, this.fcTipLabel, this.starCostGrp, this.upStarBtn);
    show(isTop, this.upstarMaxImg);
    // Nothing below may run at the top, where star + 1 does not exist.
    if (isTop) return;
    this.nextStarComp.showStar(id, star + 1);
    // Shows the gain, not the total: 1200 at this star and 1500 at the next put 300 in place of
    // the first "FC" in the text.
    this.fcTipLabel.text = SN.GS('xiantong_fc_up_tip').replace('FC', String(cfg.getUpstarFc(star + 1, id) - cfg.getUpstarFc(star, id)));
    this.refreshUpstarItemGrp();
  }
  private refreshUpstarItemGrp(): void {
    const { auxIdSel: id, cfg } = this;
    // Only the first entry of the price is shown, whereas the dot asks canRaise about the line as
    // a whole.
    showStarItem(this, starLine.price(id)[0], cfg.getQuality(id));
    this.switchDotImg(this.upStarBtn, canRaise(starLine, id));
  }
}
