/*
 * Shows ten slots, the worn piece of the selected one beside its next level, and what the step
 * costs; from here pieces are raised or put on. `slot` is the state that the drawing methods and
 * `raise` share, and `select` changes it and redraws. Changes of coins, items or badges redraw
 * only the costs and the slots. A tap changes no level here: the worn pieces are read again from
 * `FlyEquipMgr` after the server has answered.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { flash } from '../../../common/growth/flash';
import { isBelowTop } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show, write } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Skip_FlyEquipSrc } from '../../../ids/skips';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { EquipmentTypeList } from '../../../role/equip/slots';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { FlyMgr } from '../fly/FlyMgr';
import { FlyEquipCfg } from './FlyEquipCfg';
import { FlyEquipMgr } from './FlyEquipMgr';
import type { FlySlotCell } from './FlySlotCell';
import { canRaiseFlyEquip, flyEquipLine, nextFlyLv } from './raising';

/** The role's second set of equipment, for which it must have ascended: pieces are worn and raised. */
export class SubFlyEquipUI extends PanelUILayer {
  readonly pskinName = 'subFlyEquipUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_FLY_onFlyEquipInfoNty,
    Net.NetMsg_FLY_onFeishengInfoNty,
    Net.NetMsg_EQUIPMENT_onEquipmentCreate,
    Net.NetMsg_EQUIPMENT_onEquipmentDelete,
  ];
  declare equipCompList: Parts<FlySlotCell, 10>;
  declare fcComp: FcCell;
  declare curItemComp: ItemCell;
  declare curNameLabel: Label;
  declare curLvLabel: Label;
  declare curAttrLabelList: Parts<Label, 3>;
  declare arrowImg: Image;
  /** What the next level of the worn piece gives. */
  declare nextGrp: Group;
  declare nextItemComp: ItemCell;
  declare nextNameLabel: Label;
  declare nextLvLabel: Label;
  declare nextAttrImgList: Parts<Image, 3>;
  declare nextAttrLabelList: Parts<Label, 3>;
  /** Nothing is worn there, and the bag has nothing either. */
  declare noEquipGrp: Group;
  declare upGrp: Group;
  /** Hidden at the top. */
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare coinLabel: Label;
  declare upBtn: Button;
  declare equipAllBtn: Button;
  declare suitBtn: Button;
  declare fenjieLabel: Label;
  declare sourceLabel1: Label;
  declare sourceLabel2: Label;
  /**
   * Starts at the first slot that can be raised, or else at the first slot. This is worked out
   * once, when the panel is created, so later changes do not move the selection.
   */
  private slot = EquipmentTypeList.find(canRaiseFlyEquip) ?? EquipmentTypeList[0];

  protected override initCommon(): void {
    // Slots count from 1 and the cells from 0, so slot 10 is cell 9; the same shift returns
    // wherever a cell is looked up.
    for (const slot of EquipmentTypeList)
      for (const part of [this.equipCompList[slot - 1].iconImg, this.equipCompList[slot - 1].bgImg])
        this.bindTap(part, () => this.select(slot), false);
    this.bindTap(this.curItemComp.iconImg, () => this.openWorn(), false);
    // Passes no `id`, because this piece is not held yet, and the tip then hides its display
    // button.
    this.bindTap(this.nextItemComp.iconImg, () => openPanel(Panel.Panel_FlyEquipTipUI, { itemId: this.nextItemId }), false);
    this.bindTap(this.upBtn, () => this.raise());
    this.bindTap(this.equipAllBtn, () => this.equipAll());
    this.bindPanel(this.suitBtn, Panel.Panel_FlyEquipSuitTipUI);
    this.bindLink(this.fenjieLabel, () => openPanel(Panel.Panel_FlyEquipFenjieUI));
    this.bindLink(this.sourceLabel1, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_FlyEquipSrc), false);
    this.bindLink(this.sourceLabel2, () => ShopUtil.openItemSrcOrBuyUI(FlyEquipCfg.ins().getUpgradeItemId()), false);
    this.addDotImg(this.upBtn);
    for (const cell of [this.curItemComp, this.nextItemComp]) UIUtil.addFlyEquipMcToGrp(cell);
  }
  protected override regNetMsgHdlrs(): void {
    // Other items do not appear in the costs, so their changes are skipped.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => itemId === FlyEquipCfg.ins().getUpgradeItemId() && this.refreshCosts());
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onCoinChange, () => this.refreshCosts());
  }
  protected override regDots(): void {
    this.regDot(Badge.FlyEquipEquipAll, this.equipAllBtn);
  }
  protected override onDotsChanged(): void {
    this.refreshCosts();
  }

  /**
   * The item id of the worn piece, or 0 for an empty slot, which lets callers use it as a
   * condition.
   */
  private get worn(): number {
    return FlyEquipMgr.ins().getFlyEquipItemId(this.slot);
  }
  /**
   * An empty slot has level 0, so this gives its first piece; with 6101 worn in slot 1 it gives
   * 6201. At the top there is no such level, so `refreshNext` checks for that before it reads
   * this.
   */
  private get nextItemId(): number {
    return FlyEquipCfg.ins().getEquipmentItemId(this.slot, flyEquipLine.lv(this.slot) + 1);
  }
  private select(slot: (typeof EquipmentTypeList)[number]): void {
    this.slot = slot;
    this.refresh();
  }
  /**
   * The order matters: the visibility of `equipAllBtn` is set first, since the next step reads it.
   * That button looks at all slots, so a wearable piece for another slot also keeps `noEquipGrp`
   * hidden.
   */
  protected override refresh(): void {
    show(
      EquipmentTypeList.some((slot) => FlyEquipMgr.ins().canFlyEquipable(slot)),
      this.equipAllBtn,
    );
    show(!this.worn && !this.equipAllBtn.visible, this.noEquipGrp);
    this.refreshCurrent();
    this.refreshNext();
    this.refreshCosts();
  }
  /** Shows the worn piece; an empty slot shows the first piece that it could have. */
  private refreshCurrent(): void {
    const cfg = FlyEquipCfg.ins();
    const itemId = this.worn || cfg.getEquipmentMinItemId(this.slot);
    UIUtil.initFlyEquipItem(this.curItemComp, itemId);
    showName(this.curNameLabel, this.curLvLabel, itemId);
    fillAttrs(this.curAttrLabelList, cfg.getEquipmentAttrs(itemId), { sep: ': ', keepPlace: true });
    UIUtil.setFcComp(this.fcComp, cfg.getEquipmentFc(itemId));
  }
  private refreshNext(): void {
    // An empty slot already previews its first piece as the current one, so it gets no second
    // preview.
    const hasNext = this.worn > 0 && isBelowTop(flyEquipLine, this.slot);
    show(hasNext, this.arrowImg, this.nextGrp);
    // Leaves before `nextItemId` is read, which would go past the last level.
    if (!hasNext) return;
    UIUtil.initFlyEquipItem(this.nextItemComp, this.nextItemId);
    showName(this.nextNameLabel, this.nextLvLabel, this.nextItemId);
    const labels = this.nextAttrLabelList;
    const images = this.nextAttrImgList;
    FlyEquipCfg.ins()
      .getEquipmentAttrs(this.nextItemId)
      .forEach(([attrType, value], i) => {
        write(labels[i], UIUtil.toAttrValStr(attrType, value));
        // An attribute with the value 0 loses both its label and its image. The index pairs
        // attributes with labels, of which there are three.
        show(value > 0, labels[i], images[i]);
      });
  }
  /** Redrawn with the badges, which depend on the same things. */
  private refreshCosts(): void {
    // All slots are redrawn, not just the selected one, because coins and items decide the dot on
    // each of them.
    for (const slot of EquipmentTypeList) this.equipCompList[slot - 1].showSlot(slot, slot === this.slot);
    // `price` gives a list of pairs of item and amount, and this line has exactly one pair.
    const [[itemId, need]] = flyEquipLine.price(this.slot);
    const coin = FlyEquipCfg.ins().getEquipmentCoinCost(this.worn);
    show(this.worn > 0, this.upGrp);
    // A need of 0 means that there is no further step to pay for, so the costs give way.
    showEnd(!need, [this.costGrp], [this.upBtn]);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    this.coinLabel.text = UIUtil.getValueStr(coin);
    // Having exactly the cost is enough, so equality keeps the normal colour.
    this.coinLabel.textColor = RoleMgr.ins().getCoin() >= coin ? UIUtil.BROWN_COLOR1 : UIUtil.RED_COLOR1;
    this.switchDotImg(this.upBtn, canRaiseFlyEquip(this.slot));
  }

  /**
   * An empty slot shows only a preview, so a tap on it opens nothing.
   */
  private openWorn(): void {
    const piece = FlyEquipMgr.ins().getEquipedByType(this.slot);
    if (piece) openPanel(Panel.Panel_FlyEquipTipUI, { itemId: piece.itemId, id: piece.id });
  }
  /**
   * The checks run in a fixed order and the first that fails is the only one reported: empty slot,
   * top level, coins, items, fly level. A player short of coins and items at once sees only the
   * coin panel.
   */
  private raise(): void {
    // Kept in a local, so the answer flashes the slot that was raised even if another has been
    // selected meanwhile.
    const { slot } = this;
    const [[itemId, need]] = flyEquipLine.price(slot);
    // Negative when more is held than needed. With a need of 5 and 3 held it is 2, the amount
    // passed to the shop.
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (!this.worn) return;
    if (!isBelowTop(flyEquipLine, slot)) return SN.AMTK('aux_skill_maxlv');
    if (RoleMgr.ins().getCoin() < FlyEquipCfg.ins().getEquipmentCoinCost(this.worn)) return openPanel(Panel.Panel_CoinNotEnough);
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    // The level of the role's ascension must reach that of the next piece, not of the worn one.
    if (FlyMgr.ins().getLv() < nextFlyLv(slot)) return SN.AMT(SN.GS('fly_lv_not_enough') + nextFlyLv(slot));
    if (!need) return;
    this.requestOnce(Net.NetMsg_EQUIP_FlyEquipUpgrade, { part: slot }, () => {
      flash(this.equipCompList[slot - 1]);
      this.refresh();
    });
  }
  private equipAll(): void {
    // Slots without a better piece yield an empty list, which `flatMap` drops; the others yield
    // the slot as `ck` and the piece's id as `cv`.
    const infos = EquipmentTypeList.flatMap((slot) => {
      const piece = FlyEquipMgr.ins().getCanFlyEquipable(slot);
      return piece ? [{ ck: slot, cv: piece.id }] : [];
    });
    // The cells flash at the tap, without waiting for the answer as `raise` does.
    for (const { ck } of infos) flash(this.equipCompList[ck - 1]);
    // With nothing better in the bag, no request is sent.
    if (infos.length) this.requestOnce(Net.NetMsg_EQUIP_FlyEquipAll, { infos }, () => this.refresh());
  }
}

function showName(nameLabel: Label, lvLabel: Label, itemId: number): void {
  nameLabel.text = FlyEquipCfg.ins().getEquipmentName(itemId);
  nameLabel.textColor = UIUtil.getQualityColorLCBG(UIUtil.FLYEQUIP_QUALITY);
  lvLabel.text = `Lv.${FlyEquipCfg.ins().getEquipmentLv(itemId)}`;
}
