using Package;

namespace Game;

/// <summary>The bosses that the whole server fights.</summary>
public partial class WorldBossManager : BaseSubSystemManager
{
    public static WorldBossManager Instance { get; } = new();

    /// <summary>The one that the role stands before; 0 without one.</summary>
    public int BossEnterID { get; set; }

    public bool IsWaitForUI => BossEnterID > 0;

    public void ShowChallengeBubble(int id)
    {
        BossEnterID = id;
        TownUI.Instance?.ShowWorldBossBubble(true, OnClickChallengeUI);
    }

    public void HideChallengeUI()
    {
        BossEnterID = 0;
        TownUI.Instance?.ShowWorldBossBubble(false, null);
    }

    public void OnClickChallengeUI()
    {
        WaitUI.OpenUI(10000);
        NetworkManager.Send(new EnterWorldBossBattleReq { bossId = BossEnterID }, ServerType.Depend);
    }

    public override void Release() => BossEnterID = 0;

    protected override void AddListener() => Answer<EnterWorldBossBattleRes>(_ => WaitUI.CloseUI(0), _ => WaitUI.CloseUI(0));
}
