import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/destiny';

export const destiny = { dots } satisfies Feature;
