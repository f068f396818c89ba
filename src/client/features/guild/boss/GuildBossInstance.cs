using Package;

namespace Game;

/// <summary>A member's turn against the guild's boss. It is won only by who sees it fall; its wounds stay in any case.</summary>
public sealed class GuildBossInstance : BattleInstanceParent<ChallengeGuildBossNty>
{
    private GuildBossInstance() => Type = InstanceType.GuildBoss;

    public static GuildBossInstance Instance { get; } = new();

    /// <summary>The running fight is decided.</summary>
    public bool IsGetResult { get; private set; }

    protected override Action QuitAction => GuildBossManager.Instance.SendExitGuildBossBattleReq;

    protected override (string Title, string Text) QuitQuestion => QuestionWhereHitsCount;

    public override void GetInstanceResult(ChallengeGuildBossNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        IsGetResult = true;
        GuildBossManager.Instance.CheckShowGuildBossBattleCD();
        (result.isEnd ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        ShowResult();
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        ShowResult();
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        IsGetResult = false;
        GuildBossManager.Instance.CheckShowGuildBossBattleCD();
    }

    private void ShowResult() => OpenPassUI(InstanceResultType.Result, GuildBossManager.Instance.SendExitGuildBossBattleReq)?.UpdateGuildBossReward(InstanceResult);
}
