/** Texts by key that no table can change. */
export const StrCnf: Readonly<Record<string, string>> = Object.create(null);
