/*
 * Maps the keys of affector definitions to setter calls, with one table per kind. A key is looked
 * up in the table of its kind, then in the shared one, and is logged if neither has it.
 * `affectorParsers` finds the table by the name of the type. Plain setters get the value as it
 * stands in the definition; those wrapped in `dynamic` expect an object with `type` and `value`,
 * and are called with the attribute made from it.
 */
import type { Erased } from '../../../platform/untyped';
import type { PSAffector } from '../affectors/PSAffector';
import type { PSAffectorColor } from '../affectors/PSAffectorColor';
import type { PSAffectorDeflector } from '../affectors/PSAffectorDeflector';
import type { PSAffectorElasticity } from '../affectors/PSAffectorElasticity';
import type { PSAffectorLinearForce } from '../affectors/PSAffectorLinearForce';
import type { PSAffectorRandomiser } from '../affectors/PSAffectorRandomiser';
import type { PSAffectorRotation } from '../affectors/PSAffectorRotation';
import type { PSAffectorScale } from '../affectors/PSAffectorScale';
import type { PSAffectorSpline } from '../affectors/PSAffectorSpline';
import type { PSAffectorSuction } from '../affectors/PSAffectorSuction';
import type { PSAffectorTexAnim } from '../affectors/PSAffectorTexAnim';
import type { PSAffectorVortex } from '../affectors/PSAffectorVortex';
import { type AttrParser, attrParser, dynamic, type Setter, unknownKey } from './attrs';

/**
 * The last stop for all kinds: `startTime` in a Color affector is not in the colour table and ends
 * up here.
 */
export const parseAffectorBaseAttr = attrParser<PSAffector>(
  {
    name: (it, name) => it.setName(name),
    // The flag is stored as the current state and as the original one.
    enable: (it, flag) => {
      it.setEnable(flag);
      it.setOriEnable(flag);
    },
    startTime: (it, share) => it.setStartTime(share),
    endTime: (it, share) => it.setEndTime(share),
    excludedEmitters: (it, names: string[]) => names.forEach((name) => it.addExcludeEmitter(name)),
  },
  unknownKey('PSParserJson.parseAffectorBaseAttr invalid attrType'),
);
/**
 * A key in `setters` comes before a shared one of the same name, so a new key called `enable`
 * would hide both calls made above.
 */
const affectorParser = <Affector extends PSAffector>(setters: Record<string, Setter<Affector>>): AttrParser<Affector> =>
  attrParser(setters, parseAffectorBaseAttr);

export const parseAffectorTexAnimAttr = affectorParser<PSAffectorTexAnim>({
  timeStep: (it, seconds) => it.setTimeStep(seconds),
  col: (it, count) => it.setCol(count),
  row: (it, count) => it.setRow(count),
  // Writes the same setting as `cycle`, so the later of the two keys wins. Just the number 1 turns
  // it on; 0, 2 or the text '1' turn it off.
  animType: (it, type) => it.setCycle(type === 1),
  cycle: (it, flag) => it.setCycle(flag),
  forward: (it, flag) => it.setForward(flag),
  startFrame: (it, frame) => it.setStartFrame(frame),
  randomStart: (it, flag) => it.setRandomStart(flag),
});
export const parseAffectorRandomiserAttr = affectorParser<PSAffectorRandomiser>({
  randomDirection: (it, flag) => it.setRandomDirection(flag),
  maxDeviation: (it, deviation) => it.setMaxDeviation(deviation),
  maxDeviationX: (it, x) => it.setMaxDeviationX(x),
  maxDeviationY: (it, y) => it.setMaxDeviationY(y),
  maxDeviationZ: (it, z) => it.setMaxDeviationZ(z),
  randomRange: (it, range) => it.setRandomRange(range),
});
/**
 * A curve is a flat list of times and values: `{ type: 'curved', value: [0, 0, 1, 10] }` gives 5
 * at time 0.5. With a type that is unknown the scale stays as it was.
 */
export const parseAffectorScaleAttr = affectorParser<PSAffectorScale>({
  scaleX: dynamic((it, scale) => it.setDynScaleX(scale)),
  scaleY: dynamic((it, scale) => it.setDynScaleY(scale)),
  scaleZ: dynamic((it, scale) => it.setDynScaleZ(scale)),
  scaleSize: dynamic((it, scale) => it.setDynScaleSize(scale)),
  fixed: (it, flag) => it.setFixed(flag),
});
export const parseAffectorRotationAttr = affectorParser<PSAffectorRotation>({
  startAngle: dynamic((it, degrees) => it.setDynStartAngle(degrees)),
  speed: dynamic((it, speed) => it.setDynSpeed(speed)),
});
/**
 * These are plain numbers throughout; an object with `type` and `value` would reach the setters as
 * it is.
 */
export const parseAffectorElasticityAttr = affectorParser<PSAffectorElasticity>({
  distanceFactor: (it, factor) => it.setDistanceFactor(factor),
  reverseLimit: (it, speed) => it.setReverseLimit(speed),
  reverseFactor: (it, factor) => it.setReverseFactor(factor),
  timeStart: (it, seconds) => it.setTimeStart(seconds),
  offsetRadius: (it, radius) => it.setOffsetRadius(radius),
});
/**
 * Point and normal go on as the lists that were read, neither copied nor brought to length 1 here.
 */
export const parseAffectorDeflectorAttr = affectorParser<PSAffectorDeflector>({
  planePoint: (it, point) => it.setPlanePoint(point),
  planeNormal: (it, normal) => it.setPlaneNormal(normal),
  bounce: dynamic((it, bounce) => it.setDynBounce(bounce)),
});
export const parseAffectorSuctionAttr = affectorParser<PSAffectorSuction>({
  suctionPosition: (it, position) => it.setSuctionPos(position),
  suction: dynamic((it, suction) => it.setDynSuction(suction)),
  suctionType: (it, type) => it.setSuctionType(type),
  collideVisible: (it, flag) => it.setCollideVisible(flag),
});
export const parseAffectorLinearForceAttr = affectorParser<PSAffectorLinearForce>({
  force: (it, force) => it.setForce(force),
});
/**
 * The parts are independent: with just `alpha` given, the setters of red, green and blue are not
 * called.
 */
export const parseAffectorColorAttr = affectorParser<PSAffectorColor>({
  red: dynamic((it, red) => it.setDynRed(red)),
  green: dynamic((it, green) => it.setDynGreen(green)),
  blue: dynamic((it, blue) => it.setDynBlue(blue)),
  alpha: dynamic((it, alpha) => it.setDynAlpha(alpha)),
});
/**
 * `speed` is also a key of Rotation; as each kind has its own table, the two do not meet.
 */
export const parseAffectorVortexAttr = affectorParser<PSAffectorVortex>({
  center: (it, center) => it.setCenter(center),
  axis: (it, axis) => it.setAxis(axis),
  speed: dynamic((it, speed) => it.setDynSpeed(speed)),
});
export const parseAffectorSplineAttr = affectorParser<PSAffectorSpline>({
  points: (it, points) => it.setPoints(points),
});

/** By type. */
export const affectorParsers: ReadonlyMap<string, AttrParser<Erased>> = new Map<string, AttrParser<Erased>>([
  ['TexAnim', parseAffectorTexAnimAttr],
  ['Randomiser', parseAffectorRandomiserAttr],
  ['Scale', parseAffectorScaleAttr],
  ['Rotation', parseAffectorRotationAttr],
  ['Elasticity', parseAffectorElasticityAttr],
  ['Deflector', parseAffectorDeflectorAttr],
  ['Suction', parseAffectorSuctionAttr],
  ['LinearForce', parseAffectorLinearForceAttr],
  ['Color', parseAffectorColorAttr],
  ['Vortex', parseAffectorVortexAttr],
  ['Spline', parseAffectorSplineAttr],
]);
