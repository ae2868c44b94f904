/*
 * Binds and draws the two book slots, skill and attribute, of the selected xiantong. initMijiGrp
 * wires the taps and dots, and refreshMijiGrp then redraws slots, dots, book effects and sets. No
 * book is kept here: each redraw asks the managers again with the current auxIdSel, so another
 * selection needs only another refresh.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { attrLine } from '../../common/growth/attrLines';
import type { AttrPair } from '../../common/growth/fcSums';
import { draw } from '../../common/item/cellParts';
import type { BagItem } from '../../common/item/records';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { LocalMsg_XIANTONG_MijiReplaceDotClosed } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import type { Button, Group, Label, Parts } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import type { MijiSlotCell } from './cells';
import { bookName, jibanAttrs, openPlunder, wornBook } from './miji/books';
import { XiantongMijiCfg } from './miji/XiantongMijiCfg';
import { XiantongMijiJibanCfg } from './miji/XiantongMijiJibanCfg';
import { XianTongBagMgr } from './XianTongBagMgr';
import { Miji_Attr, Miji_Skill } from './XiantongCfg';
import { Dot_AttrBook, Dot_SkillBook } from './xiantongDots';
import { XianTongMiJiMgr } from './XianTongMiJiMgr';
import { XiantongUtil } from './XiantongUtil';
import { XiantongYuhunTab } from './XiantongYuhunTab';

/** The tab with the books (miji) that a xiantong wears, and the sets that they complete. */
export abstract class XiantongMijiTab extends XiantongYuhunTab {
  declare mijiGrp: Group;
  declare skillMijiComp: MijiSlotCell;
  declare attMijiComp: MijiSlotCell;
  declare mijiFcComp: FcCell;
  declare mijiSkillLabel: Label;
  declare attrTypeLabelList: Parts<Label, 4>;
  declare jibanAttrLabelList: Parts<Label, 3>;
  declare jibanDescLabel: Label;
  declare mijiComposeBtn: Button;

  protected override regLocalMsgHdlrs(): void {
    super.regLocalMsgHdlrs();
    // Only the dots are redrawn here; the books and their texts stay as they are.
    this.addLocalMsgListener(LocalMsg_XIANTONG_MijiReplaceDotClosed, () => this.refreshMijiCompDot());
  }
  protected initMijiGrp(): void {
    const slots = [
      [this.skillMijiComp, Miji_Skill],
      [this.attMijiComp, Miji_Attr],
    ] as const;
    // Both slots get the same wiring and differ only in the book type that a tap passes on. The
    // selected xiantong is read at the tap, not here.
    for (const [cell, mijiType] of slots) {
      cell.aett(() => this.openBooks(mijiType));
      this.addDotImg(cell, -14, 14);
    }
    this.bindTap(this.mijiComposeBtn, () => openPlunder(), false);
    this.bindLink(this.jibanDescLabel, () => openPanel(Panel.Panel_XiantongMijiJibanUI, { typeId: this.auxIdSel }), false);
  }
  private openBooks(mijiType: number): void {
    // A worn book counts first, then the first unworn one of the type. The tip appears only when
    // there is neither, and the panel opens in both cases.
    const hasBook =
      XianTongMiJiMgr.ins().getEquipedItemByType(mijiType, this.auxIdSel) ?? XianTongBagMgr.ins().getUnequipedItemsByMijiType(mijiType)[0];
    if (!hasBook) XiantongUtil.loadMijiComposeTip();
    openPanel(Panel.Panel_XiantongMijiUI, { xiantongId: this.auxIdSel, mijiType });
  }

  protected refreshMijiGrp(): void {
    this.refreshMijiComp(this.skillMijiComp, Miji_Skill, '173jinengmiji');
    this.refreshMijiComp(this.attMijiComp, Miji_Attr, '173shuxingmiji');
    this.refreshMijiCompDot();
    this.refreshMijiAttr();
    this.refreshJibanAttr();
  }
  private refreshMijiComp(cell: MijiSlotCell, mijiType: number, emptyIcon: string): void {
    const book = XianTongMiJiMgr.ins().getEquipedItemByType(mijiType, this.auxIdSel);
    // Both branches draw the whole cell, because the same cell serves one xiantong after another.
    // An empty slot also loses its name and beckons to the player.
    if (book) UIUtil.initXiantongMijiItem(cell, book.itemId, book.lv, true);
    else {
      UIUtil.initXiantongMijiItem1(cell, true);
      draw(cell, { icon: emptyIcon });
    }
    cell.showName(book ? colouredBook(book) : '');
    cell.beckon(!book);
  }
  protected refreshMijiCompDot(): void {
    // A slot has several kinds of dot and lights up as soon as one of them is active for the
    // selected xiantong.
    const isLit = (kinds: readonly number[]): boolean => kinds.some((kind) => DotUtil.isXiantongDotActive(this.auxIdSel, kind));
    this.switchDotImg(this.skillMijiComp, isLit(Dot_SkillBook));
    this.switchDotImg(this.attMijiComp, isLit(Dot_AttrBook));
  }
  private refreshMijiAttr(): void {
    const cfg = XiantongMijiCfg.ins();
    // The pair comes out in the order of the array, skill before attribute. Either may be missing,
    // and its texts are then emptied.
    const [skill, attr] = [Miji_Skill, Miji_Attr].map((mijiType) => wornBook(this.auxIdSel, mijiType));
    const values = attr ? cfg.getAttrMijiUpAttrVals(attr.itemId, attr.lv) : [];
    // Types and values come from two lookups and are joined by position: the second type gets
    // values[1]. Both lists must therefore keep the same order.
    const attrs = attr ? cfg.getAttrMijiExAttrs(attr.itemId).map(([type], i): AttrPair => [type, values[i]]) : [];
    this.mijiSkillLabel.htmlText = skill ? cfg.getMijiSkillDesc(cfg.getMijiSkillId(skill.itemId, skill.lv)) : '';
    // Runs over the labels, not the attributes: with two attributes the third and fourth labels
    // are emptied, so no text of an earlier book remains.
    this.attrTypeLabelList.forEach((label, i) => {
      label.htmlText = attrs[i] ? attrLine(attrs[i], { sep: ' : ', colour: UIUtil.GREEN_COLOR1_STR }) : '';
    });
    UIUtil.setFcComp(this.mijiFcComp, cfg.getTotalFc(this.auxIdSel));
  }
  private refreshJibanAttr(): void {
    const active = XiantongUtil.getActiveJibanCnfIds(this.auxIdSel);
    // There is one line for each active set, up to the three labels. Labels without a set are
    // emptied.
    this.jibanAttrLabelList.forEach((label, i) => (label.text = active[i] ? jibanLine(active[i]) : ''));
  }
}

/** Markup. */
const colouredBook = (book: BagItem): string => UIUtil.fontTag(UIUtil.getXiantongQualityColorDPBGStr(book.quality), bookName(book));
function jibanLine(id: number): string {
  // Each attribute gets a space on both sides. A set named A with the attributes x and y reads "A:
  // x  y ".
  const attrs = jibanAttrs(id).map((attr) => ` ${attr} `);
  return `${XiantongMijiJibanCfg.ins().getMijiJibanName(id)}:${attrs.join('')}`;
}
