/** A privilege as two words: what the player gets, over what it is about; some have the second alone. Names of letterings. */
type Privilege = readonly [amount: string, name: string];
interface RowArt {
  title: string;
  /** Up to three. */
  privileges?: readonly Privilege[];
  icon?: string;
  /** One lettering that takes the place of the whole row. */
  image?: string;
}
/** The pictures and texts of a card, by kind of row. */
export type CardArt = Readonly<Record<number, RowArt>>;

export const moonCardArt: CardArt = {
  1: {
    title: 'yuekazhongshenkazi5',
    icon: 'hud_clock',
    privileges: [
      ['yuekaxiaoshi', 'lixianshouyi'],
      ['yuekarongliang', 'beibaorongliang'],
    ],
  },
  2: {
    title: 'yuekazhongshenkazi4',
    icon: 'hud_swords',
    privileges: [
      ['gengduocishu', 'feishengshilian'],
      ['mianfeitiaozhan', 'zhenbaoshouling'],
      ['', 'yuekatouxian'],
    ],
  },
  3: {
    title: 'yuekazhongshenkazi3',
    icon: 'hud_gold',
    privileges: [
      ['yuekayuanbao', 'meirilingqu'],
      ['', 'daoqitixing'],
    ],
  },
  4: { title: 'yuekazhongshenkazi23' },
  5: { title: 'yuekazhongshenkazi2', image: 'yuekameiri' },
  6: { title: 'yuekazhongshenkazi27', image: 'yuekaxufei' },
};
export const lifeLongCardArt: CardArt = {
  1: {
    title: 'yuekazhongshenkazi5',
    icon: 'hud_bag',
    privileges: [['zhongshenrongliang', 'beibaorongliang']],
  },
  2: {
    title: 'yuekazhongshenkazi4',
    icon: 'hud_paw',
    privileges: [['zidongbuzhuo', 'lingchong']],
  },
  3: {
    title: 'yuekazhongshenkazi3',
    icon: 'hud_gold',
    privileges: [
      ['zhongshenyuanbao', 'meirilingqu'],
      ['', 'yongjiuyouxiao'],
    ],
  },
  4: { title: 'yuekazhongshenkazi24' },
  5: { title: 'yuekazhongshenkazi26' },
};
export const weiDuanWeekCardArt: CardArt = {
  1: { title: 'weiduanzhoukazi1' },
  2: { title: 'weiduanzhoukazi2', image: 'sibeizhandousudu' },
  3: { title: 'weiduanzhoukazi3', image: 'zhuanshubiaoqing' },
  4: { title: 'weiduanzhoukazi4', image: 'lingjieguishujiangli' },
};
export const weekCardDetails: readonly string[] = ['fuli_week_card_desc1', 'fuli_week_card_desc2', 'fuli_week_card_desc3'];
