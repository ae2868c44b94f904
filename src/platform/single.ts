import { withProps } from './withProps';

const made = new Set<{ forget(): void; empty(): void }>();

function keep<T extends object>(make: () => T, emptied: (it: T) => T | undefined): () => T {
  let it: T | undefined;
  made.add({ forget: () => (it = undefined), empty: () => (it &&= emptied(it)) });
  return () => (it ??= make());
}

/** One object for the whole run, made on first use. */
export const single = <T extends object>(make: () => T): (() => T) => keep(make, (it) => it);
/** The same for one that holds server state: a new log-in empties it. */
export const singleState = <T extends { clear(): void }>(make: () => T): (() => T) => keep(make, (it) => (it.clear(), it));
/** For server state without a `clear`: a new log-in gets a new object, so nothing that outlives a log-in may keep it. */
export const singlePerLogin = <T extends object>(make: () => T): (() => T) => keep(make, () => undefined);
export const emptyServerState = (): void => made.forEach((one) => one.empty());
const login = singlePerLogin(() => ({}));
/** For what a push or a log-in puts off: it no longer runs once that log-in has ended. */
export function forThisLogin(run: () => void): () => void {
  const mine = login();
  return () => {
    if (mine === login()) run();
  };
}
/** For tests: the next `ins()` makes a new object. */
export const forgetAll = (): void => made.forEach((one) => one.forget());

/** For a class of static flags and settings: `forgetAll` gives them their first values back. */
export function keepStatics(cls: object): void {
  made.add({ forget: resetter(cls), empty: () => {} });
}
const forOtherRole = new Set<() => void>();
/** Runs before another role enters the world; the same one may come back after a lost line. Called once, while a module loads. */
export const onOtherRole = (run: () => void): void => void forOtherRole.add(run);
/** For static flags about what one role has seen or done: another role finds their first values, a reconnect keeps them. */
export function keepStaticsOfRole(cls: object): void {
  keepStatics(cls);
  onOtherRole(resetter(cls));
}
/** What the player has chosen for one role: a lost line keeps it, another role gets a new object. */
export function singlePerRole<T extends object>(make: () => T): () => T {
  let it: T | undefined;
  const forget = (): void => void (it = undefined);
  made.add({ forget, empty: () => {} });
  onOtherRole(forget);
  return () => (it ??= make());
}
export const startOtherRole = (): void => forOtherRole.forEach((run) => run());

function resetter(cls: object): () => void {
  const first = { ...cls };
  return () => void withProps(cls, first);
}
