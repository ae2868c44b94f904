import type { Feature } from '../../app/Feature';
import type { LocalMsg_PLAYACTIVITY_Open } from '../../ids/localMessages';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_PLAYACTIVITY_Open]: { activity_id: number };
  }
}

export const play = {} satisfies Feature;
