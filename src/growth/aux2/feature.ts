import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/aux2';

export const aux2 = { dots } satisfies Feature;
