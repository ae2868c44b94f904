/** Another role's looks, slot to look id. pending */
type Looks = Record<number, number>;
export const getServerIdPart = (_roleId: number | string): number => 1;
export const getMergeServerIdPart = (_roleId: number | string): number => 1;
export const getPetModelData = (_petId: number): Looks => ({});
export const userInfo2RoleSkinDatas = (_userInfo: unknown): Looks => ({});
