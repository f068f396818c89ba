using GameData;
using Package;

namespace Game;

/// <summary>The fight for experience: its entries of the day, its blessings and its reward.</summary>
public sealed class SpecialFightManager : BaseSubSystemManager
{
    private const int MostBuffs = 10;
    private const int NoMoreBuffsText = 502323;

    private bool isBuying;

    private SpecialFightManager()
    {
    }

    public static SpecialFightManager Instance { get; } = new();

    /// <summary>Blessings bought in the running fight for experience.</summary>
    public int CurBuffCount { get; private set; }

    /// <summary>Entries left today.</summary>
    public int RestTimes { get; private set; }

    /// <summary>Entries bought today.</summary>
    public int ExtendTimes { get; private set; }

    public override void Release()
    {
        ResetBuffs();
        (RestTimes, ExtendTimes) = (0, 0);
    }

    public void ResetBuffs() => (CurBuffCount, isBuying) = (0, false);

    /// <summary>After the last one the player hears that there are no more.</summary>
    public bool CanBuyBuff()
    {
        if (CurBuffCount < MostBuffs && DataReader<FZengYibuffPeiZhi>.Get(CurBuffCount + 1) != null)
        {
            return true;
        }
        UIManagerControl.Instance.ShowToastText(GameDataUtils.GetChineseContent(NoMoreBuffsText));
        return false;
    }

    /// <summary>One at a time.</summary>
    public void BuyExperienceCopyBuffReq(int id)
    {
        if (CanBuyBuff() && !isBuying)
        {
            isBuying = true;
            NetworkManager.Send(new BuyExperienceCopyBuffReq { id = id }, ServerType.Depend);
        }
    }

    /// <summary>Goes in, if nothing else that the player does stands against it.</summary>
    public void ChallengeExperienceReq() => InstanceManager.SecurityCheck(
        InstanceType.ExperienceCopy,
        static () =>
        {
            WaitUI.OpenUI(0);
            NetworkManager.Send(new ChallengeExperienceCopyReq(), ServerType.Depend);
        },
        null);

    public void ExtendExperienceTimeReq() => NetworkManager.Send(new ExtendExperienceCopyTimeReq(), ServerType.Depend);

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

    protected override void AddListener()
    {
        Answer<ExperienceCopyInfoNty>(news =>
        {
            (RestTimes, ExtendTimes) = (news.restChallengeTimes, news.extendTimes);
            EventDispatcher.Broadcast(EventNames.UpdateSpecialInstanceDetailUI);
        });
        Answer<ChallengeExperienceCopyRes>(static _ => WaitUI.CloseUI(0), static _ => WaitUI.CloseUI(0));
        Answer<ExtendExperienceCopyTimeRes>(static _ => { });
        Answer<ExitExperienceCopyRes>(_ =>
        {
            EventDispatcher.Broadcast(EventNames.ExitExperienceSuccess);
            ResetBuffs();
        }, InstanceManager.OnExitRefused);
        Answer<GetExperienceCopyRewardRes>(static _ => EventDispatcher.Broadcast(EventNames.GetExperienceCopyRewardRes));
        Answer<ResultExperienceCopyNty>(ExperienceCopyInstance.Instance.GetInstanceResult);
        Answer<BuyExperienceCopyBuffRes>(
            _ =>
            {
                isBuying = false;
                CurBuffCount++;
                EventDispatcher.Broadcast(EventNames.BuySpecialBuffSuccess);
            },
            _ => isBuying = false);
    }
}
