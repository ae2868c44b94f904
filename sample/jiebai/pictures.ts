import titles from './tables/titleskin.json';

export const words = {
  '354putongjiebai': '普通结拜',
  '354zhogndangjiebai': '中档结拜',
  '354gaojijiebai': '高级结拜',
  '354haohuajiebai': '豪华结拜',
  ...Object.fromEntries(Object.entries(titles).map(([id, { name }]) => [id, name])),
};
