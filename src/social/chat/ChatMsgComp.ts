import { channelType2Img } from '../../common/words';
import { Group, Image, Label } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { StrongestTeamUtil } from '../../pvp/arena/strongestTeam/StrongestTeamUtil';
import { ChatUtil } from './ChatUtil';
import { Channel_World } from './channels';
import type { ChatMsg } from './ChatMsgMgr';
import { followLinks, writeChat } from './chatLabels';

const CHANNEL_IMG_W = 50;
const CHANNEL_IMG_H = 27;
const DAN_IMG_W = 45.6;
const DEF_FONT_SIZE = 22;
const DEF_LINE_SPACING = 8;

/** One line of chat over the dark ground of the HUD, behind the picture of its channel. */
export class ChatMsgComp extends Group {
  readonly msg_height: number;

  constructor(
    readonly msg: ChatMsg,
    width: number,
  ) {
    super();
    this.width = width;
    const images = [this.#image(channelType2Img(msg.talkMsg.type), 0, CHANNEL_IMG_W)];
    const dan = msg.talkMsg.type === Channel_World ? (msg.talkMsg.sender?.dan ?? 0) : 0;
    if (dan >= 1) images.push(this.#image(danImage(dan), CHANNEL_IMG_W, DAN_IMG_W));
    const { lines } = this.#label(CHANNEL_IMG_W + (dan >= 1 ? DAN_IMG_W : 0)).textLayout;
    this.msg_height = lines.reduce((sum, { height }) => sum + height + DEF_LINE_SPACING, 0);
    const taller = (lines[0]?.height ?? 0) - DEF_FONT_SIZE;
    if (taller > 0) for (const image of images) image.y += taller;
  }

  #image(source: string, x: number, width: number): Image {
    const image = new Image();
    withProps(image, { source, x, width, height: CHANNEL_IMG_H });
    return this.addChild(image);
  }
  #label(x: number): Label {
    const label = withProps(new Label(), { x, width: this.width - x, size: DEF_FONT_SIZE, lineSpacing: DEF_LINE_SPACING });
    writeChat(label, ChatUtil.talkMsgFmt(this.msg.talkMsg, true));
    followLinks(label);
    return this.addChild(label);
  }
}
const danImage = (dan: number): string => {
  const image = StrongestTeamUtil.getDanImgSource(dan);
  return image && `${image}1`;
};
