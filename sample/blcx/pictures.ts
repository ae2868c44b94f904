export const words = {
  '313damennaijiu': '城墙',
  '313chengqiangnaijiu': '宫门',
  '313shouchengfangsheng': '守方胜利',
  '313gongchengfangsheng': '攻方胜利',
  '313xuweiyidai': '虚位以待',
};
