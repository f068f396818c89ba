using GameData;
using Package;

namespace Game;

/// <summary>How hard the city is attacked.</summary>
public class DefendDifficultItem : BaseUIBehaviour, IChoice
{
    private const int FirstName = 782205;
    private const int OpensText = 530533;

    public bool Selected
    {
        set => ShowPart("Select", value);
    }

    /// <summary>The later watches wait for a level of their own, which is that of a team's goal.</summary>
    public void SetData(guardDungeon data)
    {
        var level = TeamBasicManager.GetTeamTargetCfg(DungeonType.ENUM.DefendZerocity, [data.id])?.Lv ?? 0;
        var name = Words.Of(FirstName - 1 + data.Difficulty);
        SetText("Text", EntityWorld.Instance.EntSelf?.Lv < level ? $"{name}   {Words.Of(OpensText, level)}" : name);
    }
}
