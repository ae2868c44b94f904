import { UILayerParam } from '../../../boot/UILayerParam';
import { SceneNode } from '../../../platform/SceneNode';
import { singleState } from '../../../platform/single';
import { Tween } from '../../../platform/Tween';
import { Label } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';

interface Notice {
  label: Label;
  /** Seconds until it has left the screen, and until the next one may follow in its lane. */
  time: number;
  nextTime: number;
}

/** What viewers say flies over the battle that they watch, in three lanes. */
export class TXDYNoticeMgr {
  static ins = singleState(() => new TXDYNoticeMgr());
  static readonly MSG_QUEUE_CAP = 30;
  static readonly DEF_ZORDER = 1024;
  static readonly ORI_Y = 0;
  static readonly ORI_Y_SPACE = 50;
  /** Pixels between a text and the next one in its lane. */
  static readonly ORI_X_SPACE = 50;
  static readonly TIP_SIZE = 20;
  /** How fast notices run, in pixels a second. */
  static readonly SCROLL_SPEED = 100;
  private readonly container = new SceneNode();
  private readonly queue: string[] = [];
  private readonly lanes: readonly Notice[][] = [[], [], []];

  /** The lanes move to whoever shows them now. */
  attach(parent: SceneNode): void {
    this.container.removeSelf();
    parent.addChild(this.container);
    this.container.zorder = TXDYNoticeMgr.DEF_ZORDER;
  }
  clear(): void {
    this.queue.length = 0;
    for (const { label } of this.lanes.flatMap((lane) => lane.splice(0))) {
      Tween.removeTweens(label);
      label.removeSelf();
    }
  }
  /** `text` is markup. */
  pushNotice(text: string): void {
    this.queue.push(text);
    if (this.queue.length > TXDYNoticeMgr.MSG_QUEUE_CAP) this.queue.shift();
  }

  update(dt: number): void {
    for (const lane of this.lanes) this.advance(lane, dt);
    if (this.hasNotice() && this.canAddTipData()) this.addNotice(this.popNotice());
  }
  /** Moves the notices of a lane. At most one a frame leaves it; those before it wait. */
  private advance(lane: Notice[], dt: number): void {
    for (let i = lane.length - 1; i >= 0; i--) {
      lane[i].time -= dt;
      lane[i].nextTime -= dt;
      if (lane[i].time < 0) return lane.splice(i, 1)[0].label.removeSelf();
    }
  }
  private hasNotice = (): boolean => this.queue.length > 0;
  private popNotice = (): string => this.queue.shift()!;
  private canAddTipData = (): boolean => this.lanes.some(isFree);
  private getTipIndex = (): number => Math.max(this.lanes.findIndex(isFree), 0);

  private addNotice(text: string): void {
    if (!text) return;
    const { TIP_SIZE, ORI_Y, ORI_Y_SPACE, ORI_X_SPACE, SCROLL_SPEED } = TXDYNoticeMgr;
    const label = withProps(new Label(), { size: TIP_SIZE, height: TIP_SIZE, anchorOffsetY: TIP_SIZE / 2, wordWrap: false, stroke: 1 });
    label.touchEnabled = false;
    label.htmlText = text;
    const lane = this.getTipIndex();
    const width = label.textWidth;
    const from = UILayerParam.LOGIC_WIDTH;
    this.lanes[lane].push({ label, time: (from + width) / SCROLL_SPEED, nextTime: (ORI_X_SPACE + width) / SCROLL_SPEED });
    label.x = from;
    label.y = ORI_Y + lane * ORI_Y_SPACE;
    this.container.addChild(label);
    Tween.get(label).to({ x: -width }, ((from + width) / SCROLL_SPEED) * 1000);
  }
}

const isFree = (lane: readonly Notice[]): boolean => !lane.length || lane.at(-1)!.nextTime < 0;
