import { createEmitter } from './components';
import type { PSEmitter } from './emitters/PSEmitter';
import type { PSUnit } from './PSUnit';

/** Copies of those emitters of a unit that others send out as particles. */
export class EmittedEmitters {
  readonly active: PSEmitter[] = [];
  /** All that were made, by the name of their model. */
  #copies: Map<string, PSEmitter[]> | null = null;
  readonly #free = new Map<string, PSEmitter[]>();

  constructor(private readonly unit: PSUnit) {}

  /** Makes those that are still missing; the models have equal shares in the quota. */
  prepare(emitters: readonly PSEmitter[], quota: number): void {
    this.#copies ??= findModels(emitters);
    let made = 0;
    for (const copies of this.#copies.values()) made += copies.length;
    if (!this.#copies.size || made >= quota) return;
    const share = quota / this.#copies.size;
    for (const [name, copies] of this.#copies) {
      const model = this.unit.getEmitterByName(name);
      while (model && copies.length < share) copies.push(this.#copy(model));
    }
  }
  #copy(model: PSEmitter): PSEmitter {
    const copy = createEmitter(model.getEmitterType(), this.unit)!;
    model.copy(copy);
    this.#putBack(copy);
    return copy;
  }
  #putBack(copy: PSEmitter): void {
    const free = this.#free.get(copy.getName());
    if (free) free.push(copy);
    else this.#free.set(copy.getName(), [copy]);
  }

  findFree(name: string): PSEmitter[] | undefined {
    return this.#free.get(name);
  }
  /** Its life as a particle has ended. */
  retire(copy: PSEmitter): void {
    copy.reset();
    this.#putBack(copy);
    this.remove(copy);
  }
  remove(copy: PSEmitter): void {
    const at = this.active.indexOf(copy);
    if (at >= 0) this.active.splice(at, 1);
  }
}

/** An emitter that another one names never emits by itself. */
function findModels(emitters: readonly PSEmitter[]): Map<string, PSEmitter[]> {
  const names = new Map<string, PSEmitter[]>();
  for (const emitter of emitters) {
    const name = emitter.getName();
    if (emitter.getEmittedName()) names.set(emitter.getEmittedName(), []);
    emitter.setEmitted(!!name && emitters.some((other) => other !== emitter && other.getEmittedName() === name));
  }
  return names;
}
