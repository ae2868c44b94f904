// What badges call the parts of one kun.
export const Dot_KunPuzzle = 0;
export const Dot_KunLevel = 1;
export const Dot_KunAbility = 2;
export const Dot_KunIllusions = 3;
/** Of one illusion. */
export const Dot_IllusionActive = 4;
export const Dot_IllusionLevel = 5;
export const Dot_KunPill = 6;
/** Chips of illusions; the first is that of the button. */
export const Dot_KunCompose = 7;
export const Dot_IllusionCompose = 8;
/** Strange fires: one for an empty site, a site that can rise, and a fire that can be made. */
export const Dot_FireWear = 9;
export const Dot_FireSite = 10;
export const Dot_FireMake = 11;
