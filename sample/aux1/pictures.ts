import { medal } from '../../sandbox/pictures/icons';
import { kit, type KitPart } from '../../sandbox/pictures/kit';

export const parts: Record<string, KitPart> = {
  /** Where a growth line wears nothing yet. */
  ...Object.fromEntries(Array.from('首身饰足', (sign, i) => [`67peiyangdaoju${i + 1}`, { size: [70, 70], draw: medal('empty', sign) }])),
  '72yeqian1': kit.tab_on!,
  '72yeqian2': kit.tab_off!,
};
