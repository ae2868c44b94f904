// The two reasons for which the type check is switched off. Everywhere else the linter refuses `any`.
/* oxlint-disable typescript/no-explicit-any */

/** Data that no type describes: a table's cell, parsed JSON, a global of the host page, a private field in a test. */
export type Untyped = any;

/** A type that is dropped where unlike things share one registry. It was checked when the thing was put in. */
export type Erased = any;
