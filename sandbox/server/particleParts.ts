/** Shorthands for the definitions of particle systems. */
export type Colour = readonly [red: number, green: number, blue: number];

export const steady = (value: number): object => ({ type: 'fixed', value });
export const between = (from: number, to: number): object => ({ type: 'random', value: [from, to] });
/** Time, value, time, value ...; times from 0 to 1. */
export const curve = (...points: number[]): object => ({ type: 'curved', value: points });

export const picture = (textureName: string): object => ({ type: 'Billboard', textureName });
/** It adds its light to what lies beneath. */
export const light = (textureName: string): object => ({ ...picture(textureName), materialType: 1 });
export const fading = (colour: Colour, later: Colour = colour, alpha = 1): object => ({ startColor: [...colour, alpha], endColor: [...later, 0] });
export const lasting = (colour: Colour, alpha = 1): object => ({ startColor: [...colour, alpha], endColor: [...colour, alpha], liveForever: true });

export const layer = (particleQuota: number, Renderer: object, Emitters: object | object[], Affectors: object[] = [], more: object = {}): object => ({
  particleQuota,
  ...more,
  Renderer,
  Emitters: [Emitters].flat(),
  Affectors,
});
/** One cycle, at whose end nothing may be left: it would stay where it is. */
export const once = (cycleTotalTime: number, ...Units: object[]): object => ({ cycle: false, cycleTotalTime, Units });
export const always = (cycleTotalTime: number, ...Units: object[]): object => ({ cycle: true, cycleTotalTime, Units });

/** All at once. */
export const burst = (count: number): object => ({ forceEmit: true, emissionRate: count });
export const UP = [0, 1, 0];
/** Its size at each time of its life. */
export const sized = (...points: number[]): object => ({ type: 'Scale', fixed: true, scaleSize: curve(...points) });
export const turning = (speed: object, startAngle: object = between(0, 360)): object => ({ type: 'Rotation', startAngle, speed });
