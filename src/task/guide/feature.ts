import type { Feature } from '../../app/Feature';
import type { LocalMsg_Guide_GotoSpType } from '../../ids/localMessages';
import { GuideMgr } from './GuideMgr';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** See `values.ts`. */
    [LocalMsg_Guide_GotoSpType]: { sp_type: number };
  }
}

export const guide = { start: () => GuideMgr.ins().init() } satisfies Feature;
