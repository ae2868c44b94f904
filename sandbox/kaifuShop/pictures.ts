/** The growth lines of the days. */
export const words = {
  kaifu_zuoqi: '坐骑进阶',
  kaifu_jingling: '精灵进阶',
  kaifu_shenbing: '神兵进阶',
  kaifu_yuyi: '羽翼进阶',
  kaifu_tongling: '通灵进阶',
  kaifu_xianwei: '仙位进阶',
  kaifu_fazhen: '法阵进阶',
  kaifu_shouhun: '兽魂进阶',
};
