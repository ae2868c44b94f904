/** The `type` of requests and pushes about what the platform can vouch for. */
export const H5Activity_BangPhone = 1;
export const H5Activity_Weiduan = 2;
export const H5Activity_FirstShare = 3;
export const H5Activity_Follow = 4;
