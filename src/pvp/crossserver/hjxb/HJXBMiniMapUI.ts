/*
 * Shows a picture of the current floor and moves a marker over it to where the role stands. The
 * picture is chosen once, when the panel is set up, while the marker is placed anew with every
 * refresh, which the panel repeats each second. Positions come from the map layer that the opener
 * passes in.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Group, type Button, Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { RoleMgr } from '../../../role/RoleMgr';
import type { MapLayerImpl } from '../../../world/map/MapLayerImpl';
import { HJXBMgr } from './HJXBMgr';
import { HJXBUtil } from './HJXBUtil';

/** Map pixels per pixel of the picture. */
const MINI_MAP_MULTIPLE = 4.9;

/** The whole floor, and where the role is on it. */
export class HJXBMiniMapUI extends PanelUILayer<{ mapLayer: MapLayerImpl }> {
  readonly pskinName = 'hjxbMiniMapUISkin';
  declare closeBtn: Button;
  declare miniGrp: Group;
  declare miniMapImg: Image;
  private marker = makeMarker();

  protected override initCommon(): void {
    this.closesOnTap(this.closeBtn);
    const mapId = HJXBMgr.ins().getSceneMapId(HJXBMgr.ins().getCurLayer());
    this.miniMapImg.source = mapId ? IntfcProxy.getRESHash().getResPath(`resource/image/hjxbMiniMap/${mapId}.png`) : '';
    // Added after the picture's source is set and kept for the panel's life; refresh only moves or
    // hides it.
    this.miniGrp.addChild(this.marker);
  }
  protected override refresh(): void {
    const player = this.data.mapLayer.getPlayer(RoleMgr.ins().getRoleId());
    // Without a player for the role on the layer, the marker is hidden and keeps its last
    // position.
    this.marker.visible = !!player;
    // Divides map pixels by the scale: a player at x 490 puts the marker at x 100.
    if (player) withProps(this.marker, { x: player.x / MINI_MAP_MULTIPLE, y: player.y / MINI_MAP_MULTIPLE });
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refresh();
  }
}

/** The role's small figure in its frame, whose tip points to the place. */
function makeMarker(): Group {
  // The anchor lies at half the width and 5 pixels above the lower edge, so that point, not the
  // corner, lands on the role's position.
  const marker = withProps(new Group(), { width: 64, height: 81, anchorOffsetX: 32, anchorOffsetY: 76 });
  const figure = HJXBUtil.getMiniMapRoleImgStr(RoleMgr.ins().getProfession());
  marker.addChild(withProps(new Image(), { source: '180touxiangdikuang', width: 64, height: 81 }));
  marker.addChild(withProps(new Image(), { source: figure, x: 5, y: 5, width: 54, height: 54 }));
  return marker;
}
