/*
 * Lets the player put a chosen seal on a position and open further positions. The strip holds the
 * chosen seal, and everything else is read from the managers at each drawing. Choosing a seal
 * redraws only the part that depends on it, while refresh also draws the cells, the bonus lines
 * and the price of the next position. Placing and opening go to the server, and the page shows the
 * result once the manager has it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { fillWords } from '../../../common/fillMarkup';
import { missingOf } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { baseOf, letteringOf, showCost, spiritBonus } from './looks';
import { activeFirst, type SealEntry } from './sealRow';
import { ShenyinCfg } from './ShenyinCfg';
import { ShenyinItemThird_IR } from './ShenyinItemThird_IR';
import { ShenyinMgr } from './ShenyinMgr';
import { ShenyinUtil } from './ShenyinUtil';
import { canTakePosition, positionPrice } from './steps';
import { ZhenlingCfg } from './ZhenlingCfg';
import { type ZhenweiAttrCell, ZhenweiCell } from './ZhenweiCell';

/** The positions of the formation (zhenwei): the player opens them, chooses a seal and taps where it shall stand. */
export class SubShenyinZhenlingUI extends PanelUILayer {
  readonly pskinName = 'subShenyinZhenlingUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_ZHENFA_onShenZhenInfoNty,
    Net.NetMsg_ZHENFA_onZhenfaInfoNty,
    Net.NetMsg_ZHENFA_onZhenlingInfoNty,
    Net.NetMsg_ZHENFA_ZhenfaUpgrade,
    Net.NetMsg_ZHENFA_ZhenfaBreak,
    Net.NetMsg_ZHENFA_ZhenlingUpgrade,
    Net.NetMsg_ZHENFA_ZhenfaActivity,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare shenyinScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare zhenweiCompList: Parts<ZhenweiCell, 10>;
  /** Filled from the first one on, in two columns. */
  declare attrValCompList: Parts<ZhenweiAttrCell, 10>;
  /** The ground of the chosen seal. */
  declare baseImg: Image;
  declare attrImg: Image;
  declare attrValLabel: Label;
  declare descLabel: Label;
  declare shenyinNumLabel: Label;
  declare totalAddLabel: Label;
  /** The price with its caption. */
  declare upCostGrp?: Group;
  declare upCostImg: Image;
  declare upCostLabel: Label;
  declare addBtn: Button;
  declare descImg: Image;
  private strip!: IconStrip<SealEntry>;

  protected override initCommon(): void {
    // Cells and positions are matched by index plus one, here and in each drawing method below.
    this.zhenweiCompList.forEach((cell, i) => {
      this.bindTap(cell, () => this.place(i + 1));
      this.addDotImg(cell);
    });
    this.bindTap(this.addBtn, () => this.openPosition());
    this.bindPanel(this.descImg, Panel_SysDescUI, { key: 'shenyin_shenzhen_desc' });
    this.strip = new IconStrip<SealEntry>(this, {
      scroller: this.shenyinScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: ShenyinItemThird_IR,
      irsn: 'shenyin_item03',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => {
        // The choice has to be set first, because the drawing reads it back from the strip. The
        // bonus lines and the price don't depend on it and stay as they are.
        this.strip.selected = id;
        this.refreshZhenlingGrp();
      },
      lit: canTakePosition,
    });
    // Chosen once, as the page is set up; later redraws keep the player's choice. With no seal at
    // all it is 0.
    this.strip.selected = activeFirst()[0] ?? 0;
  }
  protected override regDots(): void {
    this.regDot(Badge.ShenyinZhenweiAdd, this.addBtn);
  }

  protected override refresh(): void {
    this.strip.show(activeFirst());
    this.zhenweiCompList.forEach((cell, i) => cell.draw(i + 1));
    this.refreshAttrValCompList();
    this.refreshZhenlingGrp();
    this.refreshZhenweiDetailGrp();
  }
  private refreshAttrValCompList(): void {
    const positions = this.zhenweiCompList.map((_cell, i) => i + 1);
    // Positions without a bonus drop out and the others move up. If only positions 1 and 4 give
    // something, the first cell shows number 1 and the second number 4, which is why each line
    // carries its position along.
    const lines = positions.map((position) => ({ position, text: bonusOn(position) })).filter(({ text }) => text);
    this.attrValCompList.forEach((cell, i) => {
      show(i < lines.length, cell);
      // Cells beyond the lines are hidden and left at once, since there is no line to read for
      // them.
      if (i >= lines.length) return;
      cell.numImg.source = letteringOf(`114zhenweihao${lines[i].position}`);
      cell.attrValLabel.text = lines[i].text;
    });
  }
  private refreshZhenlingGrp(): void {
    const { selected: type } = this.strip;
    const bonus = spiritBonus(ZhenlingCfg.ins().getBonus(type, ShenyinMgr.ins().getZhenlingStage(type)));
    // A dot needs both: the chosen seal can take a position, and this one is free. It is set again
    // at each choice, because another seal may not qualify.
    this.zhenweiCompList.forEach((cell, i) => this.switchDotImg(cell, canTakePosition(type) && ZhenweiCell.isFree(i + 1)));
    // An empty bonus text gives way to a hint.
    this.attrValLabel.text = bonus || SN.GS('shenyin_zhenling_tip');
    this.baseImg.source = baseOf(type);
    this.attrImg.source = letteringOf(ShenyinUtil.getShenyinAttrImg(type));
    this.descLabel.htmlText = fillWords(SN.GS('shenyin_zhenwei_tip'), { NAME: ShenyinCfg.ins().getShenyinName(type) });
  }
  private refreshZhenweiDetailGrp(): void {
    const standing = ShenyinMgr.ins().getZhenweiCount();
    const open = ShenyinMgr.ins().getZhenweiTotalCount();
    // Seals that stand, then opened positions: 3 seals on 5 positions read as "3/5".
    this.shenyinNumLabel.text = `${standing}/${open}`;
    this.totalAddLabel.text = `${ZhenlingCfg.ins().getZhenweiAdd(standing)}%`;
    const price = positionPrice();
    showCost(this.upCostImg, this.upCostLabel, price);
    showEnd(!price, [this.upCostGrp], [this.addBtn]);
  }

  /** The server decides who may stand where. */
  private place(position: number): void {
    // Taken before the request, so that the message names the seal that was sent even if the
    // player chooses another before the reply.
    const { selected: type } = this.strip;
    this.requestOnce(Net.NetMsg_ZHENFA_ShenZhenChange, { index: position, type }, () => {
      this.refresh();
      const name = SN.GS(ShenyinUtil.getShenzhenNameStr(type));
      SN.AMT(StrUtil.ins().getParamStr('shenyin_shangzhen_success_tip', ZhenlingCfg.ins().getZhenweiName(position), name));
    });
  }
  private openPosition(): void {
    const price = positionPrice();
    // Asked before the bag is checked, so that a complete formation gives this tip and does not
    // lead to the shop.
    if (!price || ShenyinMgr.ins().getZhenweiTotalCount() >= ZhenlingCfg.ins().getZhenweiMaxCount()) return SN.AMTK('shenyin_max_shenzhen');
    const missing = missingOf({ itemId: price[0], need: price[1] });
    // Only the lacking amount is passed on, and the position is not opened by this tap; the player
    // has to tap again.
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(price[0], missing);
    // The callback only shows a tip. The new count and price appear with the next message listed
    // in redrawsOn.
    this.requestOnce(Net.NetMsg_ZHENFA_ShenZhenActive, undefined, () => SN.AMTK('shenyin_add_shenzhen_success'));
  }
}

/** What the spirit on a position gives there: the more seals stand in the formation, the more. */
function bonusOn(position: number): string {
  const mgr = ShenyinMgr.ins();
  const cfg = ZhenlingCfg.ins();
  // An empty position gives type 0, whose spirit has stage 0, so the config has to return a pair
  // for those as well.
  const type = mgr.getZhenweiType(position);
  const [attrType, value] = cfg.getBonus(type, mgr.getZhenlingStage(type));
  // The addition is a percentage of the spirit's own value: with a value of 200 and an addition of
  // 15 the result is 200 + 15 * 200 / 100 = 230. It depends on how many seals stand, so placing
  // one can change the lines of all occupied positions.
  return spiritBonus([attrType, value + (cfg.getZhenweiAdd(mgr.getZhenweiCount()) * value) / 100]);
}
