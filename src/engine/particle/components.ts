/*
 * Builds the parts of a unit from type names. Three maps pair names with classes, and `maker`
 * turns each map into a function that looks the name up and constructs the class with the unit
 * alone, so an affector has its defaults until its setters are called. An unknown name gives null,
 * which callers must expect.
 */
import { PSAffectorColor } from './affectors/PSAffectorColor';
import { PSAffectorDeflector } from './affectors/PSAffectorDeflector';
import { PSAffectorElasticity } from './affectors/PSAffectorElasticity';
import { PSAffectorLinearForce } from './affectors/PSAffectorLinearForce';
import { PSAffectorRandomiser } from './affectors/PSAffectorRandomiser';
import { PSAffectorRotation } from './affectors/PSAffectorRotation';
import { PSAffectorScale } from './affectors/PSAffectorScale';
import { PSAffectorSpline } from './affectors/PSAffectorSpline';
import { PSAffectorSuction } from './affectors/PSAffectorSuction';
import { PSAffectorTexAnim } from './affectors/PSAffectorTexAnim';
import { PSAffectorVortex } from './affectors/PSAffectorVortex';
import type { PSAffector } from './affectors/PSAffector';
import type { PSEmitter } from './emitters/PSEmitter';
import { PSEmitterBox } from './emitters/PSEmitterBox';
import { PSEmitterCircle } from './emitters/PSEmitterCircle';
import { PSEmitterLine } from './emitters/PSEmitterLine';
import { PSEmitterPoint } from './emitters/PSEmitterPoint';
import { PSEmitterSphere } from './emitters/PSEmitterSphere';
import type { PSRenderer } from './PSRenderer';
import { PSRendererBillboard } from './PSRendererBillboard';
import type { PSUnit } from './PSUnit';

type Kinds<Part> = ReadonlyMap<string, new (unit: PSUnit) => Part>;
/**
 * A Map finds just the names listed, while a lookup in a plain object would also answer to
 * inherited ones such as `toString`.
 */
const kinds = <Part>(classes: Record<string, new (unit: PSUnit) => Part>): Kinds<Part> => new Map(Object.entries(classes));

const emitters = kinds<PSEmitter>({
  Point: PSEmitterPoint,
  Line: PSEmitterLine,
  Box: PSEmitterBox,
  Circle: PSEmitterCircle,
  Sphere: PSEmitterSphere,
});
/**
 * The keys are what callers pass as the type, matched exactly, case included. They are independent
 * of the class names: a class can be renamed without harm, but a changed key no longer matches the
 * definitions that use it.
 */
const affectors = kinds<PSAffector>({
  Rotation: PSAffectorRotation,
  Scale: PSAffectorScale,
  Elasticity: PSAffectorElasticity,
  Randomiser: PSAffectorRandomiser,
  LinearForce: PSAffectorLinearForce,
  Deflector: PSAffectorDeflector,
  Suction: PSAffectorSuction,
  Vortex: PSAffectorVortex,
  Color: PSAffectorColor,
  TexAnim: PSAffectorTexAnim,
  Spline: PSAffectorSpline,
});
const renderers = kinds<PSRenderer>({ Billboard: PSRendererBillboard });

/**
 * Binds the map first, so that the function it returns needs only the type and the unit.
 */
const maker =
  <Part>(classes: Kinds<Part>) =>
  (type: string, unit: PSUnit): Part | null => {
    const Kind = classes.get(type);
    return Kind ? new Kind(unit) : null;
  };

// parts of a unit by the type that definitions name; nothing for others
export const createEmitter = maker(emitters);
export const createAffector = maker(affectors);
export const createRenderer = maker(renderers);
