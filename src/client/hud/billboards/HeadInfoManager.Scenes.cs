/*
 * Picks by place which parts of a plate are on. FindParts takes the list for the current scene or
 * instance from the actor type's row, and ShowByScene turns it into flags and has the unit redraw.
 * It runs for a new plate and again when a scene has loaded, writing over what ShowName and its
 * like had set.
 */
using GameData;

namespace Game;

/// <summary>Every kind of place shows other parts of the plates.</summary>
public partial class HeadInfoManager
{
    // The places of the parts in a row of the table.
    private const int NamePart = 0;
    private const int TitlePart = 1;
    private const int BloodPart = 2;
    private const int GuildPart = 3;
    private const int IconPart = 4;

    private static void ShowByScene(HeadInfoData data)
    {
        var parts = FindParts(DataReader<HeadInfo>.Get(data.actorType));
        data.isShowName = Has(NamePart);
        data.isShowTitle = Has(TitlePart);
        data.isBloodBarScene = Has(BloodPart);
        data.isShowGuildTitle = Has(GuildPart);
        data.isShowCommonIcon = Has(IconPart);
        data.Unit.RefreshAll(data);

        // A list that is too short leaves the later parts off: [1, 0, 1] gives name and bar, but
        // no title, guild or icon.
        bool Has(int part) => part < parts.Count && parts[part] == 1;
    }

    private static List<int> FindParts(HeadInfo? row)
    {
        if (row == null)
        {
            return [];
        }
        if (MySceneManager.IsMainScene(MySceneManager.Instance.CurSceneID))
        {
            return row.MainScene;
        }
        return InstanceManager.CurrentInstanceType switch
        {
            InstanceType.DungeonNormal or InstanceType.DungeonElite or InstanceType.ChangeCareer => row.InstanceType1,
            InstanceType.DungeonMutiPeople or InstanceType.Defence or InstanceType.GuildWar or InstanceType.Bounty
                or InstanceType.WildBossMulti => row.InstanceType2,
            InstanceType.Arena or InstanceType.GangFight => row.InstanceType4,
            InstanceType.Hook => row.InstanceType5,
            _ => row.InstanceType3,
        };
    }
}
