using Option = Game.BillboardManager.BillboardInfoOffOption;

namespace Game;

/// <summary>What hangs over a monster, and what its row spares it.</summary>
public partial class EntityMonster
{
    private int BillboardKind => MonsterRank switch
    {
        MonsterRankType.Elite => IsPlayerMate ? ActorType.Monster_EliteTeammate : ActorType.Monster_Elite,
        MonsterRankType.Boss => IsPlayerMate ? ActorType.Monster_BossTeammate : ActorType.Monster_Boss,
        _ when IsNPC => IsPlayerMate ? ActorType.NPCTeammate : ActorType.NPCEnemy,
        _ => IsPlayerMate ? ActorType.Monster_SmallTeammate : ActorType.Monster_Small,
    };

    protected override void InitBillboard(ActorParent shown, float height, List<int> bloodBarSize)
    {
        SetModelSundryOption();
        BillboardManager.Instance.AddBillboardsInfo(BillboardKind, shown, height, ID, IsLogicBoss, true, !IsDead && !IsCloseRenderer);
        HeadInfoManager.Instance.SetBloodBarSize(ID, bloodBarSize);
        UpdatePlateName();
        UpdateBlood();
    }

    protected override void UpdatePlateName() => HeadInfoManager.Instance.SetName(ID, Lv, 0, Name);

    protected override void SetIsCloseRenderer(bool state)
    {
        base.SetIsCloseRenderer(state);
        SetModelSundryOption();
    }

    /// <summary>Nobody sees wounds and words of who is hidden, or of a part that doesn't fight.</summary>
    private void SetModelSundryOption()
    {
        var off = new List<Option>();
        Spare(Option.WaveBlood, row.floatBlood);
        Spare(Option.Arrow, row.arrow);
        Spare(Option.BubbleDialogue, row.talk);
        Spare(Option.Shadow, row.shadow);
        Spare(Option.BloodBar, row.BloodBar);
        BillboardManager.Instance.SetBillboardInfoOptionsOff(ID, off);

        void Spare(Option option, int has)
        {
            if (has == 0 || IsCloseRenderer || (IsComponont && !IsFighting))
            {
                off.Add(option);
            }
        }
    }
}
