const MODULUS = 2_147_483_647;

/** Like `Math.random`, but the same numbers every time. */
export function seeded(first = 1): () => number {
  let seed = first;
  return () => (seed = (seed * 16_807) % MODULUS) / MODULUS;
}
