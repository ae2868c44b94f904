import type { Group } from '../../platform/ui/controls';
import { MiniPlayer, type MiniPlayerData } from '../../pvp/arena/hegemony/MiniPlayer';
import type { MapLayerImpl } from '../map/MapLayerImpl';

/** The markers of all players in sight on an overlay's mini map. */
export class MiniMapPlayers {
  /** By role id. */
  private readonly _miniPlayers = new Map<number, MiniPlayer>();

  constructor(
    private readonly group: Group,
    private readonly mapLayer: MapLayerImpl,
    private readonly activityId: number,
    /** Map pixels per pixel of the mini map. */
    private readonly scale: number,
  ) {}

  /** Adds, moves and removes markers to match the map layer's players. */
  refresh(): void {
    const players = this.mapLayer.getAllPlayers();
    for (const [roleId, marker] of this._miniPlayers)
      if (!players.has(roleId)) {
        marker.removeSelf();
        this._miniPlayers.delete(roleId);
      }
    for (const [roleId, player] of players) {
      const campId = this.mapLayer.isMainPlayerId(roleId) ? this.mapLayer.getCurPlayerGuildId() : player.getGuildId();
      const data = { roleId, campId, x: player.x / this.scale, y: player.y / this.scale, activityId: this.activityId };
      const marker = this._miniPlayers.get(roleId);
      if (marker) marker.init(data);
      else this._miniPlayers.set(roleId, this.createMiniPlayer(data));
    }
  }
  private createMiniPlayer(data: MiniPlayerData): MiniPlayer {
    const marker = this.group.addChild(new MiniPlayer());
    marker.init(data);
    return marker;
  }
}
