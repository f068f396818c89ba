using Package;

namespace Game;

/// <summary>The gifts of the first seven days on a board. One button claims the next one.</summary>
public class SevenDayUI : UIBase<SevenDayUI>
{
    private const int Days = 7;
    private const int DayText = 502208;
    private const int NotYetText = 502215;
    private const int PreviewTitle = 530395;

    /// <summary>Their gifts glitter until they are taken.</summary>
    private static readonly int[] DaysWorthAWait = [2, 5];

    private static SignInManager Manager => SignInManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("BtnGet", OnBtnGet);
        for (var day = 1; day <= Days; day++)
        {
            var number = day;
            On("Day_" + day, () => ShowContents(number));
        }
    }

    protected override void AddListeners() => Listen(EventNames.OnLoginWelfareUpdate, RefreshUI);

    protected override void UpdateDataUI() => RefreshUI();

    private void RefreshUI()
    {
        Manager.loginWelfareList.ForEach(ShowDay);
        ImageColorMgr.SetImageColor(FindComponent<Image>("BtnGet"), !Manager.CheckSeverSignBadage());
    }

    private void ShowDay(EveryDayInfo day)
    {
        if (FindIfExist("Day_" + day.loginDays) is not { } slot)
        {
            return;
        }
        // The last one has another picture in place of a text.
        var name = day.loginDays < Days ? Words.Of(day.chineseId) : GameDataUtils.GetItemName(day.rewardItem.itemId, false);
        slot.Find("TextDay")!.GetComponent<Text>()!.Content = Words.Of(DayText).Replace("xx", $"{day.loginDays}");
        slot.Find("TextItemName")!.GetComponent<Text>()!.Content = name;
        ResourceManager.SetSprite(slot.Find("ImageIcon")!.GetComponent<Image>()!, GameDataUtils.GetIcon(day.iconId));
        slot.Find("Fx")!.SceneObject.SetActive(day.status == (int)StageState.ToBeClaimed);
        if (DaysWorthAWait.Contains(day.loginDays))
        {
            slot.Find("Fx2")!.SceneObject.SetActive(day.status != (int)StageState.Claimed);
        }
        slot.Find("ImageGet")!.SceneObject.SetActive(day.status == (int)StageState.Claimed);
    }

    private static void OnBtnGet()
    {
        if (Manager.loginWelfareList.Find(static day => day.status == (int)StageState.ToBeClaimed) is { } due)
        {
            Manager.SendGetLoginWelfareReq(due.loginDays);
        }
        else if (Manager.loginWelfareList.Find(static day => day.status == (int)StageState.Ahead) is { } next)
        {
            Toast.Show(Words.Of(NotYetText).Replace("xx", $"{next.loginDays}"));
        }
    }

    private static void ShowContents(int number)
    {
        if (Manager.loginWelfareList.Find(day => day.loginDays == number) is { } day && LinkNavigationManager.OpenRewardUI(UINodesManager.TopUIRoot) is RewardUI view)
        {
            var items = FirstPayManager.GetRewardItems(day.rewardItem.itemId);
            view.SetRewardItem(
                Words.Of(PreviewTitle),
                items.ConvertAll(static item => item.Item),
                items.ConvertAll(static item => item.Count),
                items.ConvertAll(_ => day.betterExcellent),
                true,
                false,
                null);
        }
    }
}
