// What badges call the steps of one wearer.
export const Dot_Dress = 1;
export const Dot_Upgrade = 2;
export const Dot_Upstar = 3;
