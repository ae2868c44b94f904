import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/fengmo';

export const fengmo = { dots } satisfies Feature;
