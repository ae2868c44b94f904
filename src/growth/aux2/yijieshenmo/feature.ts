import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/yijieshenmo';

export const yijieshenmo = { dots } satisfies Feature;
