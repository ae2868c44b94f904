/*
 * Turns the path of an image into a finished picture file. `familyOf` searches the table of
 * families for the first pattern that fits; the row gives the size and a function that makes the
 * drawing from the file's bare name. `pictureSize` stops at the size, while `makePicture` renders
 * the drawing and encodes it. The table's order is part of its meaning: narrow patterns must stand
 * above the wide ones that would also fit, and the last row takes what is left.
 */
import { banner } from './banners';
import { bossWords, speedBadge } from './battleHud';
import { arena, skillName } from './battleMarks';
import { box, disc, type Drawing, draw, fade, fill, write } from './draw';
import { equipIcon } from './equipIcons';
import { figureStage } from './figureStage';
import { hudPicture } from './hudIcons';
import { head, item, lettering, medal, namedMedal, portrait, tag } from './icons';
import { kit } from './kit';
import { dais, halo, loginIcon, roleStage } from './loginIcons';
import { loginScene } from './loginScene';
import { partnerRank } from './mapMarks';
import { type Family, ownFamilies, ownTags, ownWords } from './ofFeatures';
import { particlePicture } from './particles';
import { scenery } from './scenery';
import { townScene } from './townScene';
import { panorama, rod } from './worldMap';

/** Turns while something is being asked. */
const spinner: Drawing = (pen, width) => {
  const middle = width / 2;
  // Ten dots stand 36 degrees apart on a circle of three quarters of the radius. They grow from 2
  // to 5.6 and from an opacity of 0.2 to 0.92, which gives the ring a head and a tail, so that
  // turning it shows a direction.
  for (let i = 0; i < 10; i++) {
    const turn = (i * Math.PI) / 5;
    const x = middle + Math.cos(turn) * middle * 0.75;
    const y = middle + Math.sin(turn) * middle * 0.75;
    fill(disc(pen, x, y, 2 + i / 2.5), `rgba(255, 228, 138, ${0.2 + i * 0.08})`);
  }
};

/** The first screen writes directly below its bar, so the picture leaves this much free there. */
const BAR_MARGIN = 6;
/**
 * In a picture 34 high the track gets 28, and the lowest 6 rows stay empty.
 */
const barTrack: Drawing = (pen, width, height) => kit.bar_back!.draw(pen, width, height - BAR_MARGIN);
/** As large as the bar's track, whose edge it leaves free. */
const barFill: Drawing = (pen, width, height) => {
  // The fill is moved in by 4 and made 8 smaller both ways, on top of the free margin: 522 by 34
  // becomes 514 by 20, centred on the track's 28.
  pen.translate(4, 4);
  kit.bar_gold!.draw(pen, width - 8, height - 8 - BAR_MARGIN);
};

/** The game's name at the top of the first picture. */
const logo: Drawing = (pen, width, height) => {
  write(pen, '云 墟', width / 2, height * 0.465, 132, fade(pen, [0, -66, 0, 66], '#fffbe6', '#ffd976', '#b8701c'), '#2c1a10');
  // The red seal is 40 wide from 158 right of the middle, so its sign is centred at 158 + 20 =
  // 178.
  fill(box(pen, width / 2 + 158, height * 0.525, 40, 40, 6), '#b43a2e');
  write(pen, '仙', width / 2 + 178, height * 0.525 + 21, 26, '#fff3dc');
  write(pen, '样 例 世 界', width / 2, height * 0.735, 28, '#8a5a1c');
};

/** What the role has just got, in big letters. */
const news: Record<string, string> = { '09buzhuochenggong': '捕捉成功', '09xindexingxiang': '新的形象' };
const plate =
  (name: string): Drawing =>
  (pen, width, height) => {
    // The plate comes first, as the words stand on it. A name that `news` does not know leaves the
    // plate without words.
    kit.title!.draw(pen, width, height);
    write(pen, news[name] ?? '', width / 2, height / 2, 30, '#ffe9b0', '#3d120c');
  };

/** A petal of a cherry tree. */
const petal = (): Drawing => (pen, width) => {
  // Two curves, the upper edge out to the tip and the lower one back, end at the starting point
  // and so close the petal.
  pen.moveTo(width * 0.1, width * 0.5);
  pen.bezierCurveTo(width * 0.3, 0, width * 0.8, width * 0.1, width * 0.95, width * 0.45);
  pen.bezierCurveTo(width * 0.8, width * 0.9, width * 0.3, width, width * 0.1, width * 0.5);
  fill(pen, fade(pen, [0, 0, width, width], '#ffffff', '#ffe3ea'));
};

/** The pictures that panels name by path, by folder; the first that fits. */
const families: Family[] = [
  [/^battle\//, 598, 363, () => arena],
  ...ownFamilies,
  [/^particle\/petal/, 32, 32, petal],
  [/^particle\/(rays|lotus|rune|circle|swords|flame)/, 128, 128, particlePicture],
  [/^particle\//, 64, 64, particlePicture],
  [/^image\/item\/equip_/, 76, 76, equipIcon],
  [/^image\/(item|money|box|fish|diaoyu|huakun|yuhun|shenyinbase)\//, 76, 76, item],
  [/^image\/(head|mainuihead)\//, 84, 84, head],
  [/^ui\/portrait\//, 460, 720, portrait],
  [/^(ui\/activityicon|image\/(kaifuActivity|mainBattleRank))\//, 144, 168, hudPicture],
  [/^image\/xianwei\//, 56, 24, partnerRank],
  [/^image\/forenotice\//, 104, 104, item],
  [/^ui\/meishuzi\/\w+beisu/, 64, 64, speedBadge],
  [/^ui\/meishuzi\/shoulingjiangzhi/, 420, 120, () => bossWords],
  [/^image\/battlename\//, 150, 40, skillName],
  [/^(image\/title|ui\/(meishuzi|title))\//, 220, 64, (name) => (ownTags[name] ? tag(ownTags[name]) : lettering(ownWords[name] ?? name))],
  [/^start\/logo/, 640, 400, () => logo],
  [/^start\/\d+lantiaodi/, 522, 34, () => barTrack],
  [/^start\/\d+lantiao/, 522, 34, () => barFill],
  [/^start\/\d+yanzhengheidi/, 180, 180, () => kit.tip!.draw],
  [/^start\/\d+yanzhengzhuanquan/, 60, 60, () => spinner],
  [/^start\/loadingBg/, 640, 1136, () => loginScene],
  [/^ui\/bg\/09/, 300, 54, plate],
  [/^ui\/bg\/chuangjianjuese/, 640, 1136, () => roleStage],
  [/^ui\/bg\/dituquanjing/, 640, 820, panorama],
  [/^ui\/bg\/juanzhou/, 660, 40, () => rod],
  [/^ui\/bg\/zhucheng/, 860, 2016, () => townScene],
  [/^ui\/login\/dais/, 520, 130, () => dais],
  [/^ui\/login\/halo/, 136, 136, () => halo],
  [/^ui\/login\//, 96, 96, loginIcon],
  [/^image\/skill\//, 84, 84, namedMedal('skillnew')],
  [/^(ui\/bg|start)\/.*\.jpg$/, 640, 1136, scenery],
  [/^ui\/role\/stage/, 400, 600, () => figureStage],
  [/^ui\/68bg\/hefutiaozhan/, 584, 420, banner],
  [/^ui\/(bg\/activity_|68bg\/).*boss/, 500, 416, scenery],
  [/^ui\/68bg\/.*(huodongchongzhi05|denglu02|zhekou)/, 584, 290, banner],
  [/^ui\/bg\/activity_breakGoldEgg/, 584, 110, banner],
  [/^ui\/(bg|68bg)\/.*(kuafuxiaofei|xingyunshaizi)/, 584, 110, scenery],
  [/^ui\/(bg\/activity_|68bg\/(jieri|huigui|leiji|guaguale|xingyun|jinxiu|3\d\dbg))/, 584, 170, banner],
  [/^ui\/68bg\/260\w+ditu\d/, 278, 216, scenery],
  [/^ui\/68bg\/260/, 584, 464, scenery],
  [/^ui\/(bg|68bg)\/\d+cheng/, 584, 216, banner],
  [/^ui\/bg\/scene_Hefu/, 584, 280, banner],
  [/^ui\/bg\/scene_(Festival|LimitDaily)/, 584, 230, banner],
  [/^ui\/bg\/view_/, 584, 430, banner],
  [/^ui\/bg\/pack_/, 584, 310, banner],
  [/^image\/festival\/\d/, 186, 207, scenery],
  [/^ui\/bg\/gift/, 564, 310, () => figureStage],
  [/^ui\/bg\/guanqia/, 584, 360, scenery],
  [/^(ui\/(Nbg|bg|\d+bg)|image\/(showImg|festival|playActivity|house))\//, 560, 240, scenery],
  [/\.jpg$/, 640, 1136, scenery],
  [/^(image|ui)\//, 84, 84, medal],
  [/./, 96, 96, item],
];

/**
 * The `!` holds because the last pattern, `/./`, fits a path with at least one ordinary character;
 * an empty path finds no family, and the callers would fail on taking it apart. Order decides
 * between several fits: `start/1lantiaodi` also matches the pattern for `lantiao`, so the track's
 * row has to stay above the fill's. Patterns must not carry the `g` flag, since `test` would then
 * remember its position from one path to the next.
 */
const familyOf = (path: string): Family => families.find(([fits]) => fits.test(path))!;
/** Without drawing it. */
export function pictureSize(path: string): [width: number, height: number] {
  // It uses the same lookup as the drawing, so the size told beforehand agrees with the picture
  // made later.
  const [, width, height] = familyOf(path);
  return [width, height];
}
/** Draws whatever picture is asked for, so that none is ever missing. */
export function makePicture(path: string): Buffer {
  const [, width, height, drawing] = familyOf(path);
  // The name is what follows the last slash, without its last ending: `image/head/12.png` gives
  // `12`, and `a.b.png` gives `a.b`. A path without a slash works too, since -1 + 1 starts at the
  // first character.
  const canvas = draw(width, height, drawing(path.slice(path.lastIndexOf('/') + 1).replace(/\.\w+$/, '')));
  // The ending picks the format, in lower case only: `.jpg` becomes a JPEG of quality 85, which
  // cannot hold transparency. Other endings, or none, give a PNG, which keeps the clear parts
  // around icons and marks.
  return path.endsWith('.jpg') ? canvas.toBuffer('image/jpeg', 85) : canvas.toBuffer('image/png');
}
