/*
 * Shows the views that end or interrupt a battle: victory, defeat, clean-up, introduction and
 * revival. Most actions open the view first and then call its own methods with sample numbers,
 * since those methods need the opened instance. Drop and Reward shorten the item lists.
 */
using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class BattleSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["CommonBattlePassUI"] = static () =>
        {
            // The calls below act on the instance returned here, so opening has to come first.
            var view = LinkNavigationManager.OpenCommonBattlePassUI()!;
            view.PlayAnimation(InstanceResultType.Win);
            view.UpdateDungeonRewards([Reward(1, 12800), Reward(2, 3400), Reward(401009, 1), Reward(407012, 1), Reward(20002, 3), Reward(21007, 1), Reward(20001, 2)]);
            // Both buttons are switched on together, so the row is seen at its fullest, along with
            // seven rewards above.
            view.BtnStatictisVisibity = view.BtnAgainVisibility = true;
            view.OnCountDownToExit(9, null);
        },
        ["BattleLoseUI"] = static () =>
        {
            var view = LinkNavigationManager.OpenBattleLoseUI()!;
            // The recommended power and the button for another try are both optional parts,
            // switched on here by true.
            view.ShowRecommendPower(true, 5200);
            view.ShowBtnAgainBtn(true);
            view.OnCountDown(9, null);
        },
        ["BattlePassUI"] = static () =>
        {
            // SetConsummation takes no rewards, so they are put into GlobalManager before the view
            // opens.
            GlobalManager.Instance.DropGoods = [Reward(1, 1280), Reward(2, 340), Reward(20002, 3), Reward(21007, 1), Reward(20001, 2)];
            ((BattlePassUIView)UIManagerControl.Instance.OpenUI("BattlePassUI")!).SetConsummation(2);
        },
        ["InstanceCleanFinishUI"] = static () =>
        {
            var view = (InstanceCleanFinishUI)UIManagerControl.Instance.OpenUI("InstanceCleanFinishUI")!;
            // Each inner list is one cleaned run, here with three and four drops.
            view.AddInstanceCleanFinishItems([[Drop(1, 340), Drop(2, 900), Drop(20001, 1)], [Drop(1, 340), Drop(2, 1020), Drop(401003, 1), Drop(21001, 3)]]);
        },
        ["SlowMotionIntroductionUI"] = static () =>
            ((SlowMotionIntroductionUI)UIManagerControl.Instance.OpenUI("SlowMotionIntroductionUI")!).SetInit("黑风寨主"),
        ["GlobalReliveDialogUI"] = static () =>
            GlobalReliveDialogUIViewModel.Instance.ShowAsOKCancelContent("", 3, 20, "立即复活", null, null, "满状态回到战场"),
        ["GlobalReliveUI"] = static () =>
        {
            var view = (GlobalReliveUI)UIManagerControl.Instance.OpenUI("GlobalReliveUI")!;
            view.ShowBuyBtn(true, null, 3, 20);
            view.ShowExitBtn(true, null);
            // Counts down from 12 with null as the callback, so nothing of the sample runs at the
            // end.
            view.SetCountDown(12, null);
        },
    };

    /// <summary>
    /// Same pair as in Reward, but a DropItem names its item by typeId and an ItemBriefInfo by
    /// cfgId.
    /// </summary>
    private static DropItem Drop(int id, int count) => new() { typeId = id, count = count };

    private static ItemBriefInfo Reward(int id, int count) => new() { cfgId = id, count = count };
}
