/*
 * Lists what the role can donate and sends either one piece, through the row, or everything at
 * once, through the panel's own button. The list is built from the donatable ids in Guild2Mgr and
 * the counts in BagMgr, and is rebuilt when a donation is answered or the bag changes. Two links
 * lead away to other parts of the game.
 */
import { GameApp } from '../../app/GameApp';
import { PanelUILayer } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import type { BgComp } from '../../boot/ui/BgComp';
import { BagMgr } from '../../common/item/BagMgr';
import { openPanel } from '../../common/openPanel';
import { NetMsg_BAG_onItemChange, NetMsg_GUILD_GuildDonate } from '../../ids/netMessages';
import { Panel_GuildUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { Guild2Mgr } from '../Guild2Mgr';
import { Tab_GuildTeamFuben } from '../guildTabs';
import { GuildDonateItem_IR, showDonated } from './GuildDonateItem_IR';

/** What the role can give to its guild, piece by piece. */
export class GuildDonateUI extends PanelUILayer {
  readonly pskinName = 'guildDonateUISkin';
  protected override readonly redrawsOn = [NetMsg_GUILD_GuildDonate, NetMsg_BAG_onItemChange];
  declare bgComp: BgComp;
  /** A link to where such items are won. */
  declare fubenLabel: Label;
  declare mapLabel: Label;
  declare allBtn: Button;
  declare itemScroller: Scroller;
  private readonly items = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Not every frame has a return button, hence the check before it is hidden.
    if (this.bgComp.returnBtn) this.bgComp.returnBtn.visible = false;
    const layout = new VerticalLayout({ gap: -4, paddingTop: 2 });
    this.bindList(this.itemScroller, { dp: this.items, ir: GuildDonateItem_IR, irsn: 'guilddonate_item', layout });
    this.bindLink(this.fubenLabel, () => this.openFuben());
    this.bindLink(this.mapLabel, () => GameApp.ins().loadGuildScene());
    this.bindTap(this.allBtn, () => this.requestOnce(NetMsg_GUILD_GuildDonate, { isAll: true }, showDonated));
  }
  private openFuben(): void {
    this.close();
    // The guild panel is released before it is opened again, so that the wanted tab goes to a new
    // opening and not to a panel that is still up.
    UILayerMgr.ins().releaseUILayerById(Panel_GuildUI);
    openPanel(Panel_GuildUI, { tabType: Tab_GuildTeamFuben });
  }
  protected override refresh(): void {
    const ids = Guild2Mgr.ins().getAllDonateItemIds();
    // Each piece gets its own row: counts of 3 for id 7 and 0 for id 8 give [7, 7, 7], so an item
    // that the bag lacks doesn't appear.
    this.items.source = ids.flatMap((itemId) => Array.from({ length: BagMgr.ins().getItemCountByItemId(itemId) }, () => itemId));
  }
}
