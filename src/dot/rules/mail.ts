/*
 * Lights the dot of the mail button as soon as one of three checks on MailMgr holds, tried in
 * order.
 */
import { rule } from '../../app/dot/rule';
import { DotEvent_MailNum } from '../../ids/dotEvents';
import { Func_Mail } from '../../ids/functions';
import { MailMgr } from '../../social/mail/MailMgr';

export const Dot_mainTownUI_mailBtn = rule(() => ({
  func: Func_Mail,
  events: [DotEvent_MailNum],
  test: () => MailMgr.ins().getUnreadCnt() > 0 || MailMgr.ins().getUnawardCnt() > 0 || MailMgr.ins().getOverdueTitleUnread(),
}));
