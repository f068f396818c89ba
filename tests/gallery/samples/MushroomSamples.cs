/*
 * Opens the mushroom game at its start, in play and at its end. The ranking and the final score
 * are made up here and handed to the views, so no round has to be played for them.
 */
using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class MushroomSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["MushroomHitStartUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("MushroomHitStartUI", null, true, UIType.FullScreen);
            var best = new GetHitMouseRankRes();
            best.infos.AddRange(new[] { ("青萝", 1180), ("小豆", 640), ("周大嘴", 420), ("钱万两", 90) }.Select(static who => new HitMouseRankInfo { name = who.Item1, score = who.Item2 }));
            // Broadcast after the view has opened, so that the view can be listening by then.
            EventDispatcher.Broadcast(EventNames.MushroomHitRankInfo, best);
        },
        ["MushroomHitUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("MushroomHitUI", null, false, UIType.FullScreen);
            // Starts the round at once, without going through the start view.
            MushroomHitUI.Instance!.GoStart();
        },
        ["MushroomHitEndUI"] = static () =>
        {
            var view = (MushroomHitEndUI)UIManagerControl.Instance.OpenUI("MushroomHitEndUI")!;
            // The result has to be in the view before PlayAnimation runs below.
            view.RefreshUI(
                new Dictionary<int, int> { [0] = 4, [1] = 46, [2] = 5, [3] = 2, [4] = 7 },
                715,
                [new ItemBriefInfo { cfgId = 1, count = 644 }, new ItemBriefInfo { cfgId = 2, count = 805 }, new ItemBriefInfo { cfgId = 20002, count = 1 }],
                static () => { });
            view.PlayAnimation();
        },
    };
}
