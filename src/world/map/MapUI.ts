import { PanelUILayer } from '../../app/PanelUILayer';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { AssetAdapter } from '../../boot/ui/AssetAdapter';
import { extraHeight, ScaleMode_Wider, UILayerParam } from '../../boot/UILayerParam';
import { GlobalUtil } from '../../common/GlobalUtil';
import { FightType_Guanqia } from '../../ids/fightTypes';
import { NetMsg_DUNGEON_onDungeonAward, NetMsg_DUNGEON_onDungeonInfoNty } from '../../ids/netMessages';
import { outside } from '../../platform/outside';
import { assets } from '../../platform/res/assets';
import { type Button, Group, type Image, type Scroller } from '../../platform/ui/controls';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { NAME_PLATE, panorama, SubMapUI } from './SubMapUI';

const PRELOADED = 'preloadMapUIRes';
const scrolls = ['resource/ui/bg/juanzhoushang.png', 'resource/ui/bg/juanzhouxia.png'];
const VIEW_WIDTH = 640;

/** The chain of maps that the role walks, with the stage rewards that still wait. */
export class MapUI extends PanelUILayer {
  readonly pskinName = 'mapUISkin';
  declare closeBtn: Button;
  /** Claims all stage rewards. */
  declare drawBtn: Button;
  declare drawDotImg: Image;
  declare difficultImg: Image;
  declare scroller: Scroller;
  /** The scroll with all on it, where a skin wants it in the middle of a taller screen. */
  declare scrollGrp?: Group;

  /** Once per device: the panorama and the scrolls. */
  static preloadMapUIRes(): void {
    if (outside.store.get(PRELOADED) === 'true') return;
    outside.store.set(PRELOADED, 'true');
    for (const path of [...panorama, ...scrolls]) AssetAdapter.getAssetByUrl(path);
    assets.source.getAsset(NAME_PLATE, () => {});
  }

  override adaptScreen(): void {
    const { ADAPT_SCREEN, SCALE_MODE, LOGIC_WIDTH, DEF_LOGIC_WIDTH, LOGIC_WIDTH_LT_DEF, DEF_PANEL_HEIGHT } = UILayerParam;
    if (!ADAPT_SCREEN || SCALE_MODE !== ScaleMode_Wider) return;
    const scale = LOGIC_WIDTH / DEF_LOGIC_WIDTH;
    this.scaleX = this.scaleY = scale;
    if (LOGIC_WIDTH_LT_DEF) this.y += (DEF_PANEL_HEIGHT * (1 - scale)) / 2;
  }

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.drawBtn, () => this.drawAll());
    if (this.scrollGrp && extraHeight() > 0) this.scrollGrp.y = (UILayerParam.LOGIC_HEIGHT - this.scrollGrp.height) / 2;
    this.showMaps();
    this.difficultImg.visible = RoleMgr.ins().getMapId() >= GlobalUtil.ins().getValue('guaji_tuitu_difficult_guanqia_id');
  }
  protected override regNetMsgHdlrs(): void {
    // stages are also won behind the panel
    for (const id of [NetMsg_DUNGEON_onDungeonAward, NetMsg_DUNGEON_onDungeonInfoNty]) this.addNetMsgHdlr(id, () => this.refreshDrawBtn());
  }
  protected override refresh(): void {
    this.refreshDrawBtn();
  }
  refreshDrawBtn(): void {
    this.drawBtn.visible = this.drawDotImg.visible = DungeonMgr.ins().getRewardGuanqiaIds().length > 0;
  }
  private drawAll(): void {
    for (const param1 of DungeonMgr.ins().getRewardGuanqiaIds()) requestOnce(NetMsg_DUNGEON_onDungeonAward, { fightType: FightType_Guanqia, param1 });
  }

  /** The map where the role is stands in the middle, as far as the strip reaches. */
  private showMaps(): void {
    const strip = new SubMapUI();
    const group = new Group();
    group.addChild(strip);
    this.scroller.viewport = group;
    const wanted = Math.max(strip.getMapItemPosX(RoleMgr.ins().getMapId()) - VIEW_WIDTH / 2, 0);
    group.scrollH = Math.min(wanted, strip.getTotalWidth() - VIEW_WIDTH);
  }
}
