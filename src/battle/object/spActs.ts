import type { SceneNode } from '../../platform/SceneNode';
import { VectorUtil } from '../../engine/VectorUtil';
import type { SpActRow } from '../SkillActCfg';
import { getCenterPos, type Point } from '../standGrid';
import type { BattleObject } from './BattleObject';
import type { EffectArgs } from './effects';
import { playback } from './playback';

/** One thing that a skill's motion shows, as `SpActRow` has it. */
interface SpAct {
  key: string;
  x: number;
  y: number;
  z: number;
  life: number;
  scale: number;
  scaleTime: number;
  rotation: number;
  skipTime: number;
  /** Turned over: left to right, and upside down. */
  flipX: boolean;
  flipY: boolean;
  speedX: number;
  speedY: number;
}
const origin: Point = { x: 0, y: 0 };
const args = ({ key, x, y, z, life, scale, scaleTime, rotation }: SpAct, at: Point = origin): Required<EffectArgs> => [
  key,
  at.x + x,
  at.y + y,
  z,
  life,
  scale,
  scaleTime,
  rotation,
];

function read(row: SpActRow): SpAct {
  const [, , key, x, y, z, life, scale, scaleTime, rotation, skipTime, flipX, speedX, speedY, flipY] = row as number[];
  const { speed } = playback();
  return {
    key: String(key || ''),
    x,
    y: -y,
    z,
    life,
    scale: scale || 1,
    scaleTime: (scaleTime || 1) * speed,
    rotation,
    skipTime,
    flipX: !!flipX,
    flipY: !!flipY,
    speedX: speedX * speed,
    speedY: speedY * speed,
  };
}

function setMcEffAttr(effect: SceneNode, { scale, flipX, flipY }: SpAct): void {
  effect.scaleX = flipX ? -scale : scale;
  effect.scaleY = flipY ? -scale : scale;
}
function setParticleAttr(effect: SceneNode & { setSkipTime(seconds: number): void }, act: SpAct): void {
  setMcEffAttr(effect, act);
  if (act.skipTime) effect.setSkipTime(act.skipTime);
}

type Play = (who: BattleObject, act: SpAct, targets: readonly BattleObject[]) => void;
const particleAt = (who: BattleObject, act: SpAct, at: Point): void => setParticleAttr(who.getBattleLayer().createParticle(...args(act, at)), act);
const clipAt = (who: BattleObject, act: SpAct, at: Point): void => setMcEffAttr(who.getBattleLayer().createMcEff(...args(act, at)), act);
const enemies = (who: BattleObject): Point => getCenterPos(who.group === 1 ? 2 : 1);

/** By placement. */
const places: Readonly<Record<number, Play>> = {
  1: (who, act) => setParticleAttr(who.createParticle(...args(act)), act),
  2: (_who, act, targets) => targets.forEach((target) => setParticleAttr(target.createParticle(...args(act)), act)),
  3: (who, act, targets) => targets.forEach((target) => particleAt(who, act, target)),
  4: (who, act) => particleAt(who, act, enemies(who)),
  5: (who, act) => particleAt(who, act, who),
  6: (who, act) => setParticleAttr(who.getBattleLayer().createFlightParticle(...args(act, who), act.speedX, act.speedY), act),
  7: (who, act, targets) => targets.forEach((target) => flyTo(who, act, target)),
  8: (who, act) => clipAt(who, act, enemies(who)),
  9: (who, act) => clipAt(who, act, who),
  10: (_who, act, targets) => targets.forEach((target) => setMcEffAttr(target.createMcEff(...args(act)), act)),
};
/** Placements whose effect is a movie clip; all others are particle systems. */
export const clipPlaces: readonly number[] = [8, 9, 10];

/** From the fighter to the middle of its target, within the life of the effect. */
function flyTo(who: BattleObject, act: SpAct, target: BattleObject): void {
  const x = who.x + act.x;
  const y = who.y + act.y;
  const dx = target.x - x;
  const dy = target.y - target.getHeight() / 2 - y;
  const time = Math.abs(act.life) / act.scaleTime || 1;
  const effect = who
    .getBattleLayer()
    .createFlightParticle(...args({ ...act, life: Math.abs(act.life), rotation: VectorUtil.calcDegree(dx, dy) }, who), dx / time, dy / time);
  effect.scaleX = effect.scaleY = act.scale;
  if (act.skipTime) effect.setSkipTime(act.skipTime);
}

/** Shows what a row asks for; without a key it is nothing. */
export function playSpAct(who: BattleObject, row: SpActRow, targets: readonly BattleObject[]): void {
  if (row[2]) places[Number(row[1])]?.(who, read(row), targets);
}
