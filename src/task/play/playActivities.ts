import { sceneMaps } from '../../app/sceneMaps';
import { SN } from '../../boot/SN';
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
}
export const playActivities = single((): Record<number, PlayActivity> => ({}));

/** For events on a special map without rooms. */
export const intoScene = (scene: number) => (): void => SN.GNMH().requestMsg(NetMsg_MAP_EnterScene, { sceneId: sceneMaps[scene]! });
