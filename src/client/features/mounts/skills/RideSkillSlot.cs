using Package;

namespace Game;

/// <summary>A place for a skill of the mount in the window: locked, free, or taken.</summary>
public class RideSkillSlot : BaseUIBehaviour
{
    private const int LockedText = 728311;
    private const int OpensText = 530447;

    private int m_index;
    private Status status;

    private enum Status
    {
        Lock = 0,
        Equiped = 1,
        NoEquip = 2,
    }

    public void SetItem(int index, MountInfo mount)
    {
        m_index = index;
        var skill = RideManager.Instance.GetMountSkill(mount.mountId, index);
        status = skill != null ? Status.Equiped : RideManager.IsSkillSlotUnlock(mount.star, index) ? Status.NoEquip : Status.Lock;
        ResourceManager.SetSprite(FindComponent<Image>("ImageFrame"), skill == null ? GameDataUtils.GetItemFrameByColor(1) : GameDataUtils.GetItemFrame(skill.skillId));
        ResourceManager.SetSprite(
            FindComponent<Image>("ImageIcon"), skill == null ? ResourceManager.GetIconSprite(status == Status.Lock ? "icon_lock_1" : "d_bgadd_01") : GameDataUtils.GetItemIcon(skill.skillId));
        SetText("LevelNum", skill == null ? "" : "Lv." + skill.lv);
        SetText("LockTip", status == Status.Lock ? Words.Of(OpensText, RideManager.GetSkillSlotUnlockUpgrade(index)) : "");
        ShowPart("Badge", RideUIViewModel.Instance!.IsSkillSlotCanDo(index));
    }

    public void SetSelected(bool isSelected) => ShowPart("ImageSelected", isSelected);

    protected override void InitUI()
    {
        base.InitUI();
        GetComponent<ButtonCustom>()!.onClickCustom = _ => OnButtonClick();
    }

    private void OnButtonClick()
    {
        switch (status)
        {
            case Status.Lock:
                Toast.Show(LockedText);
                break;
            case Status.NoEquip:
                RideSkillLearnUIView.Open(m_index);
                break;
            default:
                RideUIViewModel.Instance!.SetSkillSelected(m_index);
                break;
        }
    }
}
