/** A sorted copy, the smallest weight first; what weighs the same keeps its order. */
export function sortBy<T>(items: readonly T[], weight: (item: T) => number): T[] {
  return items
    .map((item) => ({ item, weight: weight(item) }))
    .toSorted((a, b) => a.weight - b.weight)
    .map(({ item }) => item);
}
