/*
 * Loads servers, groups and the player's roles together, joins them into items and shows these
 * under tabs. The tabs are predicates over the one items array, so changing tabs only filters
 * again and asks for nothing. A choice is stored as the current server and handed to the
 * enter-game layer.
 */
import { Sound_BtnTap } from '../../ids/sounds';
import { Ev_ItemTap } from '../../platform/events';
import { ArrayCollection, type Button, type Group, type Label, type List } from '../../platform/ui/controls';
import { gaproxy } from '../gaproxy';
import { PanelBase } from '../PanelBase';
import { SN } from '../SN';
import { shiftContent } from '../ui/adaptScreen';
import type { BgComp } from '../ui/BgComp';
import { Layer_EnterGame } from './layers';
import { LoginLogic } from './LoginLogic';
import type { ListedRole } from './logic/roleList';
import type { ServerRecord } from './logic/servers';
import type { ServerGroup } from './logic/services';
import { type ServerItem, ServerListItem_IR } from './ServerListItem_IR';

/** One tab: its name, and which servers it lists. */
interface Tab {
  label: string;
  has(item: ServerItem): boolean;
}

/** All servers by groups, first those on which the player has a role. */
export class ServerListUI extends PanelBase {
  readonly pskinName = 'serverListUISkin';
  declare uiGrp: Group;
  declare bgComp: BgComp;
  declare grpList: List<Tab>;
  declare srvList: List<ServerItem>;
  declare stateLabel: Label;
  declare btnRetry: Button;
  private items: ServerItem[] = [];
  /**
   * The list stays bound to this one collection; showTab replaces only its source.
   */
  private readonly listed = new ArrayCollection<ServerItem>();

  protected override initCommon(): void {
    shiftContent(this.uiGrp, 0.5);
    this.bindFrame(this.bgComp, () => gaproxy().switchAccountSceneLayer(Layer_EnterGame));
    this.bindTap(this.btnRetry, () => void this.load());
    this.bindList(this.srvList, { dp: this.listed, ir: ServerListItem_IR, irsn: 'serverListItem', picked: (item) => this.choose(item) });
    this.grpList.on(Ev_ItemTap, () => this.showTab());
    void this.load();
  }

  /** Roles and groups may be missing, servers may not. */
  private async load(): Promise<void> {
    this.showState('login_servers_loading');
    // The three requests run side by side, and nothing is listed until all of them have answered,
    // be it with null.
    const [servers, groups, roles] = await Promise.all([
      new Promise<ServerRecord[] | null>((done) => LoginLogic.getServerListAsync(done)),
      new Promise<ServerGroup[] | null>((done) => LoginLogic.getServerGrpAsync(done)),
      new Promise<ListedRole[] | null>((done) => LoginLogic.getGameRoleListAsync(done)),
    ]);
    if (this.closed) return;
    if (!servers?.length) return this.showState('login_servers_failed', true);
    this.showState('');
    // Both ids are turned into numbers, so a sid of '12' finds the server with id 12.
    const roleOn = (server: ServerRecord): ListedRole | undefined => roles?.find(({ sid }) => Number(sid) === Number(server.id));
    // toReversed makes a copy, so the array that LoginLogic delivered keeps its order.
    this.items = servers.toReversed().map((server) => ({ server_data: server, gamerole_data: roleOn(server) }));
    this.showTabs(groups ?? []);
  }
  /**
   * An empty key clears the label without a text lookup. The retry button is hidden unless asked
   * for, so a new load also hides it.
   */
  private showState(key: string, mayRetry = false): void {
    this.stateLabel.text = key && SN.GS(key);
    this.btnRetry.visible = mayRetry;
  }

  private showTabs(groups: readonly ServerGroup[]): void {
    const all: Tab = { label: SN.GS('login_servers_all'), has: () => true };
    const mine: Tab = { label: SN.GS('login_servers_mine'), has: (item) => !!item.gamerole_data };
    const grouped = groups.map(({ name, sids }): Tab => ({ label: name, has: ({ server_data }) => sids.includes(Number(server_data.id)) }));
    // Tabs that would list no server are dropped, so a player without roles does not get the tab
    // for his own.
    const [ofPlayer, inGroups] = [[mine], grouped].map((tabs) => tabs.filter((tab) => this.items.some(tab.has)));
    // The tab for all servers appears only if no group is left. With one role and two filled
    // groups there are three tabs; with no role and no groups, just that one.
    const tabs = [...ofPlayer, ...(inGroups.length ? inGroups : [all])];
    this.grpList.dp = new ArrayCollection(tabs);
    this.grpList.selectedIndex = 0;
    // Called by hand so that the first tab's servers are listed without waiting for a tap.
    this.showTab();
  }
  private showTab(): void {
    const tab = this.grpList.selectedItem;
    this.listed.source = tab ? this.items.filter(tab.has) : [];
  }
  private choose({ server_data: serverData }: ServerItem): void {
    const { id, name, host, port } = serverData;
    SN.playEffect(Sound_BtnTap);
    LoginLogic.setCurServer(id, name, host, port); // so that it outlasts another look at the list
    gaproxy().switchAccountSceneLayer(Layer_EnterGame, { serverData });
  }
}
