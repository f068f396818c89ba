using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class BallSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["ElementInstanceMonsterMeet"] = static () => ElementInstanceMonsterMeet.Open(new BlockInfo { blockId = "h01", incidentTypeId = 3 }),
        ["ElementInstanceMineDetailUI"] = static () => ElementInstanceMineDetailUI.Open(Mine()),
        ["ElementInstancePetChooseUI"] = static () => ElementInstancePetChooseUI.Open(Mine()),
        ["ElementInstanceRewardUI"] = static () =>
        {
            var found = new BlockInfo { blockId = "h60", isChallenge = true, incidentType = RandomIncidentType.IncidentType.TOOL, incidentTypeId = 1 };
            ElementInstanceManager.Instance.m_elementCopyLoginPush!.activateBlocks.Add(found);
            GlobalManager.Instance.DropGoods = [new ItemBriefInfo { cfgId = 2, count = 81 }, new ItemBriefInfo { cfgId = 78103, count = 1 }];
            ((ElementInstanceRewardUI)UIManagerControl.Instance.OpenUI("ElementInstanceRewardUI")!).RefreshUI("h60");
        },
        ["ElementInstanceSettleUI"] = static () => ((ElementInstanceSettleUI)UIManagerControl.Instance.OpenUI("ElementInstanceSettleUI")!).RefreshUI(
            [new CopyReward { itemId = 2, itemNum = 284 }, new CopyReward { itemId = 1, itemNum = 243 }, new CopyReward { itemId = 78101, itemNum = 3 }]),
    };

    private static string Mine()
    {
        ElementInstanceManager.Instance.m_elementCopyLoginPush!.activateBlocks.Add(
            new BlockInfo { blockId = "h59", isChallenge = true, incidentType = RandomIncidentType.IncidentType.MINE, incidentTypeId = 1 });
        return "h59";
    }
}
