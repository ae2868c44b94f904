/*
 * Gives the adventure panel its state by playing the tower first and then the expedition, both
 * borrowed from other samples.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../samples';
import { playExpedition } from './expedition';
import { playTower } from './tslx';

function playAdventures(): void {
  playTower();
  playExpedition();
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_AdventureUI]: { prepare: playAdventures },
};
