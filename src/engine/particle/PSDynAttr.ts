import { randInRangeFloat } from './math/random';

export enum PSDynAttrType {
  FIXED = 1,
  RANDOM = 2,
  CURVED = 3,
}

/** A setting that may change. Times are shares of a life or of a cycle, from 0 to 1. */
export interface PSDynAttr {
  getType(): PSDynAttrType;
  getValue(time: number): number;
  getMaxValue(): number;
  getMinValue(): number;
  cloneSelf(): PSDynAttr;
}

export class PSDynAttrFixed implements PSDynAttr {
  constructor(private readonly value = 0) {}

  getType(): PSDynAttrType {
    return PSDynAttrType.FIXED;
  }
  getValue(): number {
    return this.value;
  }
  getMaxValue(): number {
    return this.value;
  }
  getMinValue(): number {
    return this.value;
  }
  cloneSelf(): PSDynAttrFixed {
    return new PSDynAttrFixed(this.value);
  }
}

/** A new random value at every call. */
export class PSDynAttrRandom implements PSDynAttr {
  constructor(private readonly range: readonly [min: number, max: number]) {}

  getType(): PSDynAttrType {
    return PSDynAttrType.RANDOM;
  }
  getValue(): number {
    const { range } = this;
    return range[0] === range[1] ? range[0] : randInRangeFloat(range[0], range[1]);
  }
  getMaxValue(): number {
    return this.range[1];
  }
  getMinValue(): number {
    return this.range[0];
  }
  cloneSelf(): PSDynAttrRandom {
    return new PSDynAttrRandom([...this.range]);
  }
}

/** Straight lines between points, given as time, value, time, value ... in any order. */
export class PSDynAttrCurved implements PSDynAttr {
  readonly #times: number[] = [];
  readonly #values: number[] = [];
  readonly #max: number;
  readonly #min: number;
  /** Where the last look-up stopped: times mostly rise. */
  #next = 0;
  #lastTime = -Infinity;

  constructor(private readonly source: readonly number[]) {
    const points = Array.from({ length: source.length >> 1 }, (_, i) => [source[i * 2], source[i * 2 + 1]]);
    for (const [time, value] of points.sort((a, b) => a[0] - b[0])) {
      this.#times.push(time);
      this.#values.push(value);
    }
    this.#max = points.length ? Math.max(...this.#values) : 0;
    this.#min = points.length ? Math.min(...this.#values) : 0;
  }

  getType(): PSDynAttrType {
    return PSDynAttrType.CURVED;
  }
  /** Before the first point the first line goes on, after the last one its value stays. */
  getValue(time: number): number {
    const times = this.#times;
    const values = this.#values;
    const next = this.#findNext(time);
    if (next === times.length || times.length === 1) return values.at(-1) ?? 0;
    const end = next || 1;
    const start = end - 1;
    const span = times[end] - times[start];
    return span ? values[start] + ((values[end] - values[start]) * (time - times[start])) / span : values[start];
  }
  /** The first point that is later. */
  #findNext(time: number): number {
    let next = time > this.#lastTime ? this.#next : 0;
    while (next < this.#times.length && this.#times[next] <= time) next++;
    this.#lastTime = time;
    return (this.#next = next);
  }
  getMaxValue(): number {
    return this.#max;
  }
  getMinValue(): number {
    return this.#min;
  }
  cloneSelf(): PSDynAttrCurved {
    return new PSDynAttrCurved([...this.source]);
  }
}

/** The caller gives the default for an unset attribute. */
export const calcDynAttr = (attribute: PSDynAttr | null, time: number, unset: number): number => (attribute ? attribute.getValue(time) : unset);

/** As the definitions of particles have it; nothing for a type that is unknown. */
export function createDynAttr(type: string, value: unknown): PSDynAttr | null {
  if (type === 'fixed') return new PSDynAttrFixed(value as number);
  if (type === 'random') return new PSDynAttrRandom(value as [number, number]);
  return type === 'curved' ? new PSDynAttrCurved(value as number[]) : null;
}
