/*
 * Registers the list and the detail panel of the mails, both as small panels too, along with their
 * message handler and badge rules.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/mail';
import { Panel_MailDetailUI, Panel_MailListUI } from '../../ids/panels';
import { MailDetailUI } from './MailDetailUI';
import { MailListUI } from './MailListUI';
import { MailMsgHdlr } from './MailMsgHdlr';

export const mail = {
  panels: { [Panel_MailListUI]: MailListUI, [Panel_MailDetailUI]: MailDetailUI },
  smallPanels: [Panel_MailListUI, Panel_MailDetailUI],
  handlers: [MailMsgHdlr],
  dots,
} satisfies Feature;
