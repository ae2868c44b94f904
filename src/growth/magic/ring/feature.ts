import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/magicRing';

export const magicRing = { dots } satisfies Feature;
