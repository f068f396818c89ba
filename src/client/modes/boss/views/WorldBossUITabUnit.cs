using GameData;
using STATUS = Package.WorldBossStatus.STATUS;

namespace Game;

/// <summary>A boss of the whole server, and whether it is out.</summary>
public class WorldBossUITabUnit : BaseUIBehaviour, IChoice
{
    public bool Selected { set => ShowPart("WorldBossUITabUnitSelect", value); }

    public void SetData(ShiJieBOSSXinXi row, STATUS status)
    {
        ResourceManager.SetSprite(FindComponent<Image>("WorldBossUITabUnitImage"), GameDataUtils.GetIcon(row.icon));
        SetText("WorldBossUITabUnitName", Words.Of(row.nameId));
        SetText("WorldBossUITabUnitTime", GetStateString(status));
    }

    private static string GetStateString(STATUS status) => status switch
    {
        STATUS.NotAppear => Words.Of(7000003),
        STATUS.Appear => Words.Of(7000004),
        STATUS.NotBeKill => Words.Of(7000006),
        STATUS.BeKill => Words.Of(7000005),
        _ => "",
    };
}
