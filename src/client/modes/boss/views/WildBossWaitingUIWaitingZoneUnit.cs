namespace Game;

/// <summary>One who waits for a boss.</summary>
public class WildBossWaitingUIWaitingZoneUnit : BaseUIBehaviour
{
    private const int PowerText = 502070;

    public void SetData(WildBossUIWaitingData data) => Fill(this, data);

    /// <param name="view">has the parts of such a row</param>
    internal static void Fill(BaseUIBehaviour view, WildBossUIWaitingData data)
    {
        view.FindComponent<Text>("WildBossWaitingUIWaitingZoneUnitRank").Content = $"{data.rank}";
        ResourceManager.SetSprite(view.FindComponent<Image>("WildBossWaitingUIWaitingZoneUnitHeadIcon"), UIUtils.GetRoleSmallIcon(data.career));
        view.FindComponent<Text>("WildBossWaitingUIWaitingZoneUnitName").Content = data.name;
        view.FindComponent<Text>("WildBossWaitingUIWaitingZoneUnitFighting").Content = Words.Of(PowerText, data.fighting);
    }
}
