const PICTURES = [0, 5, 1, 8, 3, 7, 6, 4, 2];

/** The lettering of a soul, 1 to 8. */
export const soulTitleUrl = (soul: number): string => `resource/ui/meishuzi/203_meishuzi01_${PICTURES[soul]}.png`;
