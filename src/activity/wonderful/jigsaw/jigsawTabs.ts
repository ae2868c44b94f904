export const Tab_JigsawPic = 526;
export const Tab_JigsawTask = 527;

const art: Readonly<Record<number, string>> = { 1: '231ji', 2: '231maolv' };
/** The pieces of a picture, by its row. */
export const getPicUrls = (id: number): string[] => (art[id] ? [1, 3, 5, 7].map((part) => art[id] + part) : []);
