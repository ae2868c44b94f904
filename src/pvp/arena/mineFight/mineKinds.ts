/** The kinds of mines, by the type of the companions that dig there. */
export const Mine_Xiantong = 15;
export const Mine_Xingjun = 9;
export const Mine_Tianxian = 4;
/** The kinds of mines in the order in which they are shown; each has as many mines and teams as there are kinds. */
export const MineFightBattleType: readonly number[] = [Mine_Xiantong, Mine_Xingjun, Mine_Tianxian];
export const TEAM_SIZE = 3;

/** The type of a fight is its base type and this much for each kind. */
const PER_KIND = 10000;
export const mineFightType = (kind: number, base: number): number => kind * PER_KIND + base;
