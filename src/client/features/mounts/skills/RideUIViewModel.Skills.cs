using GameData;

namespace Game;

/// <summary>What the chosen mount has learned.</summary>
public partial class RideUIViewModel
{
    private const int EmptyText = 728310;

    /// <summary>The place whose skill is explained; -1 for the first one.</summary>
    private int SkillIndex = -1;

    public bool SubBtnSkillBadge { get; set => Set(ref field, value); }

    public bool BtnUnloadShow { get; set => Set(ref field, value); }

    public string PanelSkillName { get; set => Set(ref field, value); } = "";

    public string PanelSkillDesc { get; set => Set(ref field, value); } = "";

    public void SetSkillSelected(int skillIndex)
    {
        SkillIndex = skillIndex;
        RefreshSubSkillUI();
    }

    /// <summary>A free place could be filled, or a book is better than what stands there.</summary>
    public bool IsSkillSlotCanDo(int pos_index) => IsActive
        && (Rides.GetMountSkill(Mount!.mountId, pos_index) != null
            ? Rides.CheckCanSkillUp(Mount, pos_index)
            : RideManager.IsSkillSlotUnlock(Mount.star, pos_index) && Rides.CheckCanSkillLearn(Mount));

    public void OnBtnUnload()
    {
        if (Mount is { } mount)
        {
            Rides.SendLoadSkill(mount.mountId, Rides.GetMountSkillId(mount.mountId, SkillIndex), SkillIndex, false);
        }
    }

    private void RefreshSubSkillUI()
    {
        SubBtnSkillBadge = IsActive && (Rides.CheckCanSkillLearn(Mount) || Rides.CheckCanSkillUp(Mount!));
        if (!SubBtnSkill)
        {
            return;
        }
        if (Mount is not { } mount || Rides.GetMountSkill(mount.mountId, SkillIndex) == null)
        {
            SkillIndex = Rides.GetFirstLearnSkillIndex(Mount);
        }
        RideUIView.Instance!.ShowSkillSlots(Mount, RideManager.GetSkillSlotCount(RideManager.Grade(RideCfgID)), SkillIndex);
        var skill = Mount is { } own ? Rides.GetMountSkill(own.mountId, SkillIndex) : null;
        var item = skill == null ? null : GameTables.Instance.Row<Items>(skill.skillId);
        BtnUnloadShow = item != null;
        PanelSkillName = item == null ? "" : RideManager.GetSkillName(skill!);
        PanelSkillDesc = Words.Of(item?.describeId1 ?? EmptyText);
    }
}
