/*
 * Builds a particle system from its definition. `parse` walks the keys of the system, whose
 * `Units` lead to `parseUnit`, and from there to emitters, affectors and the renderer. Each level
 * first creates its object and then feeds it key by key to a table of setters; keys that no table
 * has are logged and passed over. The tables are constants below the functions that use them,
 * which works because nothing is parsed while the module loads.
 */
import { withProps } from '../../../platform/withProps';
import { PSParticleSystem } from '../PSParticleSystem';
import type { PSRendererBillboard } from '../PSRendererBillboard';
import type { PSUnit } from '../PSUnit';
import { affectorParsers } from './affectorAttrs';
import { type AttrParser, attrParser, unknownKey } from './attrs';
import { emitterParsers, parseEmitterBaseAttr } from './emitterAttrs';

export * from './affectorAttrs';
export * from './emitterAttrs';

/** An emitter, an affector or a renderer, as definition files have it. */
interface PartDefinition {
  type: string;
  [key: string]: unknown;
}
interface UnitDefinition {
  Renderer?: PartDefinition & { textureName?: string };
  Emitters?: PartDefinition[];
  Affectors?: PartDefinition[];
  [key: string]: unknown;
}
export interface PSDefinition {
  Units?: UnitDefinition[];
  [key: string]: unknown;
}

/** Keys count in the order in which they stand: an emitter works as long as the cycle that is known when it comes. */
export function parse(definition: PSDefinition | undefined): PSParticleSystem {
  const system = new PSParticleSystem();
  // Without a definition the system stays as its constructor made it.
  parseKeys(system, definition ?? {}, parseSystemAttr);
  return system;
}
export function parseUnit(system: PSParticleSystem, definition: UnitDefinition): void {
  parseKeys(system.createUnit(), definition, parseUnitAttr);
}
export function parseEmitter(unit: PSUnit, definition: PartDefinition): void {
  // A type without a table of its own, such as Point, gets the keys that all emitters share.
  parsePart(unit.createEmitter(definition.type), definition, emitterParsers.get(definition.type) ?? parseEmitterBaseAttr);
}
export function parseAffector(unit: PSUnit, definition: PartDefinition): void {
  // The table may be missing for an unknown type, as `parsePart` does not use it when there is no
  // affector. A type that `createAffector` does know needs its entry in `affectorParsers`.
  parsePart(unit.createAffector(definition.type), definition, affectorParsers.get(definition.type)!);
}
export function parseRenderer(unit: PSUnit, definition: PartDefinition): void {
  parsePart(unit.createRenderer(definition.type) as PSRendererBillboard | null, definition, parseRendererAttr);
}

function parseKeys<Part>(part: Part, definition: object, parser: AttrParser<Part>): void {
  for (const [key, value] of Object.entries(definition)) parser(part, key, value);
}
/** A type that is unknown makes no part. */
function parsePart<Part>(part: Part | null, definition: PartDefinition, parser: AttrParser<Part>): void {
  // `type` has already chosen the part, and no table has it, so passing it on would log it as
  // invalid.
  if (part) for (const [key, value] of Object.entries(definition)) if (key !== 'type') parser(part, key, value);
}

const parseSystemAttr = attrParser<PSParticleSystem>(
  {
    // A value that is no list, such as 7, throws here.
    Units: (it, units: UnitDefinition[]) => units.forEach((unit) => parseUnit(it, unit)),
    cycle: (it, flag) => {
      // Kept twice: `setCycle` changes the running value, `oriCycle` holds the defined one, to
      // which a system from the pool returns.
      it.oriCycle = flag;
      it.setCycle(flag);
    },
    cycleTotalTime: (it, seconds) => it.setCycleTotalTime(seconds),
    bound: (it, bound) => it.setBound(bound),
    // A pair: [2, 3] gives `scaleX` 2 and `scaleY` 3, now and as the original.
    scale: (it, [x, y]) => withProps(it, { scaleX: x, scaleY: y, oriScaleX: x, oriScaleY: y }),
    scaleTime: (it, factor) => {
      it.oriScaleTime = factor;
      it.setScaleTime(factor);
    },
    scaleSpeed: (it, value) => it.setScaleSpeed(value),
  },
  unknownKey('PSParserJson.parse invalid key'),
);

const parseUnitAttr = attrParser<PSUnit>(
  {
    Renderer: parseRenderer,
    Emitters: (it, emitters: PartDefinition[]) => emitters.forEach((emitter) => parseEmitter(it, emitter)),
    Affectors: (it, affectors: PartDefinition[]) => affectors.forEach((affector) => parseAffector(it, affector)),
    name: (it, name) => it.setName(name),
    enable: (it, flag) => {
      it.setEnable(flag);
      it.setOriEnable(flag);
    },
    axis: (it, axis) => it.setAxis(axis),
    angle: (it, degrees) => it.setAngle(degrees),
    particleQuota: (it, count) => it.setParticleQuota(count),
    emitterQuota: (it, count) => it.setEmitterQuota(count),
    defWidth: (it, width) => it.setDefaultWidth(width),
    defHeight: (it, height) => it.setDefaultHeight(height),
    defDepth: (it, depth) => it.setDefaultDepth(depth),
    position: (it, position) => it.setPosition(position),
    local: (it, flag) => it.setLocal(flag),
  },
  unknownKey('PSParserJson.parseUnit invalid key'),
);

const parseRendererAttr = attrParser<PSRendererBillboard>(
  {
    textureName: (it, name) => it.setTextureName(name),
    materialType: (it, type) => it.setMatType(type),
    enhanceAlpha: (it, alpha) => it.setEnhanceAlpha(alpha),
    originType: (it, origin) => it.setOriginType(origin),
    billboardType: (it, type) => it.setBillboardType(type),
  },
  unknownKey('PSParserJson.parseRenderer invalid key'),
);
