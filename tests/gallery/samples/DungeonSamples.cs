using Game;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class DungeonSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["InstanceSelectUI"] = static () =>
        {
            Fill();
            InstanceManagerUI.OpenInstanceSelectUI(10102);
        },
        ["MopUpDialogUI"] = static () => ((MopUpDialogUI)UIManagerControl.Instance.OpenUI("MopUpDialogUI")!).RefreshUI(10101),
        ["SweepRewardUI"] = static () => SweepRewardUI.OpenListRewardUI<InstanceCleanFinishItem>(
            "扫荡奖励", 2, nameof(InstanceCleanFinishItem), static (index, row) => row.SetRewardItems([new() { typeId = 2, count = 900 }, new() { typeId = 20001, count = 1 }], index + 1)),
        ["InstanceDetailUI"] = static () =>
        {
            Fill();
            InstanceManagerUI.OpenInstanceUI(10102);
        },
        ["DungeonCountDownUI"] = static () => ((DungeonCountDownUI)UIManagerControl.Instance.OpenUI("DungeonCountDownUI")!).UpdateNum(9),
        ["VipTasteCardUI"] = LinkNavigationManager.OpenVipTasteCardUI,
        ["VipTasteCardUI.Over"] = static () =>
        {
            EntityWorld.Instance.EntSelf!.VipLv = 4;
            LinkNavigationManager.OpenVipLimitardExprieUI();
        },
    };

    /// <summary>One stage is won, one is open.</summary>
    private static void Fill()
    {
        var chapter = new ChapterInfo { chapterId = 1, totalStar = 2 };
        chapter.dungeons.Add(new DungeonInfo { dungeonId = 10101, clearance = true, star = 2, remainingChallengeTimes = 9 });
        chapter.dungeons.Add(new DungeonInfo { dungeonId = 10102, remainingChallengeTimes = 10 });
        chapter.dungeons.Add(new DungeonInfo { dungeonId = 10103, remainingChallengeTimes = 10 });
        var boxes = new GetChapterAwardDataRes { canReadChapterAwardId = 1 };
        boxes.chapterAwards.AddRange(new[] { 3, 6, 9 }.Select(need => new ChapterAwardInfo { chapterAwardId = BoxRewardManager.Instance.MakeBoxRewardID(1, 101, need) }));
        News.Hear(new GetDungeonDataRes { chapterInfo = new TypeInfo { dungeonType = DungeonType.ENUM.Normal, chapters = { chapter } } });
        News.Hear(boxes);
    }
}
