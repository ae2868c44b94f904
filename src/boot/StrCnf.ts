/** Texts that are needed before any table is loaded. */
export const StrCnf: Readonly<Record<string, string>> = Object.assign(Object.create(null), {
  loading_res: '正在加载资源',
});
