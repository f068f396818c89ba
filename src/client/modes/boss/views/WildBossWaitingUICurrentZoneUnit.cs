namespace Game;

/// <summary>One who fights the boss now.</summary>
public class WildBossWaitingUICurrentZoneUnit : BaseUIBehaviour
{
    public void SetData(WildBossUICurrentData data)
    {
        ResourceManager.SetSprite(FindComponent<Image>("WildBossWaitingUICurrentZoneUnitHeadIcon"), UIUtils.GetRoleSmallIcon(data.career));
        SetText("WildBossWaitingUICurrentZoneUnitName", data.name);
        FindComponent<Image>("WildBossWaitingUICurrentZoneUnitBloodFG").FillAmount = data.hpLmt > 0 ? (float)data.curHp / data.hpLmt : 1;
    }
}
