// What badges call the parts of the magic weapon; those of rings stand in `ring/dotKinds.ts`.
export const Dot_Zhenfa = 1;
/** Of its power: a kage, and one of its points. */
export const Dot_Kage = 8;
export const Dot_KagePoint = 9;
