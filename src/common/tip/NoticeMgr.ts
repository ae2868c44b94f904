import { UILayerParam } from '../../boot/UILayerParam';
import { singleState } from '../../platform/single';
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
  static ins = singleState(() => new NoticeMgr());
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

  clear(): void {
    this.queue.length = 0;
    while (this.scrolling.length) this.endNotice(0);
  }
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
    this.banner.x = centred(NoticeMgr.ORI_X);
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
    this.addNotice(this.popNotice());
    this.banner.visible = this.scrolling.length > 0; // an empty text starts nothing
  }
  private endNotice(at: number): void {
    const [{ tip }] = this.scrolling.splice(at, 1);
    Tween.removeTweens(tip);
    tip.removeSelf();
    if (!this.hasNotice()) this.banner.visible = false;
  }
}

function makeBanner(): Image {
  const { BG_WIDTH, BG_HEIGHT, ORI_Y } = NoticeMgr;
  const banner = new Image();
  banner.source = '02jinengming2';
  banner.scale9Grid = { x: 13, y: 3, width: 82, height: 18 };
  banner.width = BG_WIDTH;
  banner.height = BG_HEIGHT;
  banner.anchorOffsetX = BG_WIDTH / 2;
  banner.anchorOffsetY = BG_HEIGHT / 2;
  banner.y = ORI_Y;
  banner.scaleY = banner.alpha = 0.8;
  banner.visible = banner.touchEnabled = false;
  return banner;
}
function makeNotice(text: string): Label {
  const { TIP_SIZE, ORI_Y } = NoticeMgr;
  const notice = new Label();
  notice.fontFamily = 'Microsoft YaHei';
  notice.size = notice.height = TIP_SIZE;
  notice.anchorOffsetY = TIP_SIZE / 2;
  notice.y = ORI_Y;
  notice.touchEnabled = false;
  notice.htmlText = text;
  return notice;
}
