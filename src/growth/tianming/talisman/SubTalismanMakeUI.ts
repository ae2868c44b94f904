/*
 * Runs the tab where talismans are made in an ordinary or a perfect way. Setup fills the material
 * cells and binds the buttons; after that, redraws read material counts and the made talismans
 * afresh from the managers. The buttons merely send a request, and the screen changes when one of
 * the listed messages arrives. The cells and cost labels are matched with the materials by
 * position, so their order is shared by the whole class.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import { Panel_ItemSource, Panel_TalismanFenjieUI, Panel_TalismanTujianUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import { ArrayCollection, type Button, type CheckBox, type Group, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { bestFirst } from './bestFirst';
import { autoCostOf } from './buying';
import { Kind_Make, Tab_Legend } from './tabs';
import { type BagTalisman, TalismanItem_IR } from './TalismanItem_IR';
import { TalismanMgr } from './TalismanMgr';

const Make_Ordinary = 1;
const Make_Perfect = 2;
/** Of each material. */
const NEED = 1;
const NAME = { colour: 0xfd840e, size: 20 };
const Source_Book = 4;
const Source_Iron = 5;

/** Makes talismans from materials, and shows those that have just been made. */
export class SubTalismanMakeUI extends PanelUILayer {
  readonly pskinName = 'subTalismanMakeUISkin';
  /**
   * Any of these messages redraws the whole tab. Buying and locking are handled separately in
   * regNetMsgHdlrs, because they need just a part of it.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_Talisman_onTalismanInfoNty,
    Net.NetMsg_Talisman_onMakeTalisman,
    Net.NetMsg_Talisman_onDestroyTalisman,
    Net.NetMsg_Talisman_onPutOnTalisman,
  ]; // a talisman may come after the reply that names it
  declare ordinaryMakeBtn: Button;
  declare perfectMakeBtn: Button;
  declare makeAutoBuyBtn: CheckBox;
  declare makeItemCompList: Parts<ItemCell, 3>;
  declare makeItem1Label: Label;
  declare makeItem2Label: Label;
  declare ptMakeCostLabel1: Label;
  declare ptMakeCostLabel2: Label;
  declare wmMakeCostLabel: Label;
  declare makeCountLabel: Label;
  declare myTalismanLabel: Label;
  declare itemScroller: Scroller;
  declare notTalismanTipGrp: Group;
  declare descBtn: Button;
  declare fenjieBtn: Button;
  declare handbookBtn2: Button;
  protected override readonly descKey = 'fabao_make_desc';
  protected override readonly descSound = Sound_BtnTap;
  private readonly made = new ArrayCollection<BagTalisman>();

  /**
   * The order is relied on elsewhere: the first two are spent by ordinary making, the third by
   * perfect making, and the cells and cost labels use the same indexes.
   */
  private get itemIds(): [book: number, iron: number, fragment: number] {
    const mgr = TalismanMgr.ins();
    return [mgr.getMakeSouthBookId(), mgr.getFerricIronId(), mgr.getTalismanFragItemId()];
  }

  protected override initCommon(): void {
    const layout = new TileLayout({ requestedColumnCount: 5, horizontalGap: 8, verticalGap: 10 });
    this.bindList(this.itemScroller, { dp: this.made, ir: TalismanItem_IR, irsn: 'talisman_item03', layout });
    this.myTalismanLabel.text = SN.GS('fabao_make_equip');
    // Done during setup, so that talismans made before the tab was opened don't show up in its
    // list.
    TalismanMgr.ins().clearMakeFabaoItems();
    this.initItems();
    this.bindTap(this.ordinaryMakeBtn, () => this.makeOrdinary());
    this.bindTap(this.perfectMakeBtn, () => this.makePerfect());
    this.bindTap(this.makeAutoBuyBtn, () => {}); // only to be heard
    this.bindPanel(this.fenjieBtn, Panel_TalismanFenjieUI);
    this.bindPanel(this.handbookBtn2, Panel_TalismanTujianUI, { tabType: Tab_Legend });
  }
  private initItems(): void {
    const { itemIds } = this;
    this.makeItemCompList.forEach((cell, i) => {
      UIUtil.initRewardItem1(cell, itemIds[i]!, 0);
      // The cell's own count is hidden; the cost labels show what is held against what is needed.
      show(false, cell.cntLabel);
      cell.nameLabel.textColor = NAME.colour;
      cell.nameLabel.size = NAME.size;
      cell.iconImg.aett(() => UIUtil.loadCommonItemTip(itemIds[i]!));
    });
    const links = [
      [this.makeItem1Label, itemIds[0], Source_Book],
      [this.makeItem2Label, itemIds[1], Source_Iron],
    ] as const;
    // The fragment has no link here, so just the first two materials lead to the panel of sources.
    for (const [label, itemId, itemSrcType] of links) {
      label.text = BagCfg.ins().getItemName(itemId);
      this.bindLink(label, () => openPanel(Panel_ItemSource, { itemId, itemSrcType }));
    }
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_SHOP_onShopBuying, () => this.refreshMakeGrp());
    // The talismans stay the same objects in the same order, so redrawing the items is enough and
    // the list isn't sorted again.
    this.addNetMsgHdlr(Net.NetMsg_Talisman_onLockTalisman, () => this.made.refresh());
  }
  protected override regDots(): void {
    this.regDot(Badge.TalismanMakeOrdinary, this.ordinaryMakeBtn);
    this.regDot(Badge.TalismanMakeBetter, this.perfectMakeBtn);
    this.regDot(Badge.TalismanTakeApart, this.fenjieBtn);
  }

  protected override refresh(): void {
    this.refreshMakeGrp();
    // The source is built anew on each redraw, best first. The selIndex of -1 goes with there
    // being no chosen slot on this tab.
    this.made.source = bestFirst(TalismanMgr.ins().getMakeFabaoItems()).map((fabao) => ({ fabao, selIndex: -1, talismanType: Kind_Make }));
    // Must follow the new source, since the hint depends on the length of the list just set.
    show(!this.made.length, this.notTalismanTipGrp);
  }
  private refreshMakeGrp(): void {
    this.makeCountLabel.text = TalismanMgr.ins().getMakeCount() + SN.GS('ci');
    // The lookup compares the fragments held with NEED: with 0 held the condition is true, with 1
    // or more it is false.
    tapMeans(this.perfectMakeBtn, BagMgr.ins().getItemCountByItemId(this.itemIds[2]) < NEED); // then gold pays
    [this.ptMakeCostLabel1, this.ptMakeCostLabel2, this.wmMakeCostLabel].forEach((label, i) => {
      // Shows held and needed, such as 3/1 when three are held. The third label belongs to the
      // fragment.
      label.text = `${BagMgr.ins().getItemCountByItemId(this.itemIds[i]!)}/${NEED}`;
    });
  }

  private makeOrdinary(): void {
    const [book, iron] = this.itemIds;
    // Both materials must be there, as ordinary making sends autoCost as false and so has no other
    // way to pay. If one is short, a message is shown and nothing is sent.
    if ([book, iron].some((itemId) => BagMgr.ins().getItemCountByItemId(itemId) < NEED)) return SN.AMTK('fabao_source_not_enough');
    this.requestOnce(Net.NetMsg_Talisman_onMakeTalisman, { type: Make_Ordinary, autoCost: false });
  }
  private makePerfect(): void {
    // The result has three outcomes: true or false goes along with the request, while undefined
    // means that no request is sent. Testing for undefined matters, because false is a valid
    // answer.
    const autoCost = autoCostOf({ itemId: this.itemIds[2], need: NEED, autoBuy: this.makeAutoBuyBtn.selected });
    if (autoCost !== undefined) this.requestOnce(Net.NetMsg_Talisman_onMakeTalisman, { type: Make_Perfect, autoCost });
  }
}
