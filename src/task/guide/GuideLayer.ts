import { BaseCnst } from '../../boot/BaseCnst';
import { SceneMgr } from '../../boot/SceneMgr';
import { addMcToGrp } from '../../common/uiEffect';
import { SceneNode } from '../../platform/SceneNode';
import { isReachable, middle } from '../../platform/Stage';
import { List, Scroller } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { Place } from './GuideCfg';

/** The finger that shows the next tap. Taps go through it. */
export class GuideLayer extends SceneNode {
  /** Above the panels, below the tips. */
  static readonly DEF_ZORDER = 1000;
  /** The finger, a node without a size: it stands where the tap goes. */
  finger: SceneNode | null = null;
  private target: SceneNode | null = null;

  constructor() {
    super();
    this.touchEnabled = this.touchChildren = false;
  }
  /** Prepares the layer for a new guide. */
  init(): void {
    this.finger?.removeSelf();
    this.finger = this.target = null;
  }
  attach(parent: SceneNode): void {
    if (this.parent !== parent) parent.addChild(this);
  }

  /** The node that a step points at; nothing while it is not on the screen. */
  getTargetNode(layerName: string, path: string, locator: number): SceneNode | undefined {
    const panel = SceneMgr.ins().getRunningScene()?.getUILayerByName(layerName);
    const part = path.split('.').reduce<unknown>((node, name) => node instanceof SceneNode && Reflect.get(node, name), panel);
    const node = locator < 0 ? part : rowOf(part, locator);
    return node instanceof SceneNode && node.shown ? node : undefined;
  }
  /** Whether a tap in the middle of the place would reach it: nothing lies above it. */
  canTap(...place: Place): boolean {
    const node = this.getTargetNode(...place);
    return !!node && isReachable(node);
  }

  /** Makes the finger, hidden until `showFingerClick`. */
  createFingerClick(...place: Place): void {
    this.init();
    this.moveFingerClick(...place);
    this.finger!.visible = false;
  }
  showFingerClick(): void {
    if (this.finger) this.finger.visible = true;
  }
  moveFingerClick(...place: Place): void {
    this.finger ??= this.makeFinger();
    this.target = this.getTargetNode(...place) ?? null;
    this.follow();
  }
  private makeFinger(): SceneNode {
    const finger = this.addChild(withProps(new SceneNode(), { width: 0, height: 0 }));
    addMcToGrp(finger, BaseCnst.FINGER_CLICK_RESKEY);
    return finger;
  }
  /** Stays on its control, which may move. */
  follow(): void {
    if (!this.finger || !this.target?.onStage) return;
    const { x, y } = middle(this.target);
    withProps(this.finger, this.globalToLocal(x, y));
  }
  /** Whether a tap where the finger points reaches what it points at. */
  get canBeFollowed(): boolean {
    return !!this.target?.shown && isReachable(this.target);
  }
}

function rowOf(node: unknown, index: number): SceneNode | undefined {
  const list = node instanceof Scroller ? node.viewport : node;
  return list instanceof List ? list.getRendererAt(index) : undefined;
}
