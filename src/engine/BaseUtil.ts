/** Calls a callback that may be absent and may come with a receiver. */
export function callFunc<Arg>(thisObj: unknown, fn: ((arg: Arg) => void) | null | undefined, arg?: Arg): void {
  if (fn) fn.call(thisObj ?? undefined, arg as Arg);
}
