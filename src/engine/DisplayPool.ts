import type { SceneNode } from '../platform/SceneNode';
import { Tween } from '../platform/Tween';
import type { Widget } from '../platform/ui/Widget';
import { withProps } from '../platform/withProps';
import { ObjPool } from './ObjPool';

/** How a new node looks. */
const untouched: Partial<Widget> = {
  name: '',
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  rotation: 0,
  skewX: 0,
  skewY: 0,
  anchorOffsetX: 0,
  anchorOffsetY: 0,
  alpha: 1,
  tint: 0xffffff,
  visible: true,
  veiled: false,
  touchEnabled: true,
  touchChildren: true,
  blendMode: 'normal',
  filters: [],
  clip: null,
  mask: null,
  cacheAsBitmap: false,
  zorder: 0,
  $sortChildren: false,
  width: NaN,
  height: NaN,
  left: NaN,
  right: NaN,
  top: NaN,
  bottom: NaN,
  horizontalCenter: NaN,
  verticalCenter: NaN,
  percentWidth: NaN,
  percentHeight: NaN,
  includeInLayout: true,
};

/** Takes a node from its last user and gives it back its first look. */
export function resetNode(node: Widget): void {
  node.removeSelf();
  node.removeChildren();
  node.clearEventListener();
  Tween.removeTweens(node);
  node.giveSize(NaN, NaN);
  withProps(node, untouched);
}

/** On the stage, or part of something that will come back to it. A parent alone says nothing: closed panels keep their children. */
function inUse(node: SceneNode): boolean {
  for (let at: SceneNode | null = node; at; at = at.parent) if (at.onStage || at.keepsWhenLeaving) return true;
  return false;
}

/** A pool of things that are shown. */
export class DisplayPool<T extends Widget> extends ObjPool<T> {
  /** Handed out since the last pass: they may still be on their way to the stage. */
  readonly #fresh = new Set<T>();

  override create(key: string, arg?: unknown): T {
    const obj = super.create(key, arg);
    this.#fresh.add(obj);
    return obj;
  }
  override recycle(): void {
    super.recycle();
    this.#fresh.clear();
  }
  protected override canRecycleObj(obj: T): boolean {
    return !this.#fresh.has(obj) && !inUse(obj);
  }
  protected override recycleObj(obj: T): void {
    resetNode(obj);
  }
  protected override releaseObj(obj: T): void {
    obj.removeSelf();
  }
}
