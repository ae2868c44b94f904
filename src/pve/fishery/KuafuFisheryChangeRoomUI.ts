/*
 * Pages through the rooms of the fishery, eight at a time, with the number of players in each.
 * Opening it asks the server for the layers, and the answer as well as later map notices lead to
 * refresh, which cuts the current page out of the manager's list. Entering a scene closes the
 * panel, since the choice is then made.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { Map_KuafuFishery } from '../../ids/maps';
import { NetMsg_MAP_MapLookLayer, NetMsg_MAP_MapObjInfoChangeNty, NetMsg_MAP_onEnterSceneNty } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type List } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { KuafuFisheryRoomItem_IR } from './fisheryRows';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';

/** The rooms of the fishery, a page at a time. */
export class KuafuFisheryChangeRoomUI extends PanelUILayer {
  static readonly TAB_PAGE_SIZE = 8;
  readonly pskinName = 'kuafuFisheryChangeRoomUISkin';
  protected override readonly redrawsOn = [NetMsg_MAP_MapObjInfoChangeNty];
  declare bgComp?: BgComp;
  declare roomList: List;
  declare pageLabel: Label;
  declare preBtn: Button;
  declare nextBtn: Button;
  private readonly rooms = new ArrayCollection<{ id: number; roleNum: number }>();
  private page = 1;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new TileLayout({ requestedColumnCount: 4, horizontalGap: 28, verticalGap: 40 });
    this.bindList(this.roomList, { dp: this.rooms, ir: KuafuFisheryRoomItem_IR, irsn: 'kuafufishery_room_item', layout });
    this.bindTap(this.preBtn, () => this.turn(-1));
    this.bindTap(this.nextBtn, () => this.turn(1));
    this.requestMsg(NetMsg_MAP_MapLookLayer, { sceneId: Map_KuafuFishery }, () => this.refresh());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_MAP_onEnterSceneNty, () => this.close());
  }
  private get pages(): number {
    // Rounds up, so 17 rooms take 3 pages, and an empty list still counts as one page and reads
    // 1/1.
    return Math.max(Math.ceil(KuafuFisheryMgr.ins().getMapLayerInfo().length / KuafuFisheryChangeRoomUI.TAB_PAGE_SIZE), 1);
  }
  private turn(by: number): void {
    // Only the lower end is held here; refresh holds the upper one, as it has to do so anyway.
    this.page = Math.max(this.page + by, 1);
    this.refresh();
  }
  protected override refresh(): void {
    const size = KuafuFisheryChangeRoomUI.TAB_PAGE_SIZE;
    // The number of rooms may have shrunk since the last redraw, so the page is pulled back before
    // the list is cut.
    this.page = Math.min(this.page, this.pages);
    const shown = KuafuFisheryMgr.ins()
      .getMapLayerInfo()
      .slice((this.page - 1) * size, this.page * size);
    // Rows get a layer's number as id and its player count as roleNum; page 2 starts with the
    // ninth entry, at index 8.
    this.rooms.source = shown.map(({ layer, curCount }) => ({ id: layer, roleNum: curCount }));
    this.pageLabel.text = `${this.page}/${this.pages}`;
  }
}
