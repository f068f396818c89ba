using GameData;
using Package;

namespace Game;

/// <summary>The special fights: so far what the one for experience needs.</summary>
public sealed class SpecialFightManager : BaseSubSystemManager
{
    private SpecialFightManager()
    {
    }

    public static SpecialFightManager Instance { get; } = new();

    public override void Release()
    {
    }

    public void ExitExperienceReq(bool isDouble) => NetworkManager.Send(new ExitExperienceCopyReq { doubleReward = isDouble }, ServerType.Depend);

    public void SendGetExperienceCopyReward(bool isDouble) => NetworkManager.Send(new GetExperienceCopyRewardReq { doubleReward = isDouble }, ServerType.Depend);

    /// <summary>What a wave brings on the player's level.</summary>
    public long GetBatchExp(int batch) =>
        batch > 0
        && EntityWorld.Instance.EntSelf is { Lv: var level }
        && DataReader<FJingYanFuBenBoCi>.DataList.Find(wave => wave.id == batch) is { rewardId: var rule }
            ? DataReader<DiaoLuo>.DataList.Find(row => row.ruleId == rule && row.minLv == level)?.minNum ?? 0
            : 0;

    /// <summary>Of all waves up to this one.</summary>
    public long GetTotalExp(int batch) => Enumerable.Range(1, Math.Max(0, batch)).Sum(GetBatchExp);

    protected override void AddListener() => Answer<ResultExperienceCopyNty>(ExperienceCopyInstance.Instance.GetInstanceResult);
}
