/*
 * Lets the player choose how many of an item to use, and shows its unlock and expiry times. Bag
 * messages and the count buttons both end in setUseCnt, which clamps the number and redraws the
 * texts that depend on it. The times are redrawn apart from that, once a second. A tap on the use
 * button goes through use, which picks one of several ways to spend the item by its kind.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import type { BgComp } from '../../boot/ui/BgComp';
import { SN } from '../../boot/SN';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import * as Aux from '../../ids/auxTypes';
import { NetMsg_BAG_onItemChange, NetMsg_BAG_UseItem } from '../../ids/netMessages';
import { Panel_AlternativeGiftUI, Panel_ItemComposeUI } from '../../ids/panels';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { SkinUtil } from '../../role/skin/SkinUtil';
import { FirstRchgLoginGiftCfg } from '../../shop/recharge/FirstRchgLoginGiftCfg';
import { bindCountButtons } from '../../common/countButtons';
import { openPanel } from '../../common/openPanel';
import { growTip } from '../../common/tip/growTip';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { RED_COLOR1 } from '../../common/uiColors';
import { getQualityColorDCBG } from '../../common/uiQuality';
import { lookId } from '../../common/model/lookKeys';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { BagUtil } from '../../common/item/BagUtil';
import { giftTimes, openLoginGift, refuseLockedGift } from '../../common/item/giftTimes';
import type { ItemCell } from '../../common/item/ItemCell';
import { ItemType_ChoiceGift, ItemType_SingleGift } from '../../common/item/itemTypes';
import { initBagItem2 } from '../../common/item/uiItemCell';

/**
 * These types have their breakdown price in the config from SkinMgr, those of the next list in the
 * config from AuxMgr. A type in neither list has no price, and the tip then shows the plain
 * description.
 */
const ROLE_SKINS: readonly number[] = [Aux.AuxType_title, Aux.AuxType_fashion, Aux.AuxType_footprint];
const LINES_WITH_SKINS: readonly number[] = [Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_jingling, Aux.AuxType_shenbing, Aux.AuxType_tiannv];
/** Bound gold for breaking down what the item activates; nothing for other items. */
function decomposeGold(itemId: number): number | undefined {
  const type = BagCfg.ins().getAuxActItemFirstType(itemId);
  const skinId = lookId(BagCfg.ins().getAuxActItemAuxId(itemId));
  if (ROLE_SKINS.includes(type)) return SkinMgr.ins().getCfg(type).getSkinDecomposeGoldBind(skinId);
  return LINES_WITH_SKINS.includes(type) ? AuxMgr.ins().getCfg(type).getSkinDecomposeGoldBind(skinId) : undefined;
}

/** A gift, or something that can be broken down: how many of it shall be used. */
export class GiftTipUI extends PanelUILayer<{ itemId: number }> {
  readonly pskinName = 'giftTipUISkin';
  declare bkImg?: Image;
  declare bgComp?: BgComp;
  declare frmImg: Image;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare countLabel: Label;
  declare descLabel: Label;
  declare unlockLabel: Label;
  declare unlockTimeLabel: Label;
  declare outdateLabel: Label;
  declare outdateTimeLabel: Label;
  declare useGrp: Group;
  declare useCntLabel: Label;
  declare addBtn: Button;
  declare delBtn: Button;
  declare minBtn?: Button;
  declare maxBtn?: Button;
  declare useBtn: Button;
  /**
   * How many will be used. It may be 0 when the last item has gone while the tip is open.
   */
  private useCnt = 1;
  /**
   * Runs as a field initialiser, so data must already be there when the base constructor returns.
   */
  private readonly itemType = BagCfg.ins().getItemType(this.data.itemId);

  private get held(): number {
    return BagMgr.ins().getItemCountByItemId(this.data.itemId);
  }
  /** That can be used at once: a role has one other shape at a time. */
  private get most(): number {
    // Three charms held give 1 here, and none held gives 0. The label still shows the full stock,
    // as in 1/3.
    return SkinUtil.isCharm(this.data.itemId) ? Math.min(this.held, 1) : this.held;
  }

  /** Of the time that is left, as the skin has it. */
  private lastingColor = 0;

  protected override initCommon(): void {
    // Must be read before refreshTimeTick can paint the label red, or the skin's own colour would
    // be lost.
    this.lastingColor = this.outdateTimeLabel.textColor;
    // A single gift starts at one, other items at the most that can be used at once.
    this.useCnt = this.itemType === ItemType_SingleGift ? 1 : this.most;
    bindCountButtons(this, { get: () => this.useCnt, set: (count) => this.setUseCnt(count), max: () => this.most });
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.useBtn, () => this.use());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, ({ itemId }) => {
      // Changes of other items are ignored, since nothing shown here depends on them.
      if (itemId === this.data.itemId) this.refreshHeld();
    });
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshTimeTick();
  }

  protected override refresh(): void {
    const { itemId } = this.data;
    const quality = BagCfg.ins().getItemQuality(itemId);
    initBagItem2(this.itemComp, itemId, quality);
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = getQualityColorDCBG(quality);
    this.refreshHeld();
    this.refreshTimeTick();
  }
  /** The number that the player has chosen stays, as far as there are so many. */
  private refreshHeld(): void {
    this.countLabel.text = String(this.held);
    this.setUseCnt(this.useCnt);
  }
  private setUseCnt(count: number): void {
    // With 5 chosen and 3 left this gives 3, while a growing stock leaves the choice alone. The
    // upper limit for charms is not applied here: it comes from the starting value and from the
    // max given to the count buttons.
    this.useCnt = Math.min(count, this.held);
    this.refreshDescLabel();
    this.refreshUseCntLabel();
  }
  private refreshUseCntLabel(): void {
    this.useCntLabel.text = `${this.useCnt}/${this.held}`;
  }
  private refreshDescLabel(): void {
    const gold = decomposeGold(this.data.itemId);
    // The price is multiplied by the chosen count, so at 10 gold apiece three items read 30 and
    // two read 20. That is why each change of the count rewrites the description. A price of 0
    // still counts as a price; undefined alone selects the item's own text.
    const text =
      gold === undefined ? BagCfg.ins().getItemDesc(this.data.itemId) : SN.GS('aux_skin_decompose').replace('NUM', String(gold * this.useCnt));
    // The result is added to the present position at each redraw, so growTip has to return the
    // change in height and not the total. Otherwise the group would drift with each tap.
    this.useGrp.y += growTip(this.frmImg, this.descLabel, text);
  }

  private refreshTimeTick(): void {
    // An undefined time means that there is nothing to show, and its caption and value are hidden
    // together.
    const { unlocksIn, endsIn } = giftTimes(this.data.itemId);
    this.unlockLabel.visible = this.unlockTimeLabel.visible = unlocksIn !== undefined;
    this.outdateLabel.visible = this.outdateTimeLabel.visible = endsIn !== undefined;
    if (unlocksIn !== undefined) this.unlockTimeLabel.text = toCountDownTimeStr_Long(Math.floor(unlocksIn));
    if (endsIn === undefined) return;
    // Exactly 0 seconds left still shows as a countdown; the expired text and the red start below
    // 0. The colour is set both ways, so the label recovers if the end moves to later.
    this.outdateTimeLabel.text = endsIn < 0 ? SN.GS('n_overdued') : toCountDownTimeStr_Long(Math.floor(endsIn));
    this.outdateTimeLabel.textColor = endsIn < 0 ? RED_COLOR1 : this.lastingColor;
  }

  private use(): void {
    const { itemId } = this.data;
    // A refused gift leaves the tip open. Past this point the tip closes, whatever happens next.
    if (refuseLockedGift(itemId)) return;
    this.close();
    // The stock may have run out while the tip was open; then no request is sent.
    if (!this.held) return;
    const auxType = BagUtil.getAuxTypeByItemType(this.itemType);
    // The first match wins, and the plain use request is what remains for items that fit no
    // special case. That last branch alone passes on useCnt; the others hand over the item and
    // leave the rest to the panel or helper they call.
    if (this.itemType === ItemType_ChoiceGift) openPanel(Panel_AlternativeGiftUI, itemId);
    else if (FirstRchgLoginGiftCfg.ins().getRechargeId(itemId)) openLoginGift(itemId);
    else if (SkinUtil.isCharm(itemId)) SkinUtil.useCharm(itemId);
    else if (auxType) openPanel(Panel_ItemComposeUI, { itemId, auxType });
    else NetMsgHdlr.ins().requestMsg(NetMsg_BAG_UseItem, { itemId, itemCount: this.useCnt });
  }
}
