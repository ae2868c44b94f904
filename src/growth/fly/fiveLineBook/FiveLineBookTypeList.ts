/** Who can wear a book, as kinds of units in a line-up and in the order of the panel: the role, pets, partners, tiannv, xiantong, xingjun, tianxian and shenmo. */
export const FiveLineBookTypeList: readonly number[] = [0, 2, 11, 13, 15, 9, 4, 12];
/** The shenmo have a place in the panel only once they are open. */
export const Wearer_Shenmo = 12;
