import { PanelRow } from '../../app/PanelRow';
import { RoleCfg } from '../../boot/RoleCfg';
import { timestampStrDate, timestampStrDateHM } from '../../common/dateTexts';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { followLinks, writeChat } from './chatLabels';
import { ChatUtil } from './ChatUtil';

/** Pixels from a bubble's edge to its text. The next ones are from its top: to several lines, to one, and to one with a large face. */
const SPACE = 20;
const TOP_OF_LINES = 10;
const TOP_OF_LINE = 22;
const TOP_OF_FACE = 5;
/** A line higher than that has a large face in it. */
const TALL_LINE = 30;
const BUBBLE_HEIGHT = 66;
/** Seconds of silence after which a row tells the time, in the room above its bubble. */
const SILENCE = 600;
const TIME_HEIGHT = 24;

export interface PrivateRow {
  /** The number of the message; 0 for a note, whose `talkMsg` is its text. */
  id: number;
  talkMsg: Messages['TalkMsg'] | string;
  /** When the row above was said. */
  preTick: number;
}
interface Side {
  grp: Group;
  head: Image;
  bubble: Image;
  label: Label;
}

/** One line of a private conversation: the player's own on the right, the partner's on the left. */
export class PrivateChatMsgItem_IR extends PanelRow<PrivateRow> {
  declare timeLabel: Label;
  declare noteGrp: Group;
  declare noteLabel: Label;
  declare selfGrp: Group;
  declare selfHeadImg: Image;
  declare selfBgImg: Image;
  declare selfMsgLabel: Label;
  declare otherGrp: Group;
  declare otherHeadImg: Image;
  declare otherBgImg: Image;
  declare otherMsgLabel: Label;
  /** The right edge of the player's own bubbles. */
  private selfEdge = 0;

  protected override onUIComplete(): void {
    this.selfEdge = this.selfBgImg.x + this.selfBgImg.width;
    followLinks(this.noteLabel);
  }
  override dataChanged(): void {
    const { talkMsg, preTick } = this.data;
    const isNote = typeof talkMsg === 'string';
    const isOwn = !isNote && sameId(talkMsg.sender?.id, RoleMgr.ins().getRoleId());
    const tellsTime = !isNote && talkMsg.tick - preTick > SILENCE;
    this.noteGrp.visible = isNote;
    this.selfGrp.visible = isOwn;
    this.otherGrp.visible = !isNote && !isOwn;
    this.timeLabel.visible = tellsTime;
    if (isNote) return this.showNote(talkMsg);
    this.timeLabel.text = `${timestampStrDate(talkMsg.tick)} ${timestampStrDateHM(talkMsg.tick)}`;
    const side = isOwn ? this.ownSide : this.otherSide;
    side.grp.y = tellsTime ? TIME_HEIGHT : 0;
    this.height = side.grp.y + showSaid(side, talkMsg);
    if (isOwn) side.label.x = (side.bubble.x = this.selfEdge - side.bubble.width) + SPACE;
  }
  private showNote(content: string): void {
    writeChat(this.noteLabel, ChatUtil.fmtContentStrForBigChat({ content, templateId: 0, advAttrs: [], paramsList: [] }));
    this.height = this.noteLabel.textHeight;
  }
  private get ownSide(): Side {
    return { grp: this.selfGrp, head: this.selfHeadImg, bubble: this.selfBgImg, label: this.selfMsgLabel };
  }
  private get otherSide(): Side {
    return { grp: this.otherGrp, head: this.otherHeadImg, bubble: this.otherBgImg, label: this.otherMsgLabel };
  }
}

/** Fits the bubble to its text and tells its height. */
function showSaid({ head, bubble, label }: Side, talkMsg: Messages['TalkMsg']): number {
  head.source = RoleCfg.ins().getMainUIHeadUrlByProfession(talkMsg.sender?.career ?? 0);
  writeChat(label, ChatUtil.talkMsgFmt(talkMsg));
  const [first, second] = label.textLayout.lines;
  const top = second ? TOP_OF_LINES : first && first.height > TALL_LINE ? TOP_OF_FACE : TOP_OF_LINE;
  label.x = bubble.x + SPACE;
  label.y = bubble.y + top;
  bubble.width = label.textWidth + 2 * SPACE;
  bubble.height = Math.max(label.textHeight + 2 * top, BUBBLE_HEIGHT);
  return bubble.height;
}
