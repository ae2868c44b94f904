/*
 * Lends out short-lived lists of numbers, with one pool per kind reached through `ins`. `create`
 * takes a free list, or copies the pool's template when there is none, and overwrites all entries,
 * so leftovers of the last user do not show. The count of lent lists must be back at 0 whenever
 * the clock's frame comes, otherwise the pool warns.
 */
import { Clock } from '../../../platform/Clock';
import { single } from '../../../platform/single';
import { type PSColor4F, type PSMatrix4, PSMatrix4_UNIT, type PSQuaternion, type PSVec3, type PSVec4 } from './values';

/**
 * A threshold for the warning; lists above it are kept all the same.
 */
const MAX_FREE = 10;

/** A pool of temporaries, so that particle steps allocate nothing. Release each before returning. */
abstract class PSValueFtry<Value extends number[]> {
  readonly #free: Value[] = [];
  #retained = 0;

  constructor(
    private readonly name: string,
    private readonly fresh: Readonly<Value>,
  ) {
    Clock.ins().alwaysFrame(() => {
      if (this.#retained) console.warn(`${name} retainCount != 0, forget to release?`, this.#retained);
    });
  }

  protected take(): Value {
    // The template is copied, since the borrower will write into the list.
    const value = this.#free.pop() ?? ([...this.fresh] as Value);
    this.#retained++;
    // Counted after the pop: with 12 lists free, taking one warns with 11.
    if (this.#free.length > MAX_FREE) console.warn(`${this.name}.create pool is to large, forget to release?`, this.#free.length);
    return value;
  }
  /**
   * To be called once per loan, and the list not touched afterwards: a list put back twice would
   * be lent to two users at a time.
   */
  release(value: Value): void {
    this.#retained--;
    this.#free.push(value);
  }
  getRetainCount(): number {
    return this.#retained;
  }
}

/** Four numbers of any meaning. */
abstract class FourFtry<Value extends [number, number, number, number]> extends PSValueFtry<Value> {
  create(a: number, b: number, c: number, d: number): Value {
    const value = this.take();
    value[0] = a;
    value[1] = b;
    value[2] = c;
    value[3] = d;
    return value;
  }
}

export class PSVec3Ftry extends PSValueFtry<PSVec3> {
  static ins = single(() => new PSVec3Ftry('PSVec3Ftry', [0, 0, 0]));
  create(x: number, y: number, z: number): PSVec3 {
    const value = this.take();
    value[0] = x;
    value[1] = y;
    value[2] = z;
    return value;
  }
}
export class PSVec4Ftry extends FourFtry<PSVec4> {
  static ins = single(() => new PSVec4Ftry('PSVec4Ftry', [0, 0, 0, 0]));
}
export class PSColor4FFtry extends FourFtry<PSColor4F> {
  static ins = single(() => new PSColor4FFtry('PSColor4FFtry', [0, 0, 0, 0]));
}
export class PSQuaternionFtry extends FourFtry<PSQuaternion> {
  static ins = single(() => new PSQuaternionFtry('PSQuaternionFtry', [0, 0, 0, 1]));
}
export class PSMatrix4Ftry extends PSValueFtry<PSMatrix4> {
  static ins = single(() => new PSMatrix4Ftry('PSMatrix4Ftry', [...PSMatrix4_UNIT]));
  /** The identity. */
  create(): PSMatrix4 {
    const value = this.take();
    for (let i = 0; i < 16; i++) value[i] = PSMatrix4_UNIT[i];
    return value;
  }
}
