/*
 * Opens the footprint preview with skin 1, after playRole has run.
 */
import { Panel_FootprintPreviewUI } from '../../src/ids/panels';
import type { Sample } from '../samples';
import { playRole } from './role';

export const samples: Record<number, Sample> = { [Panel_FootprintPreviewUI]: { data: { skinId: 1 }, prepare: playRole } };
