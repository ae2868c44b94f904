import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/lianchong';
import { Panel_LianchongHelpFriendUI, Panel_LianchongPicUI } from '../../../ids/panels';
import { LianchongHelpFriendUI } from './LianchongHelpFriendUI';
import { LianchongPicMsgHdlr } from './LianchongPicMsgHdlr';
import { LianchongPicUI } from './LianchongPicUI';

export const lianchong = {
  panels: { [Panel_LianchongPicUI]: LianchongPicUI, [Panel_LianchongHelpFriendUI]: LianchongHelpFriendUI },
  handlers: [LianchongPicMsgHdlr],
  dots,
} satisfies Feature;
