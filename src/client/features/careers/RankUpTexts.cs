using GameData;

namespace Game;

/// <summary>Texts of the ranks, in the order of their setting.</summary>
internal static class RankUpTexts
{
    public static int Attributes => Get(0);

    public static int Skill => Get(1);

    public static int Stages => Get(2);

    public static int StageTitle => Get(3);

    public static int StageText => Get(4);

    public static int Confirm => Get(5);

    private static int Get(int place) =>
        GameTables.Instance.Row<GlobalParams>("advancedJobText") is { } row && int.TryParse(row.value.Split(';').ElementAtOrDefault(place), out var text) ? text : 0;
}
