import { SN } from '../../boot/SN';
import { LocalMsg_ChatLinkTab } from '../../ids/localMessages';
import { Ev_Link } from '../../platform/events';
import { parseMarkup } from '../../platform/text/markup';
import type { Label } from '../../platform/ui/controls';
import { ChatUtil } from './ChatUtil';

/** Shows markup of the chat; its animated faces move. */
export function writeChat(label: Label, markup: string): void {
  label.textFlow = parseMarkup(markup);
  label.setIsPlayFaceAnim(markup.includes('faceani'));
}
/** Makes the links of a label work; to be called once for each label. */
export function followLinks(label: Label): void {
  label.on(Ev_Link, ({ data }) => {
    ChatUtil.linkDoIt(String(data));
    SN.DLM(LocalMsg_ChatLinkTab);
  });
}
