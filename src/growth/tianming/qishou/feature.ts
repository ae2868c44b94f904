import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/qishou';

export const qishou = { dots } satisfies Feature;
