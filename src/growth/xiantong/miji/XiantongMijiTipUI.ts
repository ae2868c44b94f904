/*
 * Describes one book: its name, its kind, its effect, and the sets it belongs to with their
 * xiantong. The book is either found in the bag by its id or made up from an item id, and the rest
 * of the panel treats both alike. The sets depend on the item alone and are listed once at the
 * opening, while a redraw fills in the parts that follow the level. When the data names a
 * xiantong, the panel also offers to put the book on and closes after the answer.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { BagItem, ItemParts } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_xiantong } from '../../../ids/auxTypes';
import { NetMsg_XIANTONG_BookPutOn } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Button, type Group, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { Miji_Attr, Miji_Exp, Miji_Skill } from '../XiantongCfg';
import { XiantongUtil } from '../XiantongUtil';
import { bookName, jibanAttrText } from './books';
import { XiantongMijiCfg } from './XiantongMijiCfg';
import { XiantongMijiJibanCfg } from './XiantongMijiJibanCfg';

interface TipJiban {
  /** The xiantong whose set it is. */
  typeId: number;
  id: number;
}
/** A set that the book belongs to, with its xiantong. */
export class XiantongMijiTipJibanItem_IR extends ItemRenderer<TipJiban> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare preciousImg: Image;
  declare nameLabel: Label;
  declare attrLabel: Label;

  override dataChanged(): void {
    const { typeId, id } = this.data;
    // The picture is that of the xiantong, not of the book: the row tells who can use the set, and
    // its config is reached through the general one for aux types.
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    this.bgImg.source = cfg.getQualityImg(typeId);
    this.iconImg.source = cfg.getIconUrl(typeId);
    this.baseImg.source = cfg.getQualityBaseImg(typeId);
    this.nameLabel.text = cfg.getName(typeId);
    this.nameLabel.textColor = cfg.getQualityColor(typeId);
    this.attrLabel.text = jibanAttrText(id);
    show(cfg.isPrecious(typeId), this.preciousImg);
  }
}

/** A book of the bag, perhaps offered to a xiantong; or one that is only described. */
export interface MijiTip {
  bookUId?: number;
  xiantongId?: number;
  mijiId?: number;
  lv?: number;
}

/** Tells of one book, and puts it on. */
export class XiantongMijiTipUI extends PanelUILayer<MijiTip> {
  readonly pskinName = 'xiantongMijiTipUISkin';
  declare bkImg: SceneNode;
  declare mijiComp: ItemCell;
  declare nameLabel: Label;
  declare typeLabel: Label;
  /** Its skill, its attributes, or what it is worth when it is spent. */
  declare effectLabel: Label;
  declare jibanGrp: Group;
  declare jibanScroller: Scroller;
  declare putOnBtn: Button;

  /**
   * Give 0 for what does not apply. Without a bag id the book is described by mijiId, and without
   * a xiantong the button for putting it on is hidden.
   */
  static genMijiTipData(bookUId: number, xiantongId: number, mijiId: number, lv: number): MijiTip {
    return { bookUId, xiantongId, mijiId, lv };
  }

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    this.bindTap(this.putOnBtn, () => this.putOn());
    const cfg = XiantongMijiJibanCfg.ins();
    // Starts from the book and finds the sets that name it; a book that is part of two sets gives
    // two rows, even if both belong to the same xiantong.
    const jibans = cfg.getIdsByItemId(this.book.itemId).map((id) => ({ typeId: cfg.getMijiJibanXiantongId(id), id }));
    const layout = new VerticalLayout({ gap: 6 });
    this.bindList(this.jibanScroller, { dp: new ArrayCollection(jibans), ir: XiantongMijiTipJibanItem_IR, irsn: 'xiantong_miji_tip_jiban', layout });
    show(jibans.length > 0, this.jibanGrp);
  }
  protected override refresh(): void {
    const { book } = this;
    const cfg = XiantongMijiCfg.ins();
    UIUtil.initXiantongMijiItem(this.mijiComp, book.itemId, book.lv);
    this.nameLabel.text = bookName(book);
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(cfg.getMijiQuality(book.itemId));
    this.typeLabel.text = SN.GS(XiantongUtil.getMijiTypeNameStr(cfg.getMijiType(book.itemId)));
    // `effects` stands below the class, which is fine because it is read on a redraw, after the
    // module has run through. A kind without an entry leaves the label empty.
    this.effectLabel.htmlText = effects[cfg.getMijiType(book.itemId)]?.(book) ?? '';
    show(!!this.data.xiantongId, this.putOnBtn);
  }
  private get book(): Book {
    // Looked up again on each use, so a redraw shows the present level. The made-up book has id 0,
    // by which `effects` can tell that it is not in the bag.
    const { bookUId = 0, mijiId = 0 } = this.data;
    return XianTongBagMgr.ins().getItemById(bookUId) ?? { id: 0, itemId: mijiId, lv: 0 }; // as it is won, whatever level the caller names
  }
  private putOn(): void {
    const { bookUId = 0, xiantongId = 0 } = this.data;
    // Closes in the answer and not at the tap, so a request that is not answered leaves the panel
    // open.
    this.requestOnce(NetMsg_XIANTONG_BookPutOn, { bookUId, xiantongId }, () => this.close());
  }
}

type Book = Pick<BagItem, 'id' | 'itemId' | 'lv'>;
/** Markup, by kind of book. */
const effects: Readonly<Record<number, (book: Book) => string>> = {
  [Miji_Skill]: ({ itemId, lv }) => XiantongMijiCfg.ins().getMijiSkillDesc(XiantongMijiCfg.ins().getMijiSkillId(itemId, lv)),
  [Miji_Attr]: ({ itemId, lv }) => {
    // The types come from the item and the values from its level, matched by position: types 2 and
    // 5 with the values 60 and 40 give 60 for type 2 and 40 for type 5. The value that stands in
    // the pair itself is passed over, so both lists must keep the same order and length.
    const values = XiantongMijiCfg.ins().getAttrMijiUpAttrVals(itemId, lv);
    const lines = XiantongMijiCfg.ins()
      .getAttrMijiExAttrs(itemId)
      .map(([attrType], i) => attrLine([attrType, values[i]!], { sep: '+', colour: UIUtil.GREEN_COLOR1_STR }));
    return lines.join('\n');
  },
  [Miji_Exp]: ({ id, itemId }) => {
    // A book in the bag is asked for by its own id, as it may be worth something other than a
    // fresh one; id 0 leaves the item as the only source.
    const exp = id ? XiantongMijiCfg.ins().getProvideExp(id) : XiantongMijiCfg.ins().getItemExp(itemId);
    return SN.GS('xiantong_provide_exp_tip').replace('EXP', String(exp));
  },
};
