import { single } from './single';

const state = single(() => ({ isWatched: false, told: new Set<string>() }));

/** From now on the log names what the game's data lacks. */
export const watchLacks = (): void => void (state().isWatched = true);

/** Once for each name: "no table pet_star". */
export function tellLack(what: string, name: string): void {
  const text = `no ${what} ${name}`;
  if (!state().isWatched || state().told.has(text)) return;
  state().told.add(text);
  console.warn(text);
}
