import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/god';

export const god = { dots } satisfies Feature;
