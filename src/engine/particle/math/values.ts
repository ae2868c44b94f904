/** The small values of particles: plain lists of fixed length. */
export type PSVec2 = [x: number, y: number];
export type PSVec3 = [x: number, y: number, z: number];
export type PSVec4 = [x: number, y: number, z: number, w: number];
/** Parts from 0 to 1. */
export type PSColor4F = [red: number, green: number, blue: number, alpha: number];
export type PSRect = [number, number, number, number];
export type PSQuaternion = [x: number, y: number, z: number, w: number];
/** Sixteen numbers, row by row. */
export type PSMatrix4 = number[];

export const PSVec2_UNIT_X: Readonly<PSVec2> = [1, 0];
export const PSVec2_UNIT_Y: Readonly<PSVec2> = [0, 1];
export const PSVec3_UNIT_X: Readonly<PSVec3> = [1, 0, 0];
export const PSVec3_UNIT_Y: Readonly<PSVec3> = [0, 1, 0];
export const PSVec3_UNIT_Z: Readonly<PSVec3> = [0, 0, 1];
export const PSQuaternion_UNIT: Readonly<PSQuaternion> = [0, 0, 0, 1];
export const PSMatrix4_UNIT: readonly number[] = [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1];
