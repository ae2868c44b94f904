/*
 * The empty sample opens the arena panel without data or prepared state.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../samples';

export const samples: Record<number, Sample> = { [Panel.Panel_ArenaUI]: {} };
