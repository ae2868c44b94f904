import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/partner';

export const partner = { dots } satisfies Feature;
