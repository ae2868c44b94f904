/** Sets several properties at once. Unlike `Object.assign`, a misspelt name or a wrong type does not compile. */
export const withProps = <T extends object>(target: T, props: NoInfer<Partial<T>>): T => Object.assign(target, props);
