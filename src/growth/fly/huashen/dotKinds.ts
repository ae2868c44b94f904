/** The badges of one avatar: all together, and what each is about. */
export const Dot_HuashenAll = 1;
export const Dot_HuashenActive = 2;
export const Dot_HuashenUp = 3;
export const Dot_HuashenFaqi = 4;
