namespace Game;

/// <summary>The two tabs over a ranking of damage: the roles, and the servers that they come from.</summary>
public class DamageRanking3UITabs : BaseUIBehaviour
{
    private const int PlayersText = 295500204;
    private const int ServersText = 295500205;

    private readonly List<TopLeftTab> tabs = [];

    /// <param name="choose">told at each press whether the servers are wanted</param>
    public void Show(bool isShown, Action<bool> choose)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false); // a view that opens fills them before they are first shown
        if (!isShown)
        {
            tabs.ForEach(static tab => tab.SetData(-1, "", null!, null!));
            return;
        }
        for (var i = 0; i < tabs.Count; i++)
        {
            tabs[i].SetData(i, Words.Of(i == 0 ? PlayersText : ServersText), Choose, null!);
        }
        Choose(0);

        void Choose(int index)
        {
            choose(index == 1);
            for (var i = 0; i < tabs.Count; i++)
            {
                tabs[i].SetClickState(i == index);
            }
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        tabs.AddRange([FindComponent<TopLeftTab>("DamageRanking3UITab0"), FindComponent<TopLeftTab>("DamageRanking3UITab1")]);
    }
}
