/*
 * Registers the barbecue with the app: its two panels, its message handler and the activity
 * through which the player gets in. It also types the payload of the local message that a member
 * row sends to the panel for giving roasts.
 */
import type { Feature } from '../../app/Feature';
import { Activity_PlayGuildBarbecue } from '../../ids/activities';
import { Func_GuildBarbecue } from '../../ids/functions';
import type { LocalMsg_GUILDBARBECUE_GiveSb } from '../../ids/localMessages';
import { Panel_GuildBarbecueGiveSbUI, Panel_GuildBarbecueUI } from '../../ids/panels';
import { Scene_GuildBarbecue } from '../../ids/scenes';
import { GuildUtil } from '../GuildUtil';
import { GuildBarbecueGiveSbUI } from './GuildBarbecueGiveSbUI';
import { GuildBarbecueMgr } from './GuildBarbecueMgr';
import { GuildBarbecueMsgHdlr } from './GuildBarbecueMsgHdlr';
import { GuildBarbecueUI } from './GuildBarbecueUI';

/**
 * Merges into the app's own interface, which ties this message to a roleId. The key serves only as
 * a type here, so a type import is enough.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The member to whom a roast is to be given. */
    [LocalMsg_GUILDBARBECUE_GiveSb]: { roleId: number };
  }
}

export const guildBarbecue = {
  panels: { [Panel_GuildBarbecueUI]: GuildBarbecueUI, [Panel_GuildBarbecueGiveSbUI]: GuildBarbecueGiveSbUI },
  smallPanels: [Panel_GuildBarbecueGiveSbUI],
  handlers: [GuildBarbecueMsgHdlr],
  playActivities: {
    [Activity_PlayGuildBarbecue]: {
      // Asked through a function, so the answer follows the manager's state at the time of the
      // call.
      isOpen: () => GuildBarbecueMgr.ins().isOpen(),
      enter: () => GuildUtil.enterEvent(Func_GuildBarbecue, Scene_GuildBarbecue),
    },
  },
} satisfies Feature;
