/*
 * Ties the activity hall and the opening notice to their panel ids, and gives the local message of
 * an opened event its payload type.
 */
import type { Feature } from '../../app/Feature';
import type { LocalMsg_PLAYACTIVITY_Open } from '../../ids/localMessages';
import { Panel_ActivityHallUI, Panel_PlayActivityOpenNoticeUI } from '../../ids/panels';
import { ActivityHallUI } from './ActivityHallUI';
import { PlayActivityOpenNoticeUI } from './PlayActivityOpenNoticeUI';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_PLAYACTIVITY_Open]: { activity_id: number };
  }
}

/**
 * `satisfies` checks the shape but keeps the exact type.
 */
export const play = {
  panels: { [Panel_ActivityHallUI]: ActivityHallUI, [Panel_PlayActivityOpenNoticeUI]: PlayActivityOpenNoticeUI },
} satisfies Feature;
