import { SN } from '../src/boot/SN';
import { IntfcProxy } from '../src/engine/IntfcProxy';
import type { Messages } from '../src/ids/messages';
import { RoleMgr } from '../src/role/RoleMgr';
import { genPlayerAllData } from '../src/world/actor/playerData';
import type { MapLayerImpl } from '../src/world/map/MapLayerImpl';
import { MapTile } from '../src/world/map/MapTile';
import { enterTestScene } from './client';
import { server } from './server';

export const MAP = 1;
export const OWN_ID = 7;
const signs: Record<string, number> = { '#': 1, o: 2 };

/** A map drawn in squares of 32 pixels: `#` blocks, `o` hides who stands there, the rest is free. */
export function drawMap(rows: readonly string[], guidepoint_list: readonly { x: number; y: number }[] = []): MapTile {
  const width = rows[0]!.length * MapTile.TILE_SIZE;
  const height = rows.length * MapTile.TILE_SIZE;
  const city = { name: '', res_id: 0, width, height, born_x: 100, born_y: 100, fg_particle: '' };
  IntfcProxy.getCnfMgr().registerTables({ city: { [MAP]: city }, [`map_${MAP}`]: { guidepoint_list } });
  const cells = Uint32Array.from(rows.join(''), (sign) => signs[sign] ?? 0);
  MapTile._datas = new Map([[MAP, new Uint8Array(cells.buffer)]]);
  return new MapTile(MAP, width, height);
}
export const openField = (columns = 100, rows = 60): MapTile => drawMap(Array.from({ length: rows }, () => '.'.repeat(columns)));

/** The layer runs on the stage; nothing is loaded that could not be drawn. */
export function enterMap<Layer extends MapLayerImpl>(layer: Layer, mapId = MAP): Layer {
  server.push('RoleInfoNty', { id: OWN_ID, name: '云中君', career: 1, lv: 60 });
  enterTestScene().addChild(layer);
  layer.loadMap(mapId);
  return layer;
}
/** A role as the map gets it. */
export function playerData(
  id: number,
  x: number,
  y: number,
  looks: Record<number, number> = {},
  pet = 0,
  partner = 0,
): ReturnType<typeof genPlayerAllData> {
  return genPlayerAllData(id, `甲${id}`, 1, 60, looks, MAP, x, y, pet, partner, [], 0, 0, 0);
}
export function addMainPlayer(layer: MapLayerImpl, x: number, y: number, looks?: Record<number, number>, pet?: number, partner?: number): void {
  const all = playerData(RoleMgr.ins().getRoleId(), x, y, looks, pet, partner);
  layer.createMainPlayer(RoleMgr.ins().getRoleId(), all.playerData, all.petData, all.partnerData);
}

export type MapObj = Messages['MapObjInfo'];
/** The server's record of a player, or with an `entityType` of something else. */
export function mapObj(id: number, fields: Partial<MapObj> = {}): MapObj {
  return { ...SN.PBMSG('MapObjInfo'), id, name: `甲${id}`, cfgId: 1, pos: { x: 600, y: 600 }, ...fields };
}
