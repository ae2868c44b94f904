import type { Untyped } from '../../../platform/untyped';
import { createDynAttr, type PSDynAttr } from '../PSDynAttr';

/** Values are what a definition file holds; the readers of each key know their form. */
export type Setter<Part> = (part: Part, value: Untyped) => void;
export type AttrParser<Part> = (part: Part, key: string, value: Untyped) => void;

/** Sets what a key stands for; keys that the table lacks go to `others`. */
export function attrParser<Part>(setters: Record<string, Setter<Part>>, others: AttrParser<Part>): AttrParser<Part> {
  const known = new Map(Object.entries(setters));
  return (part, key, value) => (known.get(key) ?? ((it) => others(it, key, value)))(part, value);
}
export const unknownKey =
  (message: string): AttrParser<unknown> =>
  (_part, key) =>
    console.log(message, key);

/** For a value that is fixed, random or a curve; another type leaves the setting as it is. */
export const dynamic =
  <Part>(set: (part: Part, attribute: PSDynAttr) => void): Setter<Part> =>
  (part, { type, value }) => {
    const attribute = createDynAttr(type, value);
    if (attribute) set(part, attribute);
  };
