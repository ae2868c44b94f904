import { sceneMaps } from '../../app/sceneMaps';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { NetMsg_MAP_EnterScene } from '../../ids/netMessages';
import { single } from '../../platform/single';

/** What a feature says of a daily event of its own. */
export interface PlayActivity {
  /** The event runs now. */
  isOpen: () => boolean;
  /** Server seconds of the session that runs or comes next, where the server tells them; else the table's hours hold. */
  hours?: () => readonly [start: number, end: number] | undefined;
  /** Leads the player into the event. */
  enter?: () => void;
  /** Shows when it runs and what it brings. */
  preview?: () => void;
  /** Whether the player may take part, for an event that asks for more than its function. */
  isUnlocked?: () => boolean;
  /** Whether this week's finals are held; they are not for an event that says nothing. */
  hasFinals?: () => boolean;
}
export const playActivities = single((): Record<number, PlayActivity> => ({}));

/** Enters a special map without rooms. A second tap sends nothing, since the map would be built twice. */
export const intoScene = (scene: number) => (): void => requestOnce(NetMsg_MAP_EnterScene, { sceneId: sceneMaps[scene]! });
