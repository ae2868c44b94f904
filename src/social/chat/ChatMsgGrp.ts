import { Group } from '../../platform/ui/controls';
import type { Size } from '../../platform/ui/layouts';
import { ChatMsgComp } from './ChatMsgComp';
import type { ChatMsg } from './ChatMsgMgr';

const TOP = 3;
/** Shows one message, as high as it tells. */
export type ChatLine = Group & { readonly msg: ChatMsg; readonly msg_height: number };

/** The latest lines of a chat, the oldest at the top; only those that can be seen are drawn. */
export class ChatMsgGrp extends Group {
  static readonly DEF_MAX_CHAT_MSG: number = 25;

  private totalHeight = 0;

  constructor(
    private viewportWidth: number,
    private viewportHeight: number,
  ) {
    super();
    this.reposition();
  }
  getViewportWidth = (): number => this.viewportWidth;
  getViewportHeight = (): number => this.viewportHeight;
  getTotalHeight = (): number => this.totalHeight;
  resetViewportSize(width: number, height: number): void {
    const lines = this.lines.map(({ msg }) => msg);
    const wraps = width !== this.viewportWidth;
    this.viewportWidth = width;
    this.viewportHeight = height;
    if (wraps) this.refreshAll(lines);
    else this.reposition();
  }

  clear(): void {
    this.removeChildren();
    this.reposition();
  }
  refreshAll(msgs: readonly ChatMsg[]): void {
    this.removeChildren();
    for (const msg of msgs.slice(-this.most)) this.addChild(this.makeLine(msg));
    this.reposition();
  }
  /** Adds a line. What the player reads stays where it is when the oldest line gives way. */
  addMsg(msg: ChatMsg): void {
    this.addChild(this.makeLine(msg));
    const oldest = this.lines[0]!;
    if (this.children.length > this.most) {
      this.removeChild(oldest);
      this.scrollV = Math.max(this.scrollV - oldest.msg_height, 0);
    }
    this.reposition();
  }
  onScrollVChange(scrollV: number): void {
    for (const line of this.lines) line.visible = line.y + line.msg_height >= scrollV && line.y <= scrollV + this.viewportHeight;
  }

  protected get most(): number {
    return ChatMsgGrp.DEF_MAX_CHAT_MSG;
  }
  protected makeLine(msg: ChatMsg): ChatLine {
    return new ChatMsgComp(msg, this.getViewportWidth());
  }
  private get lines(): ChatLine[] {
    return this.children as ChatLine[];
  }
  private reposition(): void {
    let y = TOP;
    for (const line of this.lines) {
      line.y = y;
      y += line.msg_height;
    }
    this.totalHeight = Math.max(y, this.viewportHeight);
    this.invalidateLayout();
    this.onScrollVChange(this.scrollV);
  }
  /** The size of all lines, hidden ones included. */
  protected override extent(): Size {
    return { width: this.viewportWidth, height: this.totalHeight };
  }
}
