import { vi } from 'vitest';

/** What a sweep finds: each fault once, in one line that begins with who has it. */
export class Faults {
  /** What was going on each time, by the line of the fault. */
  readonly #found = new Map<string, Set<string>>();
  #who = '';
  #during = '';

  add(what: string): void {
    const line = `${this.#who}: ${what}`;
    this.#found.set(line, (this.#found.get(line) ?? new Set()).add(this.#during));
  }
  /** What `run` throws or logs as an error is a fault of `who`. */
  watch(who: string, run: () => void): void {
    this.#who = who;
    const errors = vi.spyOn(console, 'error').mockImplementation((...args) => this.#logged(args));
    this.during('', run);
    errors.mockRestore();
  }
  /** Part of what is watched; the fault's line names it. */
  during(what: string, run: () => void): void {
    const before = this.#during;
    this.#during = what;
    try {
      run();
    } catch (error) {
      this.#logged([error]);
    }
    this.#during = before;
  }
  #logged(args: unknown[]): void {
    const error = args.find((arg) => arg instanceof Error);
    const text = error ? `${error.name}: ${error.message}` : args.join(' ');
    const own = placesOf(error).filter((place) => !/^(src\/platform|testing)\//.test(place));
    this.add([text.replaceAll('\n', ' ').slice(0, 200), ...own.slice(0, 2)].join(' @ '));
  }

  get any(): boolean {
    return this.#found.size > 0;
  }
  /** Ends the test with all that was found. */
  expectNone(): void {
    if (!this.#found.size) return;
    const lines = [...this.#found].map(([line, during]) => `${line}${nameSome([...during].filter(Boolean))}`);
    const error = new Error(['what the sweep found:', ...lines].join('\n'));
    error.stack = error.message; // where this was called says nothing
    throw error;
  }
}
const nameSome = (cases: string[]): string => (cases.length ? ` (${cases.slice(0, 3).join('; ')}${cases.length > 3 ? ' ...' : ''})` : '');
/** "src/pet/PetUI.ts:12", the innermost first. */
export const placesOf = (error: Error | undefined): string[] => error?.stack?.match(/\b(src|sandbox|testing)\/[\w/]+\.ts:\d+/g) ?? [];
