/*
 * Lets the player pick a roast stack from the bag and hand one to another guild member. The stack
 * list sets selId, and a member row only sends a local message with its roleId; the panel joins
 * the two in give() and sends the request. Bag changes redraw the stacks, while the members are
 * filled separately by refreshMembers.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import type { BgComp } from '../../boot/ui/BgComp';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import type { ItemCell } from '../../common/item/ItemCell';
import { ItemType_Roast } from '../../common/item/itemTypes';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { sortBy } from '../../common/lists/sortBy';
import { fillRole } from '../../common/rank/person';
import { calcTextWidth } from '../../common/uiLayout';
import { sameId } from '../../engine/ids';
import { LocalMsg_GUILDBARBECUE_GiveSb } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Parts, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout, VerticalLayout } from '../../platform/ui/layouts';
import { RoleMgr } from '../../role/RoleMgr';
import { GuildTmpMgr } from '../GuildTmpMgr';
import { showStars } from './GuildBarbecueRoastItem';

interface RoastStack {
  /** The id of the roast's stack in the bag. */
  id: number;
  itemId: number;
  count: number;
  isSel: boolean;
  /** The name of the member who made the roast. */
  name: string;
}
/** The name gets smaller until it fits. */
const NAME_SIZES = [18, 16];
const SMALLEST = 14;
const NAME_WIDTH = 126;

/** A roast that can be given away. */
export class GuildBarbecueGiveSbItem extends ItemRenderer<RoastStack> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare selImg: Image;
  declare starImgList: Parts<Image, 4, 0>;

  override dataChanged(): void {
    const { itemId, count, isSel, name } = this.data;
    initRewardItem1(this.itemComp, itemId, count);
    this.itemComp.nameLabel.visible = false;
    showStars(this.starImgList, BagCfg.ins().getItemQuality(itemId));
    this.selImg.visible = isSel;
    this.nameLabel.text = name;
    // Tries 18, then 16, and takes the first size at which the name is at most 126 wide. If
    // neither fits, 14 is used without measuring.
    this.nameLabel.size = NAME_SIZES.find((size) => calcTextWidth(name, size) <= NAME_WIDTH) ?? SMALLEST;
  }
}

interface Receiver {
  name: string;
  lv: number;
  fighting: number;
  career: number;
  roleId: number;
}
/** A member who may get it. */
export class GuildBarbecuePlayerItem extends PanelRow<Receiver> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare giveBtn: Button;

  protected override onUIComplete(): void {
    // The row doesn't know which stack is chosen, so it only announces the receiver. The panel
    // listens for this message and adds selId.
    this.bindTap(this.giveBtn, () => SN.DLM(LocalMsg_GUILDBARBECUE_GiveSb, { roleId: this.data.roleId }));
  }
  override dataChanged(): void {
    const { name, lv, fighting, career } = this.data;
    fillRole(this, { name, lv, career, fc: fighting }, { fc: 'short' });
  }
}

/** The player gives a roast to another member of the guild, at first the stack that led here. */
export class GuildBarbecueGiveSbUI extends PanelUILayer<{ itemUniqueId?: number } | void> {
  readonly pskinName = 'guildBarbecueGiveSbUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_BAG_onItemChange];
  declare bgComp: BgComp;
  declare itemScroller: Scroller;
  declare playerScroller: Scroller;
  declare emptyLabel: Label;
  private readonly stacks = new ArrayCollection<RoastStack>();
  private readonly members = new ArrayCollection<Receiver>();
  /**
   * The id of the chosen stack; 0 means that there is none to give.
   */
  private selId = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.itemScroller, {
      dp: this.stacks,
      ir: GuildBarbecueGiveSbItem,
      irsn: 'guildbarbecue_give_item',
      layout: new HorizontalLayout({ gap: 8 }),
      // The mark is part of the row data, so a new choice shows only after refresh has rebuilt the
      // rows with their isSel.
      picked: ({ id }) => {
        this.selId = id;
        this.refresh();
      },
    });
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.playerScroller, { dp: this.members, ir: GuildBarbecuePlayerItem, irsn: 'guildbarbecue_player_item', layout });
    // The list is filled at once with the members known so far. If they aren't valid, the guild
    // info is requested and the list is filled again on its reply.
    if (!GuildTmpMgr.ins().isMembersValid()) this.requestMsg(Net.NetMsg_GUILD_GetGuildInfo, undefined, () => this.refreshMembers());
    this.refreshMembers();
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_GUILDBARBECUE_GiveSb, ({ roleId }) => this.give(roleId));
  }

  protected override refresh(): void {
    const lookedAt = this.data?.itemUniqueId;
    // The stack that led here gets key 0 and the others 1, so it comes first. The spread hands
    // sortBy a copy, which keeps the bag's own array out of the sorting.
    const roasts = sortBy([...BagMgr.ins().getItemInfosByType(ItemType_Roast)], ({ id }) => (sameId(id, lookedAt) ? 0 : 1));
    // The choice holds as long as its stack is in the bag; otherwise the first stack takes over,
    // or 0 if there is none. On opening with stack 2 of 1, 2 and 3, selId is still 0, no stack
    // matches, and the sorted list gives 2.
    if (!roasts.some(({ id }) => sameId(id, this.selId))) this.selId = roasts[0]?.id ?? 0;
    tapMeans(this.playerScroller, this.selId);
    this.stacks.replaceAll(roasts.map(({ id, itemId, count, ownerName }) => ({ id, itemId, count, isSel: sameId(id, this.selId), name: ownerName })));
  }
  private refreshMembers(): void {
    // The player's own role is left out, so a guild without other members shows the empty label.
    const others = GuildTmpMgr.ins()
      .getAllMembers()
      .filter(({ roleId }) => !sameId(roleId, RoleMgr.ins().getRoleId()));
    this.members.replaceAll([...others]);
    this.emptyLabel.visible = !others.length;
  }
  private give(roleId: number): void {
    // Without a chosen stack there is no itemUniqueId to send, so the tap ends in a tip.
    if (!this.selId) return SN.AMTK('bag_item_not_enough');
    this.requestOnce(Net.NetMsg_GUILDBARBECUE_GiveSb, { roleId, itemUniqueId: this.selId }, () => SN.AMTK('guild_barbecue_given'));
  }
}
