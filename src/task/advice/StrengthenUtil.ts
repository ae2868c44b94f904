import { Tab_Resources, Tab_Rewards, Tab_Strengthen } from './adviceTabs';

const words: Readonly<Record<number, string>> = {
  [Tab_Strengthen]: 'woyaobianqiang',
  [Tab_Resources]: 'woyaoziyuan',
  [Tab_Rewards]: 'woyaojiangli',
};

export class StrengthenUtil {
  /** The title of a page, for `getTitleStr`. */
  static getTitleImgStr = (page: number): string => words[page] ?? '';
}
