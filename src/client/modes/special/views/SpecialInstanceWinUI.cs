using Package;

namespace Game;

/// <summary>
/// What a special fight has come to, in a window of its own. Fights end in the common one; a feature may open this one.
/// </summary>
public class SpecialInstanceWinUI : UIBase<SpecialInstanceWinUI>
{
    private const int TimeText = 501004;
    private const int WavesText = 513536;

    public void UpdateData(DefendFightBtlResultNty result)
    {
        Show(
            result.result.winnerId == EntityWorld.Instance.EntSelf?.ID,
            result.normalDropItems.ConvertAll(static item => (item.cfgId, item.count)),
            result.extendDropItems.ConvertAll(static item => (item.cfgId, item.count)));
        SetText("time", $"{Words.Of(TimeText)} {TimeConverter.GetTime(result.result.killTargetUsedTime, TimeFormat.HHMMSS)}");
        SetText("num", DefendFightManager.Instance.DescribeProgress(result.maxWave));
        On("exitButton", static () =>
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.InstanceExit);
            EventDispatcher.Broadcast(GuideManager.EventNames.InstanceWin);
            DefendFightManager.Instance.ExitDefendFightReq(false);
        });
    }

    /// <param name="batch">the last wave; below 0 for none</param>
    public void UpdateData(ResultExperienceCopyNty result, int batch)
    {
        Show(true, result.item.ConvertAll(static item => (item.typeId, item.count)), []);
        SetText("time", "");
        SetText("num", batch < 0 ? "" : Words.Of(WavesText, batch));
        On("exitButton", static () => SpecialFightManager.Instance.ExitExperienceReq(false));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Utils.WinSetting(true);
    }

    protected override void OnDisable()
    {
        Utils.WinSetting(false);
        base.OnDisable();
    }

    private void Show(bool isWon, List<(int Id, long Count)> rewards, List<(int Id, long Count)> more)
    {
        ResourceManager.SetCodeSprite(FindComponent<Image>("ResultImage"), isWon ? "win_01" : "failure_bg_zi01");
        ResourceManager.SetCodeSprite(FindComponent<Image>("ResultImageFx"), isWon ? "win_Light_01" : "win_Light_02");
        SetText("exp", CountOf(SpecialItem.Exp));
        SetText("gold", CountOf(SpecialItem.Gold));
        Fill("rewardItems", rewards.FindAll(static reward => reward.Id is not (SpecialItem.Exp or SpecialItem.Gold)));
        ShowPart("RewardBgsBoss", more.Count > 0);
        Fill("BossRewardItems", more);

        string CountOf(int currency) => rewards.Find(reward => reward.Id == currency).Count.ToString();
    }

    private void Fill(string list, List<(int Id, long Count)> items)
    {
        var cells = FindComponent<ListPool>(list);
        cells.Create(items.Count, index => cells.GetItemComponent<RewardItem>(index).SetRewardItem(items[index].Id, items[index].Count));
    }
}
