/*
 * Connects the mail messages with two stores: the mails go to MailTmpMgr, the counts to MailMgr.
 * Asking for the list empties the store first, and the mails then arrive as MailListNty pushes.
 * Replies about reading and claiming change the stored mail, and the panels draw from it.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_MailNum } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { MailMgr } from './MailMgr';
import { MailTmpMgr } from './MailTmpMgr';

/**
 * Holds the getter, not the manager, which is therefore looked up at each call.
 */
const mails = MailTmpMgr.ins;

export class MailMsgHdlr extends MsgHdlr {
  static override requests = {
    /** The mails come as pushes before the reply. */
    [Net.NetMsg_MAIL_MailList]: request('MailListReq', undefined, undefined, { before: () => mails().clearMailData() }),
    [Net.NetMsg_MAIL_CheckMail]: request(
      'CheckMailReq',
      (p: { id: number }) => p,
      ({ id }) => mails().checkMail(id),
    ),
    [Net.NetMsg_MAIL_DrawMailAttach]: request(
      'DrawMailAttachReq',
      (p: { id: number }) => p,
      ({ id }) => {
        // A claimed mail counts as read, even if it was never opened.
        mails().checkMail(id);
        mails().drawMailAttach(id);
      },
    ),
  };
  static override pushes = {
    [Net.NetMsg_MAIL_MailNumNotify]: push(
      'MailNumNotify',
      ({ unread, unaward, overdueTitleUnread }) => {
        MailMgr.ins().initMailNum(unread, unaward);
        MailMgr.ins().initOverdueTitleUnread(overdueTitleUnread);
      },
      [[DotEvent_MailNum]],
    ),
  };
  static override namedPushes = [push('MailListNty', ({ msgs }) => mails().initMailList(msgs))];
}
