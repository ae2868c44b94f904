import { UILayerParam } from '../../boot/UILayerParam';
import { SceneNode } from '../../platform/SceneNode';
import { DEF_ZORDER } from './values';

/** What its managers draw stays above every scene and panel. */
export abstract class Overlay {
  static readonly DEF_ZORDER = DEF_ZORDER;
  protected readonly container = new SceneNode();

  attach(parent: SceneNode): void {
    parent.addChild(this.container);
    this.container.zorder = DEF_ZORDER;
  }
  abstract update(dt: number): void;
}

/** Places are given for the design width; a wider screen has them in its middle too. */
export const centred = (x: number): number => x + (UILayerParam.LOGIC_WIDTH - UILayerParam.DEF_LOGIC_WIDTH) / 2;
