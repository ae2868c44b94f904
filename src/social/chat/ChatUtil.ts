import { LoginLogic } from '../../boot/login/LoginLogic';
import { SN } from '../../boot/SN';
import { getMergeServerIdPart, getServerIdPart } from '../../common/roleLooks';
import type { Messages } from '../../ids/messages';
import { escapeText } from '../../platform/text/markup';
import { RoleDetailUI } from '../../role/RoleDetailUI';
import { RoleMgr } from '../../role/RoleMgr';
import { RoleUtil } from '../../role/RoleUtil';
import * as Channel from './channels';
import { FACEANIMS, FACES, faceMarkup } from './faceCodes';

type TalkMsg = Messages['TalkMsg'];
const RANK_SIZE = 25;
const Link_Role = 1001;

const colored = (color: string, text: string): string => `<font color="#${color}">${text}</font>`;

/** Chat as markup. pending: texts from templates, private chats, links but those to roles */
export class ChatUtil {
  /** Signs that a line may have. */
  static readonly CHAT_MSG_MAX_BYTE = 20;
  /** Seconds between two lines of the player, by channel. */
  static readonly CHANNEL_CHAT_CD: Readonly<Record<number, number | undefined>> = {
    [Channel.Channel_Guild]: 5,
    [Channel.Channel_World]: 5,
    [Channel.Channel_Public]: 5,
  };
  static readonly SYSTEM_COLOR = 'ffffff';
  static readonly WORLD_COLOR = 'ffffff';
  static readonly GUILD_COLOR = 'ffffff';
  static readonly CROSS_COLOR = 'ffffff';
  static readonly MALE_ROLENAME_COLOR = '66cbff';
  static readonly FEMALE_ROLENAME_COLOR = '66cbff';
  static readonly RANK_IMG_CNT = 3;
  static readonly FACES = FACES;
  static readonly FACEANIMS = FACEANIMS;

  /** Where a line typed in the view of all channels goes. */
  static toVaildChannelType(channel: number): number {
    return channel === Channel.Channel_All ? Channel.Channel_World : channel;
  }
  static key2FaceStr = (code: string | number): string => `#${code}`;
  /** What a player typed, as markup with its faces. */
  static replaceFaceStr = faceMarkup;

  static fmtRankImgStr(rank: number): string {
    return rank >= 1 && rank <= ChatUtil.RANK_IMG_CNT ? `<face facesrc="rank${rank}" size="${RANK_SIZE}"/>` : '';
  }
  static fmtRoleLinkStr(name: string, roleId: number, career: number): string {
    if (!name) return '';
    const color = RoleUtil.profession2Sex(career) === 1 ? ChatUtil.MALE_ROLENAME_COLOR : ChatUtil.FEMALE_ROLENAME_COLOR;
    const shown = escapeText(name);
    if (roleId === RoleMgr.ins().getRoleId()) return colored(color, shown);
    const home = getMergeServerIdPart(roleId) === LoginLogic.getCurServerId() ? '' : `.S${getServerIdPart(roleId)}`;
    return colored(color, `<a href="event:${Link_Role} ${roleId}"><u>${shown}${home}</u></a>`);
  }
  /** The store keeps the content as markup. */
  static fmtContentStr(content: Messages['ChatContent'] | null): string {
    return content?.content ?? '';
  }
  /** Without the word for its channel where a picture stands for it. */
  static talkMsgFmt({ type, sender, chatContent }: TalkMsg, withoutChannel = false): string {
    const content = ChatUtil.fmtContentStr(chatContent);
    const form = forms[type];
    if (!form) return '';
    const channel = withoutChannel ? '' : `[${SN.GS(form.word)}]`;
    const rank = form.person && sender ? ChatUtil.fmtRankImgStr(sender.rank) : '';
    const who = form.person && sender ? ChatUtil.fmtRoleLinkStr(sender.name, sender.id, sender.career) : '';
    return colored(form.color, `${channel}${rank}${who}${who && ':'}${content}`);
  }

  /** A tap on a link in a line. */
  static linkDoIt(link: string): void {
    const [kind, id] = link.split(' ').map(Number);
    if (kind === Link_Role) RoleDetailUI.doOpen(id);
  }
  static startPrivateChatById(_roleId: number): void {}
}

interface Form {
  color: string;
  /** The key of the channel's name. */
  word: string;
  person: boolean;
}
const system: Form = { color: ChatUtil.SYSTEM_COLOR, word: 'chat_channel_system', person: false };
const forms: Readonly<Record<number, Form | undefined>> = {
  [Channel.Channel_System]: system,
  [Channel.Channel_CrossSystem]: system,
  [Channel.Channel_World]: { color: ChatUtil.WORLD_COLOR, word: 'chat_channel_singleworld', person: true },
  [Channel.Channel_Cross]: { color: ChatUtil.CROSS_COLOR, word: 'chat_channel_cross', person: true },
  [Channel.Channel_Guild]: { color: ChatUtil.GUILD_COLOR, word: 'guild', person: true },
};
