import { assets } from '../../platform/res/assets';
import { Label } from '../../platform/ui/controls';
import { ChatMsgMgr } from '../../social/chat/ChatMsgMgr';
import { ChatUtil } from '../../social/chat/ChatUtil';
import { LocalMsgTrigger } from '../../social/chat/LocalMsgTrigger';
import { MainBattleUI } from './MainBattleUI';

function regPicture(name: string): void {
  assets.source.getAsset(name, (texture) => {
    if (texture) Label.regFaceTexture(name, texture);
  });
}

/** Makes the pictures known that stand among the words of chat lines. */
function regChatFaces(): void {
  for (const code of ChatUtil.FACES) regPicture(`face${code}`);
  for (let rank = 1; rank <= ChatUtil.RANK_IMG_CNT; rank++) regPicture(`rank${rank}`);
  for (const [code, frames] of ChatUtil.FACEANIMS) {
    const name = `faceani${code}`;
    for (let frame = 0; frame < frames; frame++) regPicture(`${name}_${frame}`);
    Label.regFaceAnim(name, frames);
  }
}

/** Once in a run: before it no line could show its faces. */
export function initChat(): void {
  MainBattleUI.CHATGRP_INIT = true;
  regChatFaces();
  ChatMsgMgr.ins().sortMsgs();
  LocalMsgTrigger.ins().push1stMsg();
}
