/** Sets several properties at once. Unlike `Object.assign`, a misspelt name or a wrong type does not compile. */
export function withProps<T extends object>(target: T, props: NoInfer<Partial<T>>): T {
  return Object.assign(target, props); // oxlint-disable-line no-restricted-properties
}
