import type { Feature } from '../../app/Feature';
import type { LocalMsg_WONDERFUL_SwitchTab } from '../../ids/localMessages';
import { Panel_WonderfulActivityUI } from '../../ids/panels';
import { PowerOfFateMsgHdlr } from './goals/PowerOfFateMsgHdlr';
import { WonderfulActivityMsgHdlr } from './WonderfulActivityMsgHdlr';
import { WonderfulActivityUI } from './WonderfulActivityUI';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The tab that the open hub is to show. */
    [LocalMsg_WONDERFUL_SwitchTab]: { tabType: number };
  }
}

export const wonderful = {
  panels: { [Panel_WonderfulActivityUI]: WonderfulActivityUI },
  handlers: [PowerOfFateMsgHdlr, WonderfulActivityMsgHdlr],
} satisfies Feature;
