/*
 * Shows the sets of books of one xiantong and whether a worn book activates them. On a redraw the
 * panel takes the set ids from the table, compares the books of each set with those worn, and puts
 * the sorted records into the one collection that its list is bound to. The rows draw what the
 * record says and decide nothing about activity themselves. Putting on a book redraws the panel,
 * which makes the records anew.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_XIANTONG_BookPutOn } from '../../../ids/netMessages';
import { Panel_XiantongMijiTipUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { PanelRow } from '../../../app/PanelRow';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { XianTongMiJiMgr } from '../XianTongMiJiMgr';
import { jibanAttrText, openPlunder } from './books';
import { XiantongMijiJibanCfg } from './XiantongMijiJibanCfg';

const INACTIVE = 0x727272;
const ACTIVE = { attr: 0x0b9f00, text: 0x6a3705 };
/** By which active sets come before the others. */
const AHEAD = 10_000;

interface Jiban {
  id: number;
  isActive: boolean;
  /** The worn book that activates it, by its id in the bag; 0 for none. */
  equipedId: number;
}

/** A set of books; one of them, worn, activates it. */
export class XiantongMijiJibanItem_IR extends PanelRow<Jiban> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare attrLabel: Label;
  declare goBtn: Button;
  declare activeImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.goBtn, () => openPlunder());
    this.iconImg.aett(() => {
      // An inactive set has equipedId 0, so there is no worn book to tell of. The record is read
      // at the tap, because the row may have been given another set since the tap was bound.
      if (this.data.isActive) openPanel(Panel_XiantongMijiTipUI, { bookUId: this.data.equipedId });
    });
  }
  override dataChanged(): void {
    const { id, isActive, equipedId } = this.data;
    const cfg = XiantongMijiJibanCfg.ins();
    // Without a worn book the icon falls back to the first book of the set. Should the set name no
    // books, mijiId stays undefined and the icon parts are left as they are.
    const mijiId = XianTongBagMgr.ins().getItemById(equipedId)?.itemId ?? cfg.getMijiJibanActItemIds(id)[0];
    if (mijiId) UIUtil.initXiantongMijiItem(this, mijiId);
    UIUtil.setGrey(this.iconImg, !isActive);
    this.nameLabel.text = cfg.getMijiJibanName(id);
    this.descLabel.text = cfg.getMijiJibanDesc(id);
    this.attrLabel.text = jibanAttrText(id);
    this.nameLabel.textColor = this.descLabel.textColor = isActive ? ACTIVE.text : INACTIVE;
    this.attrLabel.textColor = isActive ? ACTIVE.attr : INACTIVE;
    show(!isActive, this.goBtn);
    show(isActive, this.activeImg);
  }
}

/** All sets of books of one xiantong. */
export class XiantongMijiJibanUI extends PanelUILayer<{ typeId: number }> {
  readonly pskinName = 'xiantongMijiJibanUISkin';
  protected override readonly redrawsOn = [NetMsg_XIANTONG_BookPutOn];
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  declare noneLabel?: Label;
  private readonly jibans = new ArrayCollection<Jiban>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 8 });
    this.bindList(this.itemScroller, { dp: this.jibans, ir: XiantongMijiJibanItem_IR, irsn: 'xiantong_miji_jiban_item01', layout });
  }
  protected override refresh(): void {
    const ids = XiantongMijiJibanCfg.ins().getIdsByXiantongId(this.data.typeId);
    const jibans = ids.map((id) => this.jibanOf(id));
    // With sets 3 and 7, of which 7 is active, the keys are 3 and 7 - 10000 = -9993, so 7 comes
    // first. Within both halves the ids decide. This holds as long as the ids lie less than AHEAD
    // apart.
    this.jibans.source = sortBy(jibans, ({ id, isActive }) => id - (isActive ? AHEAD : 0));
    show(!jibans.length, this.noneLabel);
  }
  /** Of several books that would do, the first one of the set counts. */
  private jibanOf(id: number): Jiban {
    // Worn books are known by their bag ids, while the table names item ids, so the bag items are
    // looked up first. An id that the bag does not find drops out through the empty list.
    const worn = XianTongMiJiMgr.ins()
      .getEquipedIds(this.data.typeId)
      .flatMap((uid) => XianTongBagMgr.ins().getItemById(uid) ?? []);
    // Goes by the order of the set, not by the order of wearing: for a set of 5 and 8, with 8 and
    // 5 worn, book 5 is taken. No match leaves book undefined.
    const [book] = XiantongMijiJibanCfg.ins()
      .getMijiJibanActItemIds(id)
      .flatMap((mijiId) => worn.find(({ itemId }) => itemId === mijiId) ?? []);
    return { id, isActive: !!book, equipedId: book?.id ?? 0 };
  }
}
