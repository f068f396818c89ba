using Package;

namespace Game;

/// <summary>The first fight of a new role, which the client runs without asking anybody. The story goes on from it.</summary>
public sealed class ExperienceInstance : BattleInstanceParent<object>
{
    public static readonly int ExperienceInstanceDataID = 10000;

    private ExperienceInstance() => Type = InstanceType.Experience;

    public static ExperienceInstance Instance { get; } = new();

    public override int InstanceDataID
    {
        get => ExperienceInstanceDataID;
        set { }
    }

    public override void LoadSceneStart(int lastSceneID, int nextSceneID)
    {
        LocalBattleHandler.Instance.SetData(null);
        if (InstanceData is { } row)
        {
            LocalInstanceHandler.Instance.SetData(row, 0);
        }
    }

    public override void SendClientLoadDoneReq(int sceneID) => InstanceManager.SendClientLoadDoneResp(new BattleLoadInfo());

    public override void PlayOpeningCG(int timeline, Action onPlayerCGEnd) => PlayTimeline(timeline, 0, onPlayerCGEnd);

    public override void PlayEndingCG(int timeline, Action onPlayerCGEnd)
    {
        DungeonManager.Instance.DeleteTaskEffect();
        PlayTimeline(timeline, 1, onPlayerCGEnd);
    }

    public override void SetCommonLogic() => LocalInstanceHandler.Instance.Start();

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        InstanceManager.SimulateExitField();
        EventDispatcher.Broadcast(ExperienceInstanceManagerEvent.ExperienceInstanceEnd);
    }
}
