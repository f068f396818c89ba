using GameData;
using Package;

namespace Game;

/// <summary>A trial in the dark: the faster the team, the better its grade. What falls flies into everybody's bag at once.</summary>
public sealed class DarkTrialInstance : BattleInstanceParent<MultiPveSettleNty>
{
    private const int ExitTime = 5; // seconds

    // Words.
    private const int QuitTitle = 510109;
    private const int QuitText = 50739;
    private const int RankTab = 515128;
    private const int TeamTab = 515127;
    private const int RankText = 50706;
    private const int NothingText = 50727;
    private const int NoPrizeText = 505047;

    /// <summary>The grades of the running one, the best first.</summary>
    private readonly List<DarkLevel> rankDataList = [];

    /// <summary>Stacks that still have to fly into the bag.</summary>
    private readonly Queue<(int Id, long Count)> fixNewRealTimeDrop = [];

    private DarkTrialInstance() => Type = InstanceType.DarkTrial;

    public static DarkTrialInstance Instance { get; } = new();

    protected override Action QuitAction => ExitDarkTrialInstance;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public void ExitDarkTrialInstance() => DarkTrialManager.Instance.ExitDarkTrial();

    public override void ReleaseData()
    {
        base.ReleaseData();
        rankDataList.Clear();
        fixNewRealTimeDrop.Clear();
    }

    public override void SetCommonLogic()
    {
        base.SetCommonLogic();
        rankDataList.Clear();
        rankDataList.AddRange(DarkTrialManager.GetRanks(InstanceDataID));
    }

    public override void GiveUpRelive() => ExitDarkTrialInstance();

    public override int GetRankByPassTime(int passTime) => DarkTrialManager.GetRankByPassTime(rankDataList, passTime);

    public override int GetStandardTimeByRank(int rank) => FindRank(rank)?.Time ?? 0;

    public override string GetRankInfoTextByRamainTime(int lastRank, int remainTime) =>
        remainTime >= 0 ? Words.Of(RankText, remainTime, RankLetters.Of(lastRank)) : "";

    /// <summary>Without counts.</summary>
    public override XDict<int, long>? GetRankReward(int rank)
    {
        if (FindRank(rank) is not { } row)
        {
            return null;
        }
        var reward = new XDict<int, long>();
        row.Reward.ForEach(item => reward[item] = ItemShow.NoCount);
        return reward;
    }

    public override void GetNewRealTimeDrop(XDict<int, long> newDrop)
    {
        foreach (var stack in LootStacks.Of(newDrop))
        {
            fixNewRealTimeDrop.Enqueue(stack);
        }
        CheckPlayBattleBackpackItem();
    }

    public override void UpdateRealTimeDrop(XDict<int, long> allDrop) =>
        (UIManagerControl.Instance.GetUIIfExist("BattleBackpackUI") as BattleBackpackUI)?.SetItem(LootStacks.Of(allDrop), Words.Of(NothingText));

    /// <summary>One stack after another.</summary>
    public void CheckPlayBattleBackpackItem()
    {
        while (fixNewRealTimeDrop.TryDequeue(out var stack))
        {
            if (BattleUI.Instance is { } view)
            {
                view.PlayBattleBackpackItem(stack.Id, stack.Count, CheckPlayBattleBackpackItem);
                return;
            }
        }
    }

    public override void GetInstanceResult(MultiPveSettleNty result)
    {
        if (InstanceManager.CurrentInstance != this || InstanceResult != null)
        {
            return;
        }
        base.GetInstanceResult(result);
        (result.isWin ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        ShowResult(InstanceResultType.Win, InstanceManager.CurrentInstanceBatch);
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        if (HasQuit)
        {
            ExitDarkTrialInstance();
        }
        else
        {
            ShowResult(InstanceResultType.TimesUp, Math.Max(0, InstanceManager.CurrentInstanceBatch - 1));
        }
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        view.ShowGlobalRank(true, BattleUI.BattleRankType.Time, BattleUI.BattleRankRewardType.Icon);
        view.ShowTopLeftTabs(
            true,
            new TopLeftTabData(Words.Of(RankTab), view.TabShowGlobalRank, view.FindTransform("GlobalRank").SceneObject),
            new TopLeftTabData(Words.Of(TeamTab), view.ShowTeamMember, view.FindTransform("TeamMember").SceneObject));
        view.ShowBackpackPreviewBtn(true);
    }

    private DarkLevel? FindRank(int rank) => rankDataList.Find(row => row.Lv == rank);

    private void ShowResult(InstanceResultType type, int wave)
    {
        if (OpenPassUI(type, ExitDarkTrialInstance, ExitTime) is { } view)
        {
            view.UpdateDarkTrialReward(type == InstanceResultType.Win, BattleTimeManager.Instance.UsedTime, wave);
            view.UpdateDungeonRewards(InstanceResult?.items);
            if (InstanceResult is { items.Count: 0 })
            {
                view.NoRewardTipText = Words.Of(type == InstanceResultType.Win ? NoPrizeText : NothingText);
            }
        }
    }
}
