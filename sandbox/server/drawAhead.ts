import { setImmediate } from 'node:timers/promises';
import { FIRST_MAP } from '../../src/boot/values';
import { commonSheets } from '../pictures/sheets';
import { piecePaths } from './maps';
import { findResource } from './resources';

/** What every start asks for, in its order. */
export const firstFiles = (): string[] => [
  'start/loadingBg.jpg',
  'start/logo.png',
  'default.thm.json',
  'data/cnfgrp1.json',
  'data/mcmanifest.json',
  'data/maptile.zip',
  ...commonSheets.map((name) => `sheet/${name}.png`),
  `map/${FIRST_MAP}/mini_map.jpg`,
  ...piecePaths(FIRST_MAP),
  'ui/bg/chuangjianjuese3.jpg',
  'ui/portrait/12.png',
  'ui/portrait/22.png',
  'sound/12000.mp3',
];

/** Makes the pictures of the first minute before anybody waits for them; requests are answered in between. */
export async function drawAhead(): Promise<void> {
  for (const file of firstFiles()) {
    await setImmediate();
    await findResource(file);
  }
}
