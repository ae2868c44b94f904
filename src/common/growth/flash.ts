import type { SceneNode } from '../../platform/SceneNode';
import { addParticleToGrp } from '../uiEffect';
import { stageTween } from '../uiMotion';

const RAISED = 'UI_112';

/** Particles that play once over the cell and leave it again; a new flash takes the place of the last one. */
export function flash(cell: SceneNode, key = RAISED): void {
  const particles = addParticleToGrp(cell, key, 0, 0, key);
  particles.setCycle(false);
  stageTween(particles)
    .wait(particles.getCycleTotalTime() * 1000)
    .call(() => particles.removeSelf());
}
