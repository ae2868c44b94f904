import { Group, Image, type ProgressBar } from '../platform/ui/controls';
import type { SceneNode } from '../platform/SceneNode';
import { setGrey } from './uiTouch';

/** At the cap the bar is full and has no numbers. */
export function maxProgress(bar: ProgressBar | undefined, isMax: boolean): void {
  if (!bar) return;
  if (isMax) bar.value = bar.maximum = Math.max(bar.maximum, 1);
  if (bar.labelDisplay) bar.labelDisplay.visible = !isMax;
}

/** The pictures of a star row, from left to right. */
function starsOf(comp: SceneNode): Image[] {
  const stars = comp.children.flatMap((child) => (child instanceof Image ? [child] : child instanceof Group ? starsOf(child) : []));
  return stars.sort((a, b) => a.x - b.x);
}
/** Lights the first stars of a row. */
export function refreshStarComp(comp: SceneNode | undefined, stars: number): void {
  if (comp) starsOf(comp).forEach((star, i) => setGrey(star, i >= stars));
}
export const refreshAwakeStarComp = refreshStarComp;
export const refreshKingFightStarComp1 = refreshStarComp;

/** Only as many places as the rank has are shown. */
export function refreshFlyUpFightStarComp(comp: SceneNode | undefined, stars: number, places: number): void {
  if (!comp) return;
  refreshStarComp(comp, stars);
  starsOf(comp).forEach((star, i) => (star.visible = i < places));
}
export const refreshKingFightStarComp = refreshFlyUpFightStarComp;
