using GameData;

namespace Game;

/// <summary>The war of the guilds, as the role sees it in its city.</summary>
public partial class GuildWarManager
{
    private bool isNavToMine;
    private int navToMineID;

    public static GuildWarManager Instance { get; } = new();

    public bool CheckIsNavToMine() => isNavToMine;

    /// <summary>Walks to a mine; who fights stays where he is.</summary>
    public void NavToMine(int id)
    {
        if (DataReader<JunTuanZhanCaiJi>.Get(id)?.CoordinatePoint is not [var x, _, var z, ..])
        {
            return;
        }
        (isNavToMine, navToMineID) = (true, id);
        if (EntityWorld.Instance.EntSelf is { IsInBattle: false } self)
        {
            self.NavToSameScenePoint(x * 0.01f, z * 0.01f, 0, static () => { });
        }
    }

    public void StopNavToMine()
    {
        (isNavToMine, navToMineID) = (false, 0);
        EntityWorld.Instance.EntSelf?.StopNavigation();
    }
}
