import type { Feature } from '../../../app/Feature';

export const festivalSchool = {} satisfies Feature;
