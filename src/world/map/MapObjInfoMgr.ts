import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';

export type MapObjInfo = Messages['MapObjInfo'];

/** Whether a push is about the map, floor and line where the role is; line 0 stands for all. */
export function isHere({ sceneId, layer, line }: { sceneId: number; layer: number; line: number }): boolean {
  const role = RoleMgr.ins();
  return sceneId === role.getAoiMapId() && layer === role.getAoiLayer() && (!line || line === role.getAoiLine());
}

/** The server's records of all that stands on the special map where the role is, in the order of their arrival. */
export class MapObjInfoMgr {
  static ins = singleState(() => new MapObjInfoMgr());
  private _infos: MapObjInfo[] = [];

  init(): void {
    this.clearMapObjInfo();
  }
  clear(): void {
    this.clearMapObjInfo();
  }
  getAllMapObjInfos(): readonly MapObjInfo[] {
    return this._infos;
  }
  /** An id that is known already is kept a second time. */
  addMapObjInfo(info: MapObjInfo): void {
    this._infos.push(info);
  }
  /** The first record of the id. */
  removeMapObjInfoById(id: number): void {
    const at = this._infos.findIndex((info) => info.id === id);
    if (at >= 0) this._infos.splice(at, 1);
  }
  clearMapObjInfo(): void {
    this._infos = [];
  }
}
