/** Who can wear a book, in the order of the panel. pending: the eight wearers */
export const FiveLineBookTypeList: readonly number[] = [];
