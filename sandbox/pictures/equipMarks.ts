/*
 * Draws the small pictures for the role and equipment panels, held in one table from picture name
 * to size and drawing. A few factories turn a text or some colours into an entry, so pictures of
 * one sort differ only in those arguments; the rest are written out in the table. The empty slots
 * take their names from the program's own slot list and are spread in first, so a later entry of
 * the same name would replace one. Nothing is painted until a drawing is handed a pen.
 */
import { emptySlotIcon, EquipmentTypeList } from '../../src/role/equip/slots';
import { box, colours, disc, fade, fill, glow, shape, stroke, write } from './draw';
import { emptySlot } from './equipIcons';
import type { KitPart } from './kit';

const { gold, goldDeep, goldLight, ink } = colours;

/** The seal of a master: a gold round with one sign. */
const seal = (sign: string, light: string, dark: string): KitPart => ({
  size: [88, 88],
  draw: (pen, w) => {
    const m = w / 2;
    // Eight beads sit on a circle 8 short of the edge and, with a radius of 8, just touch it: at
    // 88 wide, m is 44 and a bead reaches 36 + 8 = 44. They come first because the next disc, with
    // a radius of 37, must cover their inner halves.
    for (let i = 0; i < 8; i++) {
      const turn = (i * Math.PI) / 4;
      fill(disc(pen, m + Math.cos(turn) * (m - 8), m + Math.sin(turn) * (m - 8), 8), fade(pen, [0, 0, 0, w], goldLight, gold, goldDeep));
    }
    fill(disc(pen, m, m, m - 7), fade(pen, [0, 0, 0, w], goldLight, gold, goldDeep));
    // Ends 5 inside the gold disc, which leaves a gold rim around the coloured ground.
    fill(disc(pen, m, m, m - 12), glow(pen, m, m * 0.8, m, light, dark));
    write(pen, sign, m, m + 1, 36, '#fff6d8', ink);
  },
});
const stone = (light: string, dark: string): KitPart => ({
  size: [36, 38],
  draw: (pen, w, h) => {
    fill(shape(pen, [w / 2, 1], [w - 2, h * 0.34], [w / 2, h - 2], [2, h * 0.34], [w / 2, 1]), fade(pen, [0, 0, w, h], '#ffffff', light, dark));
    // After closing the outline the line runs on from the top to the bottom point, which adds the
    // edge down the middle of the stone.
    stroke(shape(pen, [w / 2, 1], [w - 2, h * 0.34], [w / 2, h - 2], [2, h * 0.34], [w / 2, 1], [w / 2, h - 2]), 'rgba(20, 20, 20, 0.6)', 1.5);
  },
});
export const stamp = (text: string, colour: string, ground = 'transparent'): KitPart => ({
  size: [88, 34],
  draw: (pen, w, h) => {
    stroke(fill(box(pen, 2, 2, w - 4, h - 4, 8), ground), colour, 2.5);
    write(pen, text, w / 2, h / 2, 20, colour);
  },
});
/** A privilege beside a role's head. */
const plaque = (text: string, light: string, dark: string): KitPart => ({
  size: [96, 36],
  draw: (pen, w, h) => {
    stroke(fill(box(pen, 2, 2, w - 4, h - 4, 10), fade(pen, [0, 0, 0, h], light, dark)), goldLight, 2);
    write(pen, text, w / 2, h / 2, 22, '#fff6d8', ink);
  },
});
const emptySlots = EquipmentTypeList.map((slot): [string, KitPart] => [emptySlotIcon(slot), { size: [84, 84], draw: emptySlot(slot) }]);

/** What the panels for the role and its equipment show besides the common parts. */
export const equipMarks: Record<string, KitPart> = {
  ...Object.fromEntries(emptySlots),
  sys_fashion: seal('衣', '#f08ab4', '#8a2454'),
  sys_talisman: seal('宝', '#4fd0a0', '#145c48'),
  sys_godEquip: seal('神', '#e8744a', '#8a2418'),
  sys_goldEquipMaster: seal('金', '#f2cf5a', '#8a5a10'),
  sys_shenqi: seal('器', '#5fa8e8', '#1c3f86'),
  sys_magic: seal('戒', '#b87be0', '#4d1f80'),
  sys_magicDevice: seal('魔', '#8a8ae8', '#2c2470'),
  sys_tianming: seal('命', '#58c8d8', '#14566a'),
  sys_destiny: seal('宠', '#e0a060', '#7a3c14'),
  sys_fuyin: seal('符', '#f2cf5a', '#8a5a10'),
  sys_xiulian: seal('魂', '#4fd0a0', '#145c48'),
  sys_faxiang: seal('相', '#b87be0', '#4d1f80'),
  mark_vip: plaque('VIP', '#e8744a', '#8a2418'),
  mark_monthcard: plaque('月卡', '#5fa8e8', '#1c3f86'),
  '107qianghuadashi': seal('强', '#e8744a', '#8a2418'),
  '107jingliandashi': seal('精', '#5fa8e8', '#1c3f86'),
  '107duanliandashi': seal('锻', '#b87be0', '#4d1f80'),
  '107baoshidashi': seal('宝', '#4fd0a0', '#145c48'),
  '107jinzhuangdashi': seal('金', '#f2cf5a', '#8a5a10'),
  '107baoshi3': stone('#58e0a0', '#118050'),
  '107baoshi4': stone('#b4b9b4', '#5c615e'),
  '02jinbi': {
    size: [34, 30],
    draw: (pen, w, h) => {
      fill(disc(pen, w / 2, h / 2, 13), fade(pen, [0, 0, w, h], '#fff0a8', '#e0a128', '#96600f'));
      stroke(disc(pen, w / 2, h / 2, 13), '#6b430f', 1.5);
      fill(box(pen, w / 2 - 4, h / 2 - 4, 8, 8, 1), '#7a4d10');
    },
  },
  /** Around the chosen place; it lies outside the item's frame. */
  slot_sel: {
    size: [100, 100],
    grid: [24, 24, 52, 52],
    // The wide faint line goes under the narrow bright one and gives it a glow. Its outer edge
    // lies at 4 - 3.5 = 0.5, still inside the picture.
    draw: (pen, w, h) => {
      stroke(box(pen, 4, 4, w - 8, h - 8, 13), 'rgba(255, 240, 150, 0.35)', 7);
      stroke(box(pen, 4, 4, w - 8, h - 8, 13), '#fff3a8', 2.5);
    },
  },
  furnace: {
    size: [420, 420],
    draw: (pen, w, h) => {
      const m = w / 2;
      fill(disc(pen, m, h / 2, m), glow(pen, m, h / 2, m, 'rgba(255, 190, 80, 0.75)', 'rgba(230, 90, 30, 0.4)', 'rgba(160, 40, 10, 0)'));
      for (const reach of [0.94, 0.8]) stroke(disc(pen, m, h / 2, m * reach), 'rgba(214, 169, 79, 0.55)', 2.5);
      for (let i = 0; i < 8; i++) {
        // Half a step of offset puts the top between two signs, and 0.87 of the radius sets them
        // midway between the rings at 0.8 and 0.94.
        const turn = (i * Math.PI) / 4 + Math.PI / 8;
        write(pen, '乾坎艮震巽离坤兑'[i]!, m + Math.cos(turn) * m * 0.87, h / 2 + Math.sin(turn) * m * 0.87, 24, gold);
      }
    },
  },
  '06yijihuo': stamp('已激活', '#4be155'),
  '06weijihuo': stamp('未激活', '#b0b4ae'),
};
