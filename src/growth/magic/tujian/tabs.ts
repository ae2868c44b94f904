/** The pages of the album. */
export const Tab_Album = 371;
export const Tab_UpStar = 372;
export const Tab_Decompose = 373;

/** What badges call the page of an album. */
export const dotKinds: Readonly<Record<number, number>> = { [Tab_Album]: 0, [Tab_UpStar]: 1, [Tab_Decompose]: 2 };
