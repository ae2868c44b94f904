import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/neidan';

export const neidan = { dots } satisfies Feature;
