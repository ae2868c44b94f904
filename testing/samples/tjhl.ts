import { Panel_TjhlActivityUI } from '../../src/ids/panels';
import { runActivities } from '../activities';
import type { Sample } from '../samples';
import { playRole } from './role';

function playTjhl(): void {
  playRole();
  runActivities(...Array.from({ length: 8 }, (_, i) => 6018 + i));
}
export const samples: Record<number, Sample> = { [Panel_TjhlActivityUI]: { prepare: playTjhl } };
