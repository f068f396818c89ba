using GameData;
using Package;

namespace Game;

/// <summary>How far the role has advanced within its career.</summary>
public partial class RankUpChangeManager : BaseSubSystemManager, ISkillExtender
{
    private int curCareer;

    public static RankUpChangeManager Instance { get; } = new();

    /// <summary>Careers of the chain that the role has left behind.</summary>
    public int CurRank => EntityWorld.Instance.EntSelf is { } self && GameTables.Instance.Row<JobIndex>(self.TypeID) is { } chain
        ? Math.Max(0, chain.AdvancedJobId.IndexOf(curCareer))
        : 0;

    /// <summary>Of the careers that the role has left behind; later ones have higher ids.</summary>
    public IEnumerable<(int ID, int Level)> GetSkillExtendIDs() =>
        from id in EntityWorld.Instance.EntSelf is { } self ? GameTables.Instance.Row<JobIndex>(self.TypeID)?.AdvancedJobId ?? [] : []
        where id < curCareer
        let career = GameTables.Instance.Row<AdvancedJob>(id)
        where career != null
        select (career.skillExtendId, 1);

    public override void Release() => curCareer = 0;

    protected override void AddListener()
    {
        Answer<CareerAdvancedPush>(down => curCareer = down.careerAdvancedInfo?.advancedCfgId ?? 0);
        Answer<AdvanceFinishedNty>(OnRankUpNty);
    }

    private void OnRankUpNty(AdvanceFinishedNty down)
    {
        if (GameTables.Instance.Row<AdvancedJob>(down.nextAdvancedCfgId) is { } next)
        {
            curCareer = next.id;
        }
        EventDispatcher.Broadcast(EventNames.RankUp);
    }

    public static class EventNames
    {
        public const string RankUp = "RankUpChangeManagerEvent.RankUp";
    }
}
