import { single } from '../single';

/** How many pixels a unit of the stage has on this screen: text is drawn so sharp. */
export const sharpness = single(() => ({ pixels: 1 }));
