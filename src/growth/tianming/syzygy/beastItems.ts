/*
 * Turns beasts into rows for choosing one, with the beast itself, its amulet or its fabao as the
 * subject. The list puts active beasts first by taking 1000 from their ids: with 3 active and 1
 * not, the keys are -997 and 1. This keeps each group in order of id and holds while ids stay
 * below 1000. Each row reads the managers when its look is asked for, so it shows the state of
 * that moment.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { IconItem_IR, type IconLook } from '../../../common/growth/IconItem_IR';
import { picture } from '../../../common/picture';
import { sortBy } from '../../../common/lists/sortBy';
import { getQualityBaseImg, getQualityColorDCBG, getQualityImg } from '../../../common/uiQuality';
import { Dot_Beast, Dot_Fabao, Dot_Hufu, Dot_Skin } from './dotKinds';
import { Quality_Orange, Quality_Purple, SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';

/**
 * The strip makes these afresh from an id and whether it is selected; nothing else about the beast
 * is stored.
 */
export interface BeastItem {
  id: number;
  sel: boolean;
}
/** Active ones come first. */
export const sortedBeasts = (): number[] => sortBy(SyzygyCfg.ins().getBeastIds(), (id) => id - (SyzygyMgr.ins().isBeastActiveById(id) ? 1000 : 0));

const frame = (quality: number): Pick<IconLook, 'frame' | 'base'> => ({ frame: getQualityImg(quality), base: getQualityBaseImg(quality) });
/** A beast that is not active looks as if it were purple. */
const qualityOf = (id: number): number => Math.max(SyzygyMgr.ins().getBeastQualityById(id), Quality_Purple);

/** A beast to choose from the list. */
export class SyzygyHeadItem_IR extends IconItem_IR<BeastItem> {
  protected look({ id, sel }: BeastItem): IconLook {
    // The row also lights up when one of the beast's skins has a badge, so a skin can be noticed
    // from the list.
    const cfg = SyzygyCfg.ins();
    return {
      icon: picture('auxicon', cfg.getBeastIconById(id)),
      grey: !SyzygyMgr.ins().isBeastActiveById(id),
      ...frame(qualityOf(id)),
      name: cfg.getBeastNameById(id),
      nameColor: getQualityColorDCBG(qualityOf(id)),
      sel,
      lit: DotUtil.isHetiDotActive(id, Dot_Beast) || cfg.getBeastSkinIdsById(id).some((skinId) => DotUtil.isHetiDotActive(id, Dot_Skin, skinId)),
    };
  }
}
/** The same for its amulet ... */
export class SyzygyHufuItem_IR extends IconItem_IR<BeastItem> {
  protected look({ id, sel }: BeastItem): IconLook {
    const icon = picture('auxicon', SyzygyCfg.ins().getBeastIconById(id));
    return { icon, ...frame(qualityOf(id)), name: '', sel, lit: DotUtil.isHetiDotActive(id, Dot_Hufu) };
  }
}
export const fabaoIcon = (id: number): string => picture('heti', `fabao_${id}`);
/** ... and for its fabao. */
export class SyzygyFabaoItem_IR extends IconItem_IR<BeastItem> {
  protected look({ id, sel }: BeastItem): IconLook {
    // An inactive beast greys its fabao, but the frame stays orange, as it does not follow the
    // beast's quality.
    const grey = !SyzygyMgr.ins().isBeastActiveById(id);
    return { icon: fabaoIcon(id), grey, ...frame(Quality_Orange), name: '', sel, lit: DotUtil.isHetiDotActive(id, Dot_Fabao) };
  }
}
