/*
 * Opens the reward view of the memory game and fills it with three items; Show goes through the
 * view's Instance, so opening comes first.
 */
using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class CardSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["MemCollabRewardUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("MemCollabRewardUI");
            MemCollabRewardUIView.Instance!.Show(54, [new ItemBriefInfo { cfgId = 2, count = 6000 }, new ItemBriefInfo { cfgId = 11, count = 12 }, new ItemBriefInfo { cfgId = 20002, count = 1 }]);
        },
    };
}
