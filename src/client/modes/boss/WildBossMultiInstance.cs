using GameData;
using Package;

namespace Game;

/// <summary>Several against a boss of the fields.</summary>
public sealed class WildBossMultiInstance : WildBossInstance
{
    private const int DefaultCollectTime = 10;
    private const int TakenText = 505175;

    private float currentCollectDropTime = DefaultCollectTime;

    private WildBossMultiInstance() => Type = InstanceType.WildBossMulti;

    public static WildBossMultiInstance Instance { get; } = new();

    public override float CurrentCollectDropTime => currentCollectDropTime;

    /// <summary>It lies there; whoever picks something up takes that long.</summary>
    public override void AddInstanceListeners() => Answer<WildBossPreSettleNty>(down => currentCollectDropTime = down.pickTime);

    public override void ReleaseData()
    {
        base.ReleaseData();
        currentCollectDropTime = DefaultCollectTime;
    }

    public override void GiveUpRelive() => Leave();

    /// <summary>Those with an entrance of their own make it where everybody can see it.</summary>
    public override bool IsShowMonsterBorn(int monsterID) => GameTables.Instance.Row<Monster>(monsterID) is { birthAction: 0 };

    protected override void ShowPanels(BattleUI view) => view.ShowDamageRankingUI(true);

    /// <summary>Somebody else has killed it.</summary>
    protected override void TellLoss(ResultWildBossNty result)
    {
        if (result.name.Length > 0)
        {
            Toast.Show(TakenText, result.name);
        }
    }
}
