import { timestampStrDateHM } from '../../common/dateTexts';
import { channelType2Img } from '../../common/words';
import { Group, Image, Label } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { ChatMsg } from './ChatMsgMgr';
import { followLinks, writeChat } from './chatLabels';
import { ChatUtil } from './ChatUtil';

const CHANNEL_IMG = { y: 4, width: 50, height: 27 };
/** Pixels from the left to where texts begin, right of the channel's picture. */
const TEXT_X = 60;
const TIME_W = 60;
/** Pixels from the top of a line to what was said, below the name. */
const BELOW_NAME = 34;
const SPACE_BELOW = 16;
/** On parchment. */
const TEXT = { size: 22, lineSpacing: 6, textColor: 0x4a3018 };
const TIME = { size: 18, textColor: 0x75481c, textAlign: 'right' } as const;
const NAME_COLOUR = '00629b';

/** A message on a light ground: who said it and when, and below that the words. The server's own have no first row. */
export class BigChatMsgComp extends Group {
  readonly msg_height: number;

  constructor(
    readonly msg: ChatMsg,
    width: number,
  ) {
    super();
    this.width = width;
    const { type, sender, tick, chatContent } = msg.talkMsg;
    this.addChild(withProps(new Image(), { ...CHANNEL_IMG, source: channelType2Img(type) }));
    const time = this.addChild(withProps(new Label(), { ...TIME, x: width - TIME_W, y: 6, width: TIME_W }));
    time.text = timestampStrDateHM(tick);
    const name = ChatUtil.fmtSender(sender, NAME_COLOUR);
    if (name) this.#write(name, 4, width - TEXT_X - TIME_W);
    const words = this.#write(ChatUtil.fmtContentStrForBigChat(chatContent), name ? BELOW_NAME : 4, width - TEXT_X - (name ? 0 : TIME_W));
    this.msg_height = words.y + words.textHeight + SPACE_BELOW;
  }
  #write(markup: string, y: number, width: number): Label {
    const label = this.addChild(withProps(new Label(), { ...TEXT, x: TEXT_X, y, width }));
    writeChat(label, markup);
    followLinks(label);
    return label;
  }
}
