/** Headings on the map, which is seen from above at an angle. */
export const AD_EASTNORTH = 1;
export const AD_EASTSOUTH = 2;
export const AD_WESTSOUTH = 3;
export const AD_WESTNORTH = 4;

/** What a figure does, by the place of its movie-clip action in the list of all actions. */
export const AAS_ATTACKBACK = 0;
export const AAS_ATTACKBACK2 = 1;
export const AAS_ATTACKFRONT = 2;
export const AAS_ATTACKFRONT2 = 3;
export const AAS_BEATKEDBACK = 4;
export const AAS_BEATKEDFRONT = 5;
export const AAS_DIEBACK = 6;
export const AAS_DIEFRONT = 7;
export const AAS_RUNBACK = 8;
export const AAS_RUNFRONT = 9;
export const AAS_STANDBACK = 10;
export const AAS_STANDFRONT = 11;
