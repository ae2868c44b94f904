import type { Feature } from '../../app/Feature';
import type { LocalMsg_Guide_GotoSpType } from '../../ids/localMessages';
import { GuideMgr } from './GuideMgr';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The kind of event that moves a guide on: one of the `Goto_...` in `values.ts`. */
    [LocalMsg_Guide_GotoSpType]: { sp_type: number };
  }
}

export const guide = { start: () => GuideMgr.ins().init() } satisfies Feature;
