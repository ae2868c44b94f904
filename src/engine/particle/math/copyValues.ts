/** Number by number, so that both keep lists of their own. */
export function copyValues<Value extends number[]>(source: Readonly<Value>, target: Value): Value {
  for (let i = 0; i < source.length; i++) target[i] = source[i];
  return target;
}
