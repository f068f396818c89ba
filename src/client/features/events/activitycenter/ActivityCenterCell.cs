/*
 * Fills one card of the activity center from the server's status and the configured row.
 * ActivityCenterUI calls Show for a real activity and ShowNothing for the places that fill up the
 * last row; each switches both parts, so a cell can change from one use to the other. The level
 * test and the state words are static because the window uses them too when a card is pressed.
 */
using GameData;
using Package;
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;

namespace Game;

/// <summary>The card of one activity: its hours, what it brings, and whether it runs.</summary>
public class ActivityCenterCell : BaseUIBehaviour
{
    private const int WaitText = 530145;
    private const int RunsText = 530146;
    private const int OverText = 530147;
    private const int AlwaysText = 530148;
    private const int NotTodayText = 788151;
    private const int LockText = 788152;

    private static readonly Color Calm = new(1, 0.49f, 0.294f, 1);
    private static readonly Color Lively = new(0, 1, 0, 1);

    /// <summary>
    /// Without a player the comparison with null is false, so the card counts as locked.
    /// </summary>
    public static bool IsHighEnough(HuoDongZhongXin row) => EntityWorld.Instance.EntSelf?.Lv >= row.minLv;

    /// <summary>
    /// PrepareOpen and Wait both end in the last case.
    /// </summary>
    public static int WordsOf(AS state) => state switch { AS.Start => RunsText, AS.Close => OverText, AS.NotOpen => NotTodayText, _ => WaitText };

    public void Show(ActiveCenterInfo info, HuoDongZhongXin row, Action press)
    {
        ShowPart("Card", true);
        ShowPart("Waiting", false);
        ResourceManager.SetSprite(FindComponent<Image>("imgIcon"), GameDataUtils.GetIcon(row.Icon));
        SetText("Name", row.activities);
        SetText("txtOpenTime", ActivityCenterUI.GetOpenTimeSection(row) is { } hours
            ? $"{hours}"
            : ActivityCenterManager.Instance.GetFormatOpenTime(row, false, false, ""));
        // A negative number stands for no limit and is shown as a word; 0 is shown as 0.
        SetText("txtRemainNum", info.remainTimes < 0 ? Words.Of(AlwaysText) : $"{info.remainTimes}");
        SetText("txtPeopleNum", $"{row.people}");
        var rewards = FindComponent<ListPool>("Rewards");
        rewards.Create(row.award.Count, index => rewards.GetItemComponent<GiftRewardItem>(index).SetItem(row.award[index], 0));
        ShowState(info.status, row);
        FindComponent<ButtonCustom>("Card").onClickCustom = _ => press();
    }

    /// <summary>The end of a row.</summary>
    public void ShowNothing()
    {
        ShowPart("Card", false);
        ShowPart("Waiting", true);
    }

    private void ShowState(AS state, HuoDongZhongXin row)
    {
        // The lock goes before the state: a card above the player's level shows the level it needs
        // and no state word, even while the activity runs.
        var isLocked = !IsHighEnough(row);
        ShowPart("imgLock", isLocked);
        SetText("txtRequireLv", isLocked ? Words.Of(LockText, row.minLv) : "");
        SetText("txtOprate", isLocked ? "" : Words.Of(WordsOf(state)));
        FindComponent<Text>("txtOprate").Color = state == AS.Start ? Lively : Calm;
    }
}
