import { UILayerParam } from '../../boot/UILayerParam';
import { single } from '../../platform/single';
import { Tween } from '../../platform/Tween';
import { Image, Label } from '../../platform/ui/controls';
import { centred, Overlay } from './Overlay';

interface Scrolling {
  tip: Label;
  /** Seconds left. */
  time: number;
}

/** Announcements that scroll over the top of the screen, one after the other. */
export class NoticeMgr extends Overlay {
  static ins = single(() => new NoticeMgr());
  static readonly ORI_X = 320;
  static readonly ORI_Y = 170;
  static readonly BG_WIDTH = 600;
  static readonly BG_HEIGHT = 38;
  static readonly TIP_SIZE = 20;
  /** Pixels a second. */
  static readonly SCROLL_SPEED = 100;
  static readonly MSG_QUEUE_CAP = 10;
  private readonly queue: string[] = [];
  private readonly scrolling: Scrolling[] = [];
  private readonly banner = this.container.addChild(makeBanner());

  /** `text` may hold font tags. The oldest waiting ones give way. */
  pushNotice(text: string): void {
    this.queue.push(text);
    if (this.queue.length > NoticeMgr.MSG_QUEUE_CAP) this.queue.shift();
  }
  popNotice(): string {
    return this.queue.shift() ?? '';
  }
  hasNotice(): boolean {
    return this.queue.length > 0;
  }

  addNotice(text: string): void {
    if (!text) return;
    const tip = this.container.addChild(makeNotice(text));
    const distance = UILayerParam.LOGIC_WIDTH + tip.firstLineWidth;
    const time = distance / NoticeMgr.SCROLL_SPEED;
    tip.x = UILayerParam.LOGIC_WIDTH;
    Tween.get(tip).to({ x: -tip.firstLineWidth }, time * 1000);
    this.scrolling.push({ tip, time });
  }

  override update(dt: number): void {
    for (let i = this.scrolling.length - 1; i >= 0; i--) {
      this.scrolling[i].time -= dt;
      if (this.scrolling[i].time >= 0) continue;
      this.endNotice(i);
      break; // one a frame
    }
    if (!this.hasNotice() || this.scrolling.length) return;
    this.banner.visible = true;
    this.addNotice(this.popNotice());
  }
  private endNotice(at: number): void {
    const [{ tip }] = this.scrolling.splice(at, 1);
    Tween.removeTweens(tip);
    tip.removeSelf();
    if (!this.hasNotice()) this.banner.visible = false;
  }
}

function makeBanner(): Image {
  const { BG_WIDTH, BG_HEIGHT, ORI_X, ORI_Y } = NoticeMgr;
  return Object.assign(new Image(), {
    source: '02jinengming2',
    scale9Grid: { x: 13, y: 3, width: 82, height: 18 },
    width: BG_WIDTH,
    height: BG_HEIGHT,
    anchorOffsetX: BG_WIDTH / 2,
    anchorOffsetY: BG_HEIGHT / 2,
    x: centred(ORI_X),
    y: ORI_Y,
    scaleY: 0.8,
    alpha: 0.8,
    visible: false,
    touchEnabled: false,
  });
}
function makeNotice(text: string): Label {
  const { TIP_SIZE, ORI_Y } = NoticeMgr;
  return Object.assign(new Label(), {
    fontFamily: 'Microsoft YaHei',
    size: TIP_SIZE,
    height: TIP_SIZE,
    anchorOffsetY: TIP_SIZE / 2,
    y: ORI_Y,
    touchEnabled: false,
    htmlText: text,
  });
}
