/*
 * Maps the keys of emitter definitions to setter calls. Box, circle, line and sphere have tables
 * for their shape and fall back to the shared table, which logs what it does not know either. The
 * shape keys carry the name of the shape in front, which keeps them apart from shared ones such as
 * `angle` and `direction`. Keys take effect in the order of the definition, which matters where
 * two of them set the same thing.
 */
import type { Erased } from '../../../platform/untyped';
import type { PSEmitter } from '../emitters/PSEmitter';
import type { PSEmitterBox } from '../emitters/PSEmitterBox';
import type { PSEmitterCircle } from '../emitters/PSEmitterCircle';
import type { PSEmitterLine } from '../emitters/PSEmitterLine';
import type { PSEmitterSphere } from '../emitters/PSEmitterSphere';
import { type AttrParser, attrParser, dynamic, unknownKey } from './attrs';

export const parseEmitterBaseAttr = attrParser<PSEmitter>(
  {
    name: (it, name) => it.setName(name),
    enable: (it, flag) => {
      it.setEnable(flag);
      it.setOriEnable(flag);
    },
    // One list for both: [1, 3] calls `setCycleTime(1, 3)`.
    cycleTime: (it, [start, end]) => it.setCycleTime(start, end),
    startTime: (it, seconds) => it.setStartTime(seconds),
    endTime: (it, seconds) => it.setEndTime(seconds),
    emissionRate: (it, rate) => it.setEmissionRate(rate),
    forceEmit: (it, flag) => it.setForceEmit(flag),
    liveForever: (it, flag) => it.setLiveForever(flag),
    cycle: (it, flag) => it.setCycle(flag),
    liveTime: dynamic((it, seconds) => it.setDynLiveTime(seconds)),
    angle: dynamic((it, degrees) => it.setDynAngle(degrees)),
    width: dynamic((it, width) => it.setDynWidth(width)),
    height: dynamic((it, height) => it.setDynHeight(height)),
    depth: dynamic((it, depth) => it.setDynDepth(depth)),
    // large particles are fast ones too, unless a velocity follows
    size: dynamic((it, size) => {
      // One attribute object serves both. The order of the keys decides: velocity 100 followed by
      // size 20 ends with velocity 20, the other way round with 100.
      it.setDynSize(size);
      it.setDynVelocity(size);
    }),
    velocity: dynamic((it, velocity) => it.setDynVelocity(velocity)),
    position: (it, position) => it.setPosition(position),
    direction: (it, direction) => it.setDirection(direction),
    startColor: (it, color) => it.setStartColor(color),
    endColor: (it, color) => it.setEndColor(color),
    // Names the emitter to send out: it has to equal the `name` of an emitter in the unit.
    emittedName: (it, name) => it.setEmittedName(name),
  },
  unknownKey('PSParserJson.parseEmitterBaseAttr invalid attrType'),
);

export const parseEmitterCircleAttr = attrParser<PSEmitterCircle>(
  {
    circleRandom: (it, flag) => it.setRandom(flag),
    circleStep: (it, degrees) => it.setStep(degrees),
    circleXRadius: (it, radius) => it.setXRadius(radius),
    circleZRadius: (it, radius) => it.setZRadius(radius),
    circleXWidth: (it, width) => it.setXWidth(width),
    circleZWidth: (it, width) => it.setZWidth(width),
    // Not the shared `angle`: this one takes a plain value, that one an object with `type` and
    // `value`.
    circleAngle: (it, degrees) => it.setCircleAngle(degrees),
    circleAutoDirection: (it, flag) => it.setAutoDirection(flag),
    circleFanStartAngle: (it, degrees) => it.setFanStartAngle(degrees),
    circleFanEndAngle: (it, degrees) => it.setFanEndAngle(degrees),
  },
  parseEmitterBaseAttr,
);
/**
 * `boxSize` and the three lengths have setters of their own; if a definition mixes them, they are
 * called in its order.
 */
export const parseEmitterBoxAttr = attrParser<PSEmitterBox>(
  {
    boxSize: (it, size) => it.setBoxSize(size),
    boxWidth: (it, width) => it.setBoxWidth(width),
    boxHeight: (it, height) => it.setBoxHeight(height),
    boxDepth: (it, depth) => it.setBoxDepth(depth),
    boxDirection: (it, direction) => it.setBoxDir(direction),
    boxUp: (it, up) => it.setBoxUp(up),
  },
  parseEmitterBaseAttr,
);
export const parseEmitterLineAttr = attrParser<PSEmitterLine>(
  {
    lineStartPoint: (it, point) => it.setStartPoint(point),
    lineDirection: (it, line) => it.setLineDir(line),
    lineRandomized: (it, flag) => it.setRandomized(flag),
    lineIncrement: (it, step) => it.setIncrement(step),
  },
  parseEmitterBaseAttr,
);
/**
 * For `sphereRadius` this table answers; `emissionRate` is not in it and goes on to the shared
 * one.
 */
export const parseEmitterSphereAttr = attrParser<PSEmitterSphere>(
  {
    sphereRadius: (it, radius) => it.setRadius(radius),
    sphereAutoDirection: (it, flag) => it.setAutoDir(flag),
  },
  parseEmitterBaseAttr,
);

/** Those of the shapes by type; a point has no keys of its own. */
export const emitterParsers: ReadonlyMap<string, AttrParser<Erased>> = new Map<string, AttrParser<Erased>>([
  ['Box', parseEmitterBoxAttr],
  ['Circle', parseEmitterCircleAttr],
  ['Line', parseEmitterLineAttr],
  ['Sphere', parseEmitterSphereAttr],
]);
