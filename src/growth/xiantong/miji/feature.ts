import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/miji';

export const miji = {
  // pending: `skills` of `AuxType_miji`: `passiveType`
  // pending: `fights` of the plunder and the revenge: `showResult` with their own win panel, `followUp`
  dots,
} satisfies Feature;
