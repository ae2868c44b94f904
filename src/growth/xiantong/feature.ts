import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/xiantong';

export const xiantong = { dots } satisfies Feature;
