/** A die; it tumbles in its common action, and each face has a frame label of its own. */
export const DIE = 'UI_1001';
export const dieFace = (points: number): string => `anim${points}`;
