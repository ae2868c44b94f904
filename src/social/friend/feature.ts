import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/friend';
import { Panel_FindFriendUI, Panel_FriendUI } from '../../ids/panels';
import { FindFriendUI } from './FindFriendUI';
import { FriendMsgHdlr } from './FriendMsgHdlr';
import { FriendUI } from './FriendUI';

export const friend = {
  panels: { [Panel_FriendUI]: FriendUI, [Panel_FindFriendUI]: FindFriendUI },
  smallPanels: [Panel_FindFriendUI],
  handlers: [FriendMsgHdlr],
  dots,
} satisfies Feature;
