import { ColorEnhanceFilter, type DisplayFilter, GreyFilter } from '../filters';
import { clamp } from '../math';

/** How the colours of a picture change; one number goes with each corner, 0 changes nothing. */
const LOOK_GREY = 0x8000;
/** Only what is more than half opaque is drawn at all: the form of a mask. */
export const LOOK_CUTOUT = 0x4000;
/** 1 draws as any other picture, 0 adds the colour to what lies beneath. Never 1, which would round to whole pixels. */
const glow = (enhanceAlpha: number): number => Math.round((1 - clamp(enhanceAlpha, 0, 1)) * 255) * 2;
const GLOW = 0x1fe;
/** The nearer glow holds, the rest adds up. */
export const addLook = (above: number, own: number): number => (own & GLOW ? above & ~GLOW : above) | own;

export function lookOf(filter: DisplayFilter | null): number {
  if (filter instanceof GreyFilter) return LOOK_GREY;
  return filter instanceof ColorEnhanceFilter ? glow(filter.enhanceAlpha) : 0;
}

export const lookBit = {
  name: 'look',
  vertex: {
    header: 'out vec3 vLook;',
    main: `
      float look = aTextureIdAndRound.x;
      float grey = step(32768., look);
      look -= grey * 32768.;
      float cutout = step(16384., look);
      vLook = vec3(grey, cutout, 1. - (look - cutout * 16384.) / 510.);`,
  },
  fragment: {
    header: 'in vec3 vLook;',
    end: `
      if (vLook.y > .5 && finalColor.a < .5) discard;
      finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(.299, .587, .114))), vLook.x);
      finalColor.a *= vLook.z;`,
  },
};
