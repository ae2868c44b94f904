/** Something that fails is told, and what comes after it happens all the same. */
export function attempt(where: string, fn: () => void): void {
  try {
    fn();
  } catch (error) {
    console.error(where, error);
  }
}
