/*
 * Registers the guild picture activity with the app: the picture panel, the list of friends to
 * help, the message handler, the dot rules and one town icon.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/lianchong';
import { Activity_BgLianchongPic, Activity_KaifuLianchongPic } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_LianchongHelpFriendUI, Panel_LianchongPicUI } from '../../../ids/panels';
import { LianchongHelpFriendUI } from './LianchongHelpFriendUI';
import { LianchongPicMsgHdlr } from './LianchongPicMsgHdlr';
import { LianchongPicUI } from './LianchongPicUI';

/**
 * Shares its name with the activity pair exported by LianchongPicMgr, so mind the import path. The
 * icon names both activities, and either leads to the same panel.
 */
export const lianchong = {
  panels: { [Panel_LianchongPicUI]: LianchongPicUI, [Panel_LianchongHelpFriendUI]: LianchongHelpFriendUI },
  handlers: [LianchongPicMsgHdlr],
  townIcons: {
    draws: [icon('lianchongPicGrp', [Activity_KaifuLianchongPic, Activity_BgLianchongPic], Panel_LianchongPicUI, { dot: Badge.LianchongPicDraw })],
  },
  dots,
} satisfies Feature;
