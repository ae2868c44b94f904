/** The number of the server on which the role was made; it stands above the lower 32 bits of the role's id. */
export function getServerIdPart(roleId: number | string): number {
  try {
    return Number(BigInt(roleId) >> 32n);
  } catch {
    return 0; // no whole number
  }
}
