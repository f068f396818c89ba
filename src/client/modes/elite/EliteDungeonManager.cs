using GameData;
using Package;

namespace Game;

/// <summary>Fights against elites, which the server runs: so far what the fight itself needs.</summary>
public sealed partial class EliteDungeonManager : BaseSubSystemManager
{
    private const int RatingText = 505407;
    private const int RewardText = 505413;

    private EliteDungeonManager()
    {
    }

    public static EliteDungeonManager Instance { get; } = new();

    public override void Release()
    {
    }

    public void SendEliteExitReq() => NetworkManager.Send(new EliteExitReq(), ServerType.Depend);

    /// <summary>The first grade that allows more seconds, or the last one.</summary>
    public int GetEliteScoreRankIndex(int passTime) =>
        (DataReader<JTongGuanPingJi>.DataList.Find(row => row.time > passTime) ?? DataReader<JTongGuanPingJi>.DataList.LastOrDefault())?.rank ?? 0;

    public int GetScoreTime(int index) => FindGrade(index)?.time ?? 0;

    public string GetScoreText(int index, int time) =>
        string.Format(GameDataUtils.GetChineseContent(RatingText), time) + "\n" + GameDataUtils.GetChineseContent(RatingText + index);

    public string GetScoreRewardText(int index) =>
        string.Format(GameDataUtils.GetChineseContent(RewardText), (int)((FindGrade(index)?.ratio ?? 0) * 100));

    protected override void AddListener() => Answer<EliteBattleResultNty>(static down =>
    {
        InstanceManager.StopAllClientAI(true);
        DungeonEliteInstance.Instance.GetInstanceResult(down);
    });

    private static JTongGuanPingJi? FindGrade(int index) => DataReader<JTongGuanPingJi>.DataList.Find(row => row.rank == index);
}
