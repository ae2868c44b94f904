/*
 * Shows one recharge tier at a time: its rewards, its progress in yuan, its claim state and a
 * model of its first reward. showIdSel is the shared state; a tapped tab or a server push leads to
 * refresh, which settles the chosen tier first and then draws all parts from it. The pet's skill
 * is worked out once, when the panel is set up, and is only shown or hidden afterwards. Claiming
 * sends the chosen tier to the server, and the push redraws the panel.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { ItemType_PetExcNeidan } from '../../../common/item/itemTypes';
import { CommonRewardItem1_IR_PARTICLE } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { IconStrip } from '../../../common/lists/IconStrip';
import { McCompGrp } from '../../../common/McCompGrp';
import { showcase } from '../../../common/model/showcase';
import { showClaim } from '../../../common/claim/showClaim';
import { fontTag } from '../../../common/uiRichText';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import { Aux2Util } from '../../../growth/aux2/Aux2Util';
import { Activity_KaifuRedPhoenix } from '../../../ids/activities';
import { AuxType_pet } from '../../../ids/auxTypes';
import { NetMsg_KAIFUACTIVITY_KaifuActivityGet, NetMsg_REDPHOENIX_onChihuannvdiGiftNty } from '../../../ids/netMessages';
import { type Button, type Group, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { redPhoenixGifts } from './giftLines';
import { asLine, headlineOf } from './headline';
import { RedPhoenixCfg } from './RedPhoenixCfg';
import { RedPhoenixMgr } from './RedPhoenixMgr';

interface Tab {
  id: number;
  sel: boolean;
}
const GREEN = '0b9f00';
const RED = 'e72b00';
/** From this quality on an effect plays around a reward. */
const RARE = 6;
/**
 * Extra keys that are merged into a reward record to give its cell the effect.
 */
const SPARKLE = { reward_effect: 114, reward_effect_scale: 0.9, reward_effect_offset_x: -1, reward_effect_offset_y: 0 };

/** A tier of the recharge. */
export class RedPhonexTabItem_IR extends ItemRenderer<Tab> {
  declare selImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.selImg.visible = sel;
    this.nameLabel.text = RedPhoenixCfg.ins().getTabDesc(id);
    // The dot marks a tier that can be claimed now, whether or not it is the chosen one.
    this.dotImg.visible = redPhoenixGifts.state(id) === 'ready';
  }
}

/** Rare companions for recharging, one tier at a time. */
export class RedPhoenixUI extends PanelUILayer {
  readonly pskinName = 'redPhoenixUISkin';
  protected override readonly redrawsOn = [NetMsg_REDPHOENIX_onChihuannvdiGiftNty];
  declare bgComp?: BgComp;
  declare tabScroller: Scroller;
  declare titleImg: Image;
  declare fcLabel: Label;
  declare mcGrp: Group;
  /** The active skill of the pet; in its place the item with its description. */
  declare petGrp: Group;
  declare skillImg: Image;
  declare skillBgImg: Image;
  declare skillDescLabel: Label;
  declare itemGrp: Group;
  declare itemCell: ItemCell;
  declare itemDescLabel: Label;
  declare rewardScroller: Scroller;
  declare amountLabel: Label;
  declare getRewardBtn: Button;
  declare goRechargeBtn: Button;
  declare hasDrawImg: Image;
  declare dotImg: Image;
  private tabs!: IconStrip<Tab>;
  /**
   * 0 until the first refresh picks a tier.
   */
  private showIdSel = 0;
  /** The pet that is on show: the first among the tiers. */
  private auxPetId = 0;

  /** The item that stands for the tier. */
  private static itemOf(id: number): number {
    // The first reward stands for the tier; one without rewards gives 0.
    return RedPhoenixCfg.ins().getReward(id)[0]?.[0] ?? 0;
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuRedPhoenix));
    this.bindTap(this.goRechargeBtn, VipUtil.openRechargeUI);
    this.bindTap(this.getRewardBtn, () => this.claim());
    // The id is read when the handler runs, so the tip belongs to the tier chosen by then and not
    // to the one at setup.
    this.itemCell.iconImg.aett(() => loadCommonItemTip(RedPhoenixUI.itemOf(this.showIdSel)));
    // The strip has to exist before refresh runs, because refresh draws the tabs through it.
    this.initTabs();
    this.refreshDetailActGrp();
  }
  private initTabs(): void {
    // The id is set before refresh, which then finds it among the ids and keeps it.
    const picked = (id: number): void => {
      this.showIdSel = id;
      this.refresh();
    };
    const look = { scroller: this.tabScroller, ir: RedPhonexTabItem_IR, irsn: 'redphoenix_titleitem', gap: 6 };
    this.tabs = new IconStrip(this, { ...look, item: (id, sel) => ({ id, sel }), picked });
  }
  private refreshDetailActGrp(): void {
    const items = redPhoenixGifts.ids().map((id) => RedPhoenixUI.itemOf(id));
    // Searches all tiers in order and takes the first item that activates a pet, whichever tier is
    // chosen.
    const item = items.find((itemId) => BagCfg.ins().getAuxActItemFirstType(itemId) === AuxType_pet);
    // Without such an item auxPetId stays 0, and refreshMcInfo keeps the skill group hidden.
    if (!item) return;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
    const petId = BagCfg.ins().getAuxActItemAuxId(item);
    this.auxPetId = petId;
    this.skillImg.source = cfg.getActSkillIconUrl(cfg.getActSkillId(petId));
    this.skillBgImg.source = Aux2Util.getActiveBg(cfg.getQuality(petId));
    this.skillDescLabel.htmlText = cfg.getActSkillDesc(cfg.getActSkillId(petId));
  }
  private claim(): void {
    this.requestOnce(NetMsg_KAIFUACTIVITY_KaifuActivityGet, { activityId: Activity_KaifuRedPhoenix, cfgId: this.showIdSel });
  }

  protected override refresh(): void {
    const ids = redPhoenixGifts.ids();
    // False on the first draw, and again if the chosen tier drops out of the list.
    const isChosen = ids.includes(this.showIdSel);
    const first = (state: string): number | undefined => ids.find((id) => redPhoenixGifts.state(id) === state);
    // A claimable tier comes first, then one not yet reached, then the first of all. With the
    // states taken, locked and ready the third tier is chosen; an empty list gives 0.
    if (!isChosen) this.showIdSel = first('ready') ?? first('locked') ?? ids[0] ?? 0;
    this.tabs.show(ids, this.showIdSel);
    // Scrolls only to a tier picked here. After a tap or a later push the player's scroll position
    // is left alone.
    if (!isChosen) this.tabs.reveal(this.showIdSel);
    this.refreshRewardScroller();
    this.refreshRwStatus();
    this.refreshMcInfo();
  }
  private refreshRewardScroller(): void {
    const rewards = RedPhoenixCfg.ins().getReward(this.showIdSel);
    // Spreading false adds no keys, so a reward without the effect is a record with its data
    // alone.
    const records = rewards.map((data) => ({ data, ...(BagCfg.ins().getItemQuality(data[0]) === RARE && SPARKLE) }));
    rewardStrip(this.rewardScroller, records, { irsn: 'reward_rareitem02', ir: CommonRewardItem1_IR_PARTICLE, gap: 5, centre: [6, 83, 5] });
  }
  private refreshRwStatus(): void {
    const need = RedPhoenixCfg.ins().getRmb(this.showIdSel);
    const paid = RedPhoenixMgr.ins().getRechargeNum();
    const parts = { draw: this.getRewardBtn, taken: this.hasDrawImg, notYet: this.goRechargeBtn, dot: this.dotImg };
    // The tier's state decides which of the claim button, the taken mark and the recharge button
    // is seen.
    showClaim(parts, redPhoenixGifts.state(this.showIdSel));
    // The sum shown is capped at the need: 120 paid of 100 reads (100/100) in green, and 30 paid
    // reads (30/100) in red.
    this.amountLabel.htmlText = fontTag(paid >= need ? GREEN : RED, `(${Math.min(paid, need)}/${need})`);
  }
  private refreshMcInfo(): void {
    const itemId = RedPhoenixUI.itemOf(this.showIdSel);
    // The pet on show is passed along with the tier's item, and the result settles the looks, the
    // size, the title and whether the item view replaces the skill.
    const { looks, large, title, asItem } = headlineOf(itemId, this.auxPetId);
    this.fcLabel.text = String(RedPhoenixCfg.ins().getFc(this.showIdSel));
    this.titleImg.source = RedPhoenixCfg.ins().getTitleImg(title);
    // A new figure is built on each refresh, with the player's own profession as its base.
    const figure = new McCompGrp(RoleMgr.ins().getProfession());
    figure.setLarge(large);
    figure.refresh(looks);
    showcase(this.mcGrp, { figure });
    show(asItem, this.itemGrp);
    // The item view and the skill group exclude each other; with neither an item view nor a pet
    // found, both are hidden.
    show(!asItem && this.auxPetId > 0, this.petGrp);
    if (asItem) this.refreshItemInfo(itemId);
  }
  private refreshItemInfo(itemId: number): void {
    const bag = BagCfg.ins();
    initRewardItem1(this.itemCell, itemId, 1);
    // Comes after the cell is filled, so that the name is hidden whatever the filling did to it.
    show(false, this.itemCell.nameLabel);
    // This one item type takes its text from the source description, the others from the item
    // description; asLine is applied to either.
    this.itemDescLabel.text = asLine(bag.getItemType(itemId) === ItemType_PetExcNeidan ? bag.getSourceDesc1(itemId) : bag.getItemDesc(itemId));
  }
}
