/*
 * Opens three battle views, the backpack, the offer of a buff and the details of a buff, and hands
 * each its data through its own methods. No record is heard beforehand, so the arguments here are
 * what to change for another picture.
 */
using Game;
using Action = System.Action;

namespace ViewGallery;

internal sealed class BlessingSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["BattleBackpackUI"] = static () =>
        {
            var view = (BattleBackpackUI)UIManagerControl.Instance.OpenUI("BattleBackpackUI")!;
            view.SetTitleName("战利品");
            view.ShowTips(true, "本场战斗可能获得以下奖励");
            // Each pair is an item id and its count.
            view.SetItem(
                [(20001, 3), (401003, 1), (21007, 12), (2, 4300)],
                new XDict<int, int> { [0] = 10, [3] = 15, [5] = 20 },
                "");
        },
        ["BattleGlobalBuyBuffUI"] = static () => ((BattleGlobalBuyBuffUI)UIManagerControl.Instance.OpenUI("BattleGlobalBuyBuffUI")!).SetData(
            38001, "2", 707400, new BuffOffer("攻击提高30%", 707420, 3, 15, static () => { }), null),
        ["BattleBuffDetailUI"] = static () => ((BattleBuffDetailUI)UIManagerControl.Instance.OpenUI("BattleBuffDetailUI")!).SetData(
            38001, 7000033, 707400, "攻击提高30%", 707420),
    };
}
