/** Radians in one degree. */
export const RAD = Math.PI / 180;

/** `max` wins when the limits cross. */
export const clamp = (value: number, min: number, max: number): number => Math.min(Math.max(value, min), max);
