import { medal } from '../pictures/icons';
import type { KitPart } from '../pictures/kit';

/** Where a growth line wears nothing yet. */
export const parts: Record<string, KitPart> = Object.fromEntries(
  Array.from('首身饰足', (sign, i) => [`67peiyangdaoju${i + 1}`, { size: [70, 70], draw: medal('empty', sign) }]),
);
