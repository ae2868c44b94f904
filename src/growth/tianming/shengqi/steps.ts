/** What `ShengqiHandlerReq` does with the item of an artifact. */
export const Compose_Make = 1;
export const Compose_TakeApart = 2;
/** What `ShengheHandlerReq` does: fills the level of a core, or breaks through the full one. */
export const Shenghe_Step = 1;
export const Shenghe_Break = 2;
/** How a `KeyinXilianReq` is paid. */
export const Xilian_Item = 1;
export const Xilian_Gold = 2;
