namespace Game;

/// <summary>One role against a boss of the fields.</summary>
public sealed class WildBossSingleInstance : WildBossInstance
{
    private WildBossSingleInstance() => Type = InstanceType.WildBossSingle;

    public static WildBossSingleInstance Instance { get; } = new();

    protected override void ShowPanels(BattleUI view) => view.ShowBattleTimeUI(true);
}
