using Package;

namespace Game;

/// <summary>How far the player has come in fights that go on from stage to stage or from wave to wave.</summary>
public partial class CommonBattlePassUI
{
    private const int WavesText = 513536;
    private const int FirstStageText = 512053;
    private const int LastStageText = 512054;
    private const int WonInTimeText = 50710;
    private const int LostAtWaveText = 50709;

    /// <summary>The survival challenge.</summary>
    public void UpdateScResultUI(SecretAreaChallengeResultNty? result)
    {
        if (result != null)
        {
            ShowStages(result.startStage - 1, result.endStage);
            UpdateDungeonRewards(result.copyRewards);
        }
    }

    /// <summary>A boss of the tower.</summary>
    /// <param name="level">that it guards</param>
    public void UpdateSSResultUI(KillingTowerKillBossOverPush? result, int level)
    {
        if (result != null)
        {
            ShowStages(level - 1, level);
            UpdateDungeonRewards(result.copyRewards);
        }
    }

    /// <summary>A duel in the tower.</summary>
    public void UpdateSSPVPResultUI(KillingTowerPeepDungeonOverPush? result) => UpdateDungeonRewards(result?.rewardList);

    public void UpdateTowerCopyUI(DefendFightBtlResultNty result)
    {
        PassTimeTextContent = PassTime(result.result.killTargetUsedTime);
        BtnTipTextContent = DefendFightManager.Instance.DescribeProgress(result.maxWave);
        UpdateDungeonRewards([.. result.normalDropItems.Concat(result.extendDropItems)
            .GroupBy(static item => item.cfgId, static (id, same) => new ItemBriefInfo { cfgId = id, count = same.Sum(static item => item.count) })]);
    }

    /// <param name="time">seconds until the victory</param>
    /// <param name="wave">of the defeat</param>
    public void UpdateDarkTrialReward(bool isWin, int time, int wave) => PassTimeTextContent = isWin
        ? Words.Of(WonInTimeText, TimeConverter.GetTime(time, TimeFormat.HHMMSS))
        : Words.Of(LostAtWaveText, wave);

    private static string PassTime(int seconds) => $"{Words.Of(PassTimeText)} {TimeConverter.GetTime(seconds, TimeFormat.HHMMSS)}";

    private void ShowStages(int first, int last)
    {
        CurrentStageVisibility = true;
        PassTimeVisibility = false;
        FindComponent<Text>("StartStageText").Content = Words.Of(FirstStageText, Math.Max(first, 1));
        FindComponent<Text>("EndStageText").Content = Words.Of(LastStageText, last);
    }
}
