import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/fly';

export const fly = { dots } satisfies Feature;
