import { single } from '../../platform/single';

/** How fast the battle plays: each time is divided by the speed when it starts. */
export const playback = single(() => ({ speed: 1 }));
