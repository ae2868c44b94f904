/*
 * Shows the worn hunyu round the role's figure, with two tabs below for the chosen slot: one lists
 * the bag pieces that fit it, the other raises its level. The chosen slot is the state that ties
 * it together: tapping another slot changes it and redraws the slots, the bag list and the upgrade
 * tab. Raising goes through up, which checks piece, level and price before it asks the server, and
 * redraws after the reply. Both tabs are kept up to date whichever is open, so switching merely
 * shows one group and hides the other.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { canRaise, isBelowTop } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { standOwnFigure } from '../../../common/model/ownFigure';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { Cost_ItemOnly } from '../../../ids/costs';
import { LocalMsg_FMSYSTEM_HunyuChange } from '../../../ids/localMessages';
import { NetMsg_BAG_onItemChange, NetMsg_FMSYSTEM_HyUp } from '../../../ids/netMessages';
import { Panel_FmSystemHunyuTipUI, Panel_FmSystemLyUI, Panel_FmSystemMapUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import { toAttrPairs } from '../../aux2/attrVals';
import { type BagHunyu, FmSystemBuildItem_IR } from './FmSystemBuildItem_IR';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';
import type { HunyuSlotCell } from './HunyuSlotCell';
import { slotLine } from './lines';
import { hasOrOffers } from './payment';
import { Dot_SlotUp } from './tabs';

const ATTENTION = 'UI_179';
const PADDING = { paddingLeft: 2, paddingRight: 2, paddingTop: 2, paddingBottom: 2 };

/** Hunyu: six slots for jades round the role, each with a level of its own. */
export class SubFmSystemhyUI extends PanelUILayer {
  readonly pskinName = 'subFmSystemhyUISkin';
  protected override readonly redrawsOn = ['FmSystemNty', 'FengmoBagNty'];
  protected override readonly redrawsOnLocal = [LocalMsg_FMSYSTEM_HunyuChange];
  declare mcGrp: Group;
  declare slotCompList: Parts<HunyuSlotCell, 6>;
  declare fcComp: FcCell;
  declare buildBtn: Button;
  declare mapBtn: Button;
  declare dressTabBtn: Button;
  declare upgradeTabBtn: Button;
  declare dressGrp: Group;
  declare itemScroller: Scroller;
  declare noneGrp: Group;
  declare makeLabel: Label;
  declare upgradeGrp: Group;
  declare curAttrImgList: Parts<Image, 3>;
  declare curAttrLabelList: Parts<Label, 3>;
  declare nextAttrImgList: Parts<Image, 3>;
  declare nextAttrLabelList: Parts<Label, 3>;
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare maxTipLabel: Label;
  declare upBtn: Button;
  /** The chosen slot, counted from 0; slot ids count from 1. */
  private index = 0;
  /**
   * The one item that raises slots, the same for each slot, so its icon is set once and just the
   * amounts change.
   */
  private readonly upgradeItemId = FmSystemCfg.ins().getHunyuSlotUpgradeItemId();
  private readonly bag = new ArrayCollection<BagHunyu>();

  private get slot(): number {
    // The manager, the config, the price line and the server request count slots from 1, while the
    // cells and the index count from 0: the third cell has index 2 and is slot 3.
    return this.index + 1;
  }

  protected override initCommon(): void {
    this.slotCompList.forEach((comp, i) => this.bindTap(comp, () => this.tapSlot(i)));
    this.bindTap(this.dressTabBtn, () => this.showGrp(true));
    this.bindTap(this.upgradeTabBtn, () => this.showGrp(false));
    this.bindTap(this.upBtn, () => this.up());
    this.bindPanel(this.buildBtn, Panel_FmSystemLyUI);
    this.bindLink(this.makeLabel, () => openPanel(Panel_FmSystemLyUI));
    this.bindPanel(this.mapBtn, Panel_FmSystemMapUI);
    for (const button of [this.upgradeTabBtn, this.upBtn]) this.addDotImg(button);
    UIUtil.addMcToGrp(this.buildBtn, ATTENTION, 0, -3.5);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(this.upgradeItemId);
    // The panel opens on the dress tab.
    this.showGrp(true);
    this.initFigure();
    const layout = new TileLayout({ requestedColumnCount: 5, horizontalGap: 6, verticalGap: 10, ...PADDING });
    this.bindList(this.itemScroller, { dp: this.bag, ir: FmSystemBuildItem_IR, irsn: 'fmSystemHunyu_item', layout });
  }
  private initFigure(): void {
    // standOwnFigure returns a function, and the second pair of brackets calls it at once.
    standOwnFigure(this.mcGrp)();
  }
  protected override regNetMsgHdlrs(): void {
    // A change of items touches just the held amount and the dots of the upgrade tab here, so the
    // slots and the bag list are left alone.
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.refreshUpgradeGrp());
  }
  protected override regDots(): void {
    this.regDot(Badge.FmSystemForge, this.buildBtn);
  }
  protected override onDotsChanged(): void {
    // Slot cells and the upgrade tab read their dots while drawing, so both are drawn again when
    // dots change.
    this.refreshSlots();
    this.refreshUpgradeGrp();
  }

  private showGrp(dress: boolean): void {
    // The button of the open tab is disabled, which marks it and keeps it from being tapped again.
    this.dressTabBtn.enabled = !dress;
    this.upgradeTabBtn.enabled = dress;
    show(dress, this.dressGrp);
    show(!dress, this.upgradeGrp);
  }
  /** A second tap on a slot tells of its piece. */
  private tapSlot(index: number): void {
    const id = FmSystemMgr.ins().getHunyuIdInPart(index + 1);
    // Choosing another slot just selects it, even if it is worn. The tip needs a tap on the slot
    // already chosen, and an empty slot has none to show.
    if (index !== this.index) {
      this.index = index;
      this.refresh();
    } else if (id) openPanel(Panel_FmSystemHunyuTipUI, { id });
  }

  protected override refresh(): void {
    const partType = this.slot;
    this.refreshSlots();
    // partType goes into each row with the piece's id, so a cell knows which slot the piece would
    // be put in.
    this.bag.source = FmSystemMgr.ins()
      .getBagIdsByPart(partType)
      .map((id) => ({ id, isShowDressBtn: true, partType }));
    show(this.bag.length > 0, this.itemScroller);
    show(!this.bag.length, this.noneGrp);
    this.refreshUpgradeGrp();
  }
  private refreshSlots(): void {
    const mgr = FmSystemMgr.ins();
    const cfg = FmSystemCfg.ins();
    const cells = this.slotCompList;
    cells.forEach((cell, i) => cell.showSlot(i + 1, i === this.index));
    // An empty slot adds nothing, not even the attributes of its level: those count once a piece
    // is worn. The total is over all slots, not the chosen one.
    const attrs = cells.flatMap((_, i) => {
      const worn = mgr.getHunyuIdInPart(i + 1);
      return worn ? [...mgr.getItemAttrsById(worn), ...cfg.getHunyuSlotAttrsNumByLv(mgr.getHunyuSlotLvBySlot(i + 1))] : [];
    });
    UIUtil.setFcComp(this.fcComp, fcOfEach(toAttrPairs(attrs)));
  }
  private refreshUpgradeGrp(): void {
    const { slot } = this;
    const lv = slotLine.lv(slot);
    // At the top there is no next level to look up, so the next column gets no attributes and the
    // cost makes way for the top-level tip.
    const isTop = !isBelowTop(slotLine, slot);
    const cfg = FmSystemCfg.ins();
    this.showAttrs('cur', toAttrPairs(cfg.getHunyuSlotAttrsNumByLv(lv)));
    this.showAttrs('next', isTop ? [] : toAttrPairs(cfg.getHunyuSlotAttrsNumByLv(lv + 1)));
    // Has to follow the fill of the next column above, since it puts the top-level text into the
    // same labels and shows them and their grounds again.
    if (isTop) this.showTop();
    // A price is a list of pairs of item id and amount; a slot costs one kind of item, so the
    // amount of the first pair is the whole need.
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(this.upgradeItemId), slotLine.price(slot)[0][1]);
    show(isTop, this.maxTipLabel);
    showEnd(isTop, [this.costGrp], [this.upBtn]);
    this.switchDotImg(this.upgradeTabBtn, DotUtil.isFmSystemDotActive(slot, Dot_SlotUp));
    // A level that could be paid for is not enough: the slot must also hold a piece, the same
    // condition up puts first.
    this.switchDotImg(this.upBtn, canRaise(slotLine, slot) && FmSystemMgr.ins().getHunyuIdInPart(slot) > 0);
  }
  private showAttrs(column: 'cur' | 'next', attrs: ReturnType<typeof toAttrPairs>): void {
    // The column name picks the pair of part lists: 'cur' leads to curAttrLabelList and
    // curAttrImgList, so these fields can't be renamed on their own.
    fillAttrs(this[`${column}AttrLabelList`], attrs, { sep: '+', grounds: this[`${column}AttrImgList`] });
  }
  private showTop(): void {
    // All three labels get the text, whatever number of attributes the slot has.
    for (const label of this.nextAttrLabelList) label.text = SN.GS('aux_skill_maxlv');
    show(true, ...this.nextAttrLabelList, ...this.nextAttrImgList);
  }

  private up(): void {
    const { slot } = this;
    // The checks run from the cheapest reason to refuse to the last: an empty slot gives a hint,
    // the top level ends silently, and the price is asked about only when a raise is possible.
    if (!FmSystemMgr.ins().getHunyuIdInPart(slot)) return SN.AMTK('fm_system_hunyuslot_upgrade_tip');
    if (!isBelowTop(slotLine, slot) || !hasOrOffers(slotLine.price(slot))) return;
    // The server gets the slot counted from 1. The refresh after the reply draws the slot chosen
    // by then, which may be another one.
    this.requestOnce(NetMsg_FMSYSTEM_HyUp, { index: slot, costType: Cost_ItemOnly }, () => this.refresh());
  }
}
