/** Blend modes by number. */
const names = ['normal', 'add', 'erase', 'lighter-in'];
export const blendModeToNumber = (name: string): number => Math.max(names.indexOf(name), 0);
export const numberToBlendMode = (number: number): string => names[number] ?? 'normal';

export interface DisplayFilter {
  readonly type: string;
}

/** Draws without colour; one on a parent is cheaper than one on each child. */
export class GreyFilter implements DisplayFilter {
  readonly type = 'grey';
}

/** With 0 the colour is added to what lies beneath (a glow), with 1 it is drawn as any other picture. After a change, set the node's `filters` anew. */
export class ColorEnhanceFilter implements DisplayFilter {
  readonly type = 'colorEnhance';
  constructor(public enhanceAlpha: number) {}
}
