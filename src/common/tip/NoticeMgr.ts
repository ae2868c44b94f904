import { single } from '../../platform/single';
import { SceneNode } from '../../platform/SceneNode';

/** Announcements that scroll over the screen, one after the other. pending */
export class NoticeMgr {
  static ins = single(() => new NoticeMgr());
  private readonly container = new SceneNode();
  private readonly queue: string[] = [];

  /** `text` may hold font tags. */
  pushNotice(text: string): void {
    this.queue.push(text);
  }
  popNotice(): string {
    return this.queue.shift() ?? '';
  }
  hasNotice(): boolean {
    return this.queue.length > 0;
  }
  addNotice(_text: string): void {}
  attach(parent: SceneNode): void {
    parent.addChild(this.container);
  }
  update(_dt: number): void {}
}
