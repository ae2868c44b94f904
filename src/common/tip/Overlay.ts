import { UILayerParam } from '../../boot/UILayerParam';
import { SceneNode } from '../../platform/SceneNode';
import { DEF_ZORDER } from './values';

/** The base of the managers that draw above every scene and panel. */
export abstract class Overlay {
  static readonly DEF_ZORDER = DEF_ZORDER;
  protected readonly container = new SceneNode();

  attach(parent: SceneNode): void {
    parent.addChild(this.container);
    this.container.zorder = DEF_ZORDER;
  }
  abstract update(dt: number): void;
}

/** Moves an x of the design width into the middle of a wider screen. */
export const centred = (x: number): number => x + (UILayerParam.LOGIC_WIDTH - UILayerParam.DEF_LOGIC_WIDTH) / 2;
