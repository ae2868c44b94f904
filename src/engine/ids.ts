/**
 * Ids of roles, guilds and the like carry their server's number, so they can pass 2^53. Such a value arrives as its
 * digits, whatever its type says: compare with `sameId`, use `String(id)` as a key, and send it back as it came.
 */
export const sameId = (a: number | string | null | undefined, b: number | string | null | undefined): boolean =>
  a != null && b != null && String(a) === String(b);
/** For a list in the order of its ids. */
export function compareIds(a: number | string, b: number | string): number {
  const difference = BigInt(a) - BigInt(b);
  return difference > 0n ? 1 : -Number(difference < 0n);
}
/** An id that travelled as text, such as in a link. */
export function parseId(digits: string): number {
  const id = Number(digits);
  return Number.isSafeInteger(id) ? id : (digits as unknown as number);
}
