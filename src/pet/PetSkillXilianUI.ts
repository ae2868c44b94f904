/*
 * Adapts the inherited reroll panel to pets. While the matching activity is open, its share scales
 * the price and is also shown as a discount. Before a reroll it may ask for consent to lose the
 * top-grade attributes, and afterwards it announces them if they have just woken. The consent
 * lives outside the panel, so closing the panel does not forget it.
 */
import { ActivityMgr } from '../activity/base/ActivityMgr';
import { openChanges } from '../activity/base/CommonActivityHubUI';
import { XilianCarnivalCfg } from '../activity/wonderful/XilianCarnivalCfg';
import { SN } from '../boot/SN';
import { show } from '../common/item/cellParts';
import { confirm } from '../common/tip/confirm';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { XilianLockPanel } from '../growth/aux2/XilianLockPanel';
import { Activity_WonderfulPetSkillXilian } from '../ids/activities';
import { AuxType_pet } from '../ids/auxTypes';
import { NetMsg_AUX2_onAux2InstanceInfoNty } from '../ids/netMessages';
import { Panel_PetXilianTipUI } from '../ids/panels';
import { singlePerRole } from '../platform/single';
import type { Group, Label } from '../platform/ui/controls';
import type { Aux2PetMgr } from './Aux2PetMgr';

/** The questions that the player is spared in this log-in: here that about losing top-grade attributes. */
const spared = singlePerRole(() => ({ NO_JIPIN_ATTR_TIP: false }));

/** What the feast of rerolls leaves of the price of locks; nothing while there is none. */
function feastShare(): number | undefined {
  const activity = Activity_WonderfulPetSkillXilian;
  // An absent activity gives undefined and not 1, so the caller can hide the discount while still
  // charging the full price.
  return ActivityMgr.ins().isActivityOpen(activity) ? XilianCarnivalCfg.ins().getDisCount(ActivityMgr.ins().getActivityPlanId(activity)) : undefined;
}

/** Rolls the passive skills of a pet; some of them together wake its top-grade attributes. */
export class PetSkillXilianUI extends XilianLockPanel {
  readonly pskinName = 'petSkillXilianUISkin';
  declare disCountGrp: Group;
  declare disCountLabel: Label;
  /**
   * The activity messages are listed because price and discount depend on whether the activity is
   * open.
   */
  protected override readonly redrawsOn = [NetMsg_AUX2_onAux2InstanceInfoNty, ...openChanges];
  protected override readonly descKey = 'pet_skill';
  protected readonly auxType = AuxType_pet;
  protected readonly countPanel = Panel_PetXilianTipUI;

  protected override get mgr(): Aux2PetMgr {
    return Aux2Mgr.ins().getMgr(AuxType_pet);
  }
  protected override refreshSkillXilianLockTip(): void {
    super.refreshSkillXilianLockTip();
    const share = feastShare();
    show(share !== undefined, this.disCountGrp);
    // Shown in tenths as a whole number: a share of 0.8 reads 8, and 0.85 becomes 8.5 and reads 9.
    this.disCountLabel.text = String(Math.round(10 * (share ?? 1)));
  }
  protected override getXilianCost(): number {
    // Keeps the price whole: 25 at a share of 0.5 is 12.5 and costs 13.
    return Math.round(super.getXilianCost() * (feastShare() ?? 1));
  }

  /** The top-grade attributes come first; who has agreed to lose them is not asked again. */
  protected override checkXilian(confirmFunc: () => void): void {
    const losesJipin = this.mgr.isNextJipinAttrActive(this.data.typeId) && !this.isAllMaxLvSkillLock();
    // Either the inherited check runs or the question below does, not both; agreeing to the
    // question calls confirmFunc directly.
    if (!losesJipin || spared().NO_JIPIN_ATTR_TIP) return super.checkXilian(confirmFunc);
    const noTipFunc = (ticked: boolean): void => void (spared().NO_JIPIN_ATTR_TIP = ticked);
    confirm({ msg: SN.GS('pet_jipin_attr_xilian_tip'), confirmFunc, noTipFunc });
  }
  private isAllMaxLvSkillLock(): boolean {
    const isTop = (skillId: number): boolean => this.cfg.getPassiveSkillLv(skillId) === XilianLockPanel.XILIAN_SKILL_MAX_LV;
    // Collects places, not ids, because locks are held by place. If the first and third skills are
    // at the top level, this gives 0 and 2.
    const places = this.nextSkillIds.flatMap((skillId, place) => (isTop(skillId) ? [place] : []));
    // The length check matters because every() is true for an empty list: without a top-level
    // skill, nothing counts as locked.
    return places.length > 0 && places.every((place) => this.isSkillLock(place));
  }
  protected override watchChange(): () => void {
    const { mgr } = this;
    const { typeId } = this.data;
    // Read before the change and compared in the returned function, so the message appears only
    // when the attributes go from dormant to awake.
    const before = mgr.isJipinAttrActive(typeId);
    return () => {
      if (!before && mgr.isJipinAttrActive(typeId)) SN.AMTK('pet_has_active_jipin_attr');
    };
  }
}
