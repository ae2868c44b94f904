import { NetTimer } from '../../app/NetTimer';
import { sceneMaps } from '../../app/sceneMaps';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { NetMsg_MAP_EnterScene } from '../../ids/netMessages';
import { single } from '../../platform/single';

/** The server seconds in which a session begins and ends. */
export type Hours = readonly [start: number, end: number];

/** What a feature says of a daily event of its own. */
export interface PlayActivity {
  /** The event runs now. */
  isOpen: () => boolean;
  /** For an event with several sessions a day: the one of today that counts now. Without it the event's own row holds. */
  hours?: () => Hours | undefined;
  /** Leads the player into the event. */
  enter?: () => void;
  /** Shows when it runs and what it brings. */
  preview?: () => void;
  /** Whether the player may take part, for an event that asks for more than its function. */
  isUnlocked?: () => boolean;
  /** Whether this week's finals are held; they are not for an event that says nothing. */
  hasFinals?: () => boolean;
}
/** The session that runs or comes next, after the last one that one. */
export const sessionNow = (sessions: readonly Hours[]): Hours | undefined =>
  sessions.find(([, end]) => NetTimer.ins().getServerTime() <= end) ?? sessions.at(-1);
export const playActivities = single((): Record<number, PlayActivity> => ({}));

/** Enters a special map without rooms. A second tap sends nothing, since the map would be built twice. */
export const intoScene = (scene: number) => (): void => requestOnce(NetMsg_MAP_EnterScene, { sceneId: sceneMaps[scene]! });
