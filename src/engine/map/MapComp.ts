import { SceneNode } from '../../platform/SceneNode';
import { IntfcProxy } from '../IntfcProxy';

export interface MapCompData {
  x: number;
  y: number;
  /** A row of the table "mapcomp". */
  id: number;
}

/** A particle system that decorates the map. */
export class MapComp extends SceneNode {
  static readonly BASE_ZORDER = 1000;

  override get y(): number {
    return super.y;
  }
  override set y(value: number) {
    super.y = value;
    this.zorder = value * MapComp.BASE_ZORDER;
  }

  init({ x, y, id }: MapCompData): void {
    this.x = x;
    this.y = y;
    this.addChild(IntfcProxy.getPSFtry().create(IntfcProxy.getCnfMgr().getVal('mapcomp', id, 'res')));
  }
}
