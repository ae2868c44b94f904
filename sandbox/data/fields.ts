/** Any part of a message; what is left out arrives as its default. */
export type Fields<T> = T extends Uint8Array
  ? T
  : T extends (infer Item)[]
    ? Fields<Item>[]
    : T extends object
      ? { [Key in keyof T]?: Fields<T[Key]> }
      : T;
