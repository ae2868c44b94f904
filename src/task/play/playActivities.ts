import { sceneMaps } from '../../app/sceneMaps';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { NetMsg_MAP_EnterScene } from '../../ids/netMessages';
import { single } from '../../platform/single';

/** What a feature says of a daily event of its own. */
export interface PlayActivity {
  /** It runs now. */
  isOpen: () => boolean;
  /** Leads the player there. */
  enter?: () => void;
  /** Shows when it runs and what it brings. */
  preview?: () => void;
  /** Whether the player may take part, for an event that asks for more than its function. */
  isUnlocked?: () => boolean;
  /** Whether this week's finals are held; they are not for an event that says nothing. */
  hasFinals?: () => boolean;
}
export const playActivities = single((): Record<number, PlayActivity> => ({}));

/** For events on a special map without rooms. The map would be built twice for a second tap. */
export const intoScene = (scene: number) => (): void => requestOnce(NetMsg_MAP_EnterScene, { sceneId: sceneMaps[scene]! });
