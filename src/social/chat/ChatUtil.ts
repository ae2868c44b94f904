import { LianchongPicMgr } from '../../activity/wonderful/lianchong/LianchongPicMgr';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { LoginLogic } from '../../boot/login/LoginLogic';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { fillMarkup } from '../../common/fillMarkup';
import { openPanel } from '../../common/openPanel';
import { getMergeServerIdPart, getServerIdPart } from '../../common/roleLooks';
import { attrList2Str } from '../../common/uiFormat';
import { chatMsgDCBG2LCBG, fontTag } from '../../common/uiRichText';
import { parseId, sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { NetMsg_DUNGEON_Assist, NetMsg_USERINFO_UserInfo } from '../../ids/netMessages';
import { Panel_PrivateChatUI } from '../../ids/panels';
import { Skip_Yabiao } from '../../ids/skips';
import { escapeText } from '../../platform/text/markup';
import { RoleDetailUI } from '../../role/RoleDetailUI';
import { RoleMgr } from '../../role/RoleMgr';
import { RoleUtil } from '../../role/RoleUtil';
import * as Channel from './channels';
import { ChatCfg } from './ChatCfg';
import { ChatMsgMgr } from './ChatMsgMgr';
import { FACEANIMS, FACES, faceMarkup } from './faceCodes';

type TalkMsg = Messages['TalkMsg'];
type ChatContent = Messages['ChatContent'];
const DEF_RANK_SIZE = 25;

/** The first number in a link of chat or mails, which says what a tap does; an id may follow it. */
const Link_Role = '1001';
const Link_Escort = '10';
/** Help for a role that asked for it, with the stage where it is stuck. */
const Link_Assist = '1002';
/** A light on the picture of a guild member who asked for it. */
const Link_Light = '1003';
const links: Readonly<Record<string, ((roleId: number) => void) | undefined>> = {
  [Link_Role]: (roleId) => RoleDetailUI.doOpenOther(roleId),
  [Link_Escort]: () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_Yabiao),
  [Link_Assist]: (roleId) => NetMsgHdlr.ins().requestMsg(NetMsg_DUNGEON_Assist, { roleId }),
  [Link_Light]: (roleId) => LianchongPicMgr.ins().helpGuildLight(roleId),
};

const linkTo = (link: string, markup: string): string => `<a href="event:${link}"><u>${markup}</u></a>`;

/** Chat as markup, and the ways that lead from it. */
export class ChatUtil {
  /** How many signs a line may have. */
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
  static readonly PRIVATE_CHAT_COLOR = 'ab5a03';
  static readonly MALE_ROLENAME_COLOR = '66cbff';
  static readonly FEMALE_ROLENAME_COLOR = '66cbff';
  /** The colour of links and rumours whose text names none. */
  static readonly LINK_COLOR = 'acff9c';
  static readonly RUMOUR_COLOR = 'ffffff';
  static readonly RANK_IMG_CNT = 3;
  static readonly FACES = FACES;
  static readonly FACEANIMS = FACEANIMS;

  /** The channel for a line that was typed in the view of all channels. */
  static toVaildChannelType(channel: number): number {
    return channel === Channel.Channel_All ? Channel.Channel_World : channel;
  }
  static key2FaceStr = (code: string | number): string => `#${code}`;
  /** A typed line as markup with its faces. */
  static replaceFaceStr = faceMarkup;

  static fmtRankImgStr(rank: number): string {
    return rank >= 1 && rank <= ChatUtil.RANK_IMG_CNT ? `<face facesrc="rank${rank}" size="${DEF_RANK_SIZE}"/>` : '';
  }
  /** The name leads to the role, unless it is the player's own. */
  static fmtRoleLinkStr(name: string, roleId: number, career: number, color = nameColour(career)): string {
    if (!name) return '';
    const shown = escapeText(name);
    if (sameId(roleId, RoleMgr.ins().getRoleId())) return fontTag(color, shown);
    const home = getMergeServerIdPart(roleId) === LoginLogic.getCurServerId() ? '' : `.S${getServerIdPart(roleId)}`;
    return fontTag(color, linkTo(`${Link_Role} ${roleId}`, shown + home));
  }
  static escortPrompt = (markup: string): string => linkTo(Link_Escort, markup);
  /** The content as the store keeps it, or the server's template with what belongs in it. */
  static fmtContentStr(content: ChatContent | null): string {
    if (!content?.templateId) return content?.content ?? '';
    const attrs = attrList2Str(
      content.advAttrs.map(({ ck, cv }) => [ck, cv]),
      ' ',
    );
    return fillMarkup(ChatCfg.ins().getSysMsg(content.templateId).replaceAll('ATTRS', attrs), content.paramsList);
  }
  /** The content of a line as markup for light grounds. */
  static fmtContentStrForBigChat(content: ChatContent | null): string {
    return chatMsgDCBG2LCBG(ChatUtil.fmtContentStr(content));
  }
  /** A line as markup. The word for its channel is left out where a picture stands for it. */
  static talkMsgFmt({ type, sender, chatContent }: TalkMsg, withoutChannel = false): string {
    const content = ChatUtil.fmtContentStr(chatContent);
    if (type === Channel.Channel_Private) return fontTag(ChatUtil.PRIVATE_CHAT_COLOR, content);
    const form = forms[type];
    if (!form) return '';
    const channel = withoutChannel ? '' : `[${SN.GS(form.word)}]`;
    return fontTag(form.color, `${channel}${form.speaker?.(sender) ?? ''}${content}`);
  }
  /** The badge and name of the speaker, as markup. */
  static fmtSender(sender: TalkMsg['sender'], color?: string): string {
    return sender ? ChatUtil.fmtRankImgStr(sender.rank) + ChatUtil.fmtRoleLinkStr(sender.name, sender.id, sender.career, color) : '';
  }

  /** Does what a tapped link says. */
  static linkDoIt(link: string): void {
    const [kind = '', roleId = ''] = link.split(' ');
    links[kind]?.(parseId(roleId));
  }
  static startPrivateChatById(roleId: number): void {
    const store = ChatMsgMgr.ins();
    const open = (): void => {
      UILayerMgr.ins().releaseUILayerById(Panel_PrivateChatUI); // it opens with the latest partner
      openPanel(Panel_PrivateChatUI);
    };
    if (store.hasChatInfo(roleId)) {
      store.refreshChatInfoTime(roleId);
      return open();
    }
    NetMsgHdlr.ins().requestMsg(NetMsg_USERINFO_UserInfo, { id: roleId }, ({ info }) => {
      if (!info) return;
      store.createChatInfo(roleId, info.name, info.career, info.vipLv);
      open();
    });
  }
}

const nameColour = (career: number): string =>
  RoleUtil.profession2Sex(career) === 1 ? ChatUtil.MALE_ROLENAME_COLOR : ChatUtil.FEMALE_ROLENAME_COLOR;

interface Form {
  color: string;
  /** The key of the word for the channel. */
  word: string;
  speaker?: (sender: TalkMsg['sender']) => string;
}
const system: Form = { color: ChatUtil.SYSTEM_COLOR, word: 'chat_channel_system' };
const speaker = (sender: TalkMsg['sender']): string => `${ChatUtil.fmtSender(sender)}:`;
/** The guild itself speaks without a name. */
const member = (sender: TalkMsg['sender']): string => (sender?.name ? speaker(sender) : ChatUtil.fmtSender(sender));
const forms: Readonly<Record<number, Form | undefined>> = {
  [Channel.Channel_System]: system,
  [Channel.Channel_CrossSystem]: system,
  [Channel.Channel_World]: { color: ChatUtil.WORLD_COLOR, word: 'chat_channel_singleworld', speaker },
  [Channel.Channel_Cross]: { color: ChatUtil.CROSS_COLOR, word: 'chat_channel_cross', speaker },
  [Channel.Channel_Guild]: { color: ChatUtil.GUILD_COLOR, word: 'guild', speaker: member },
};
