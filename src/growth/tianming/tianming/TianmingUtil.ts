/** How the three items are shown with which true bodies are fed, by slot. */
const food: Readonly<Record<number, { use: string; icon: string; name: string }>> = {
  1: { use: 'tianming_zhenshen_use_item1', icon: '328icondanyao01', name: 'gutidan' },
  2: { use: 'tianming_zhenshen_use_item2', icon: '328icondanyao02', name: 'yanghundan' },
  3: { use: 'tianming_zhenshen_use_item3', icon: '328icondanyao03', name: 'huntiandan' },
};

export class TianmingUtil {
  /** The key of the word on the button. */
  static getZhenshenUseBtnStr(slot: number): string {
    return food[slot]?.use ?? '';
  }
  static getZhenshenItemIconStr(slot: number): string {
    return food[slot]?.icon ?? '';
  }
  /** The lettering with its name. */
  static getZhenshenItemNameStr(slot: number): string {
    return food[slot]?.name ?? '';
  }
}
