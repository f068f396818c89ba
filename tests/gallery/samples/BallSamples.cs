/*
 * Puts the element map and its follow-up views into a state worth looking at, by changing the
 * login push that ElementInstanceManager already holds. Several views get only a block id, so the
 * block must be in activateBlocks before they open. Block builds the entries of the map, and Mine
 * adds a finished mine and returns its id for two views.
 */
using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class BallSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["ElementInstanceUI"] = static () =>
        {
            // The manager must have received its login push by now, as nothing here creates one.
            var ball = ElementInstanceManager.Instance.m_elementCopyLoginPush!;
            // Only p01 stays, so that blocks from an earlier opening, or h59 and h60 from the
            // other samples, don't show up or appear twice.
            ball.activateBlocks.RemoveAll(static block => block.blockId != "p01");
            // One block for each of seven incident kinds, of which the mine h04 and the empty h13
            // are done.
            ball.activateBlocks.AddRange([
                Block("h01", RandomIncidentType.IncidentType.MONSTER, 3),
                Block("h04", RandomIncidentType.IncidentType.MINE, 2, true),
                Block("h07", RandomIncidentType.IncidentType.TOOL, 1),
                Block("h10", RandomIncidentType.IncidentType.RECOVRYENERGY, 1),
                Block("h13", RandomIncidentType.IncidentType.EMPTY, 0, true),
                Block("h05", RandomIncidentType.IncidentType.ROADBLOCK, 0),
                Block("h06", RandomIncidentType.IncidentType.PLAYERPROPERTY, 1)]);
            // The pet is tied to its mine by block id, so this has to match the h04 above.
            ball.minePetInfos.Add(new MinePetInfo { blockId = "h04", petId = 1 });
            ball.exploreEnergy = 17;
            ball.playerProperty.Add(new PropertyInfo { propertyId = 202, propertyValue = 115 });
            UIManagerControl.Instance.OpenUI("ElementInstanceUI", null, false, UIType.FullScreen);
        },
        ["ElementInstanceMonsterMeet"] = static () => ElementInstanceMonsterMeet.Open(new BlockInfo { blockId = "h01", incidentTypeId = 3 }),
        ["ElementInstanceMineDetailUI"] = static () => ElementInstanceMineDetailUI.Open(Mine()),
        ["ElementInstancePetChooseUI"] = static () => ElementInstancePetChooseUI.Open(Mine()),
        ["ElementInstanceRewardUI"] = static () =>
        {
            // RefreshUI is given only "h60", so the block has to be added under that same id
            // first.
            var found = new BlockInfo { blockId = "h60", isChallenge = true, incidentType = RandomIncidentType.IncidentType.TOOL, incidentTypeId = 1 };
            ElementInstanceManager.Instance.m_elementCopyLoginPush!.activateBlocks.Add(found);
            // The goods don't go through RefreshUI either; they are left in GlobalManager before
            // the view opens.
            GlobalManager.Instance.DropGoods = [new ItemBriefInfo { cfgId = 2, count = 81 }, new ItemBriefInfo { cfgId = 78103, count = 1 }];
            ((ElementInstanceRewardUI)UIManagerControl.Instance.OpenUI("ElementInstanceRewardUI")!).RefreshUI("h60");
        },
        ["ElementInstanceSettleUI"] = static () => ((ElementInstanceSettleUI)UIManagerControl.Instance.OpenUI("ElementInstanceSettleUI")!).RefreshUI(
            [new CopyReward { itemId = 2, itemNum = 284 }, new CopyReward { itemId = 1, itemNum = 243 }, new CopyReward { itemId = 78101, itemNum = 3 }]),
    };

    /// <summary>
    /// The row becomes incidentTypeId, and isDone becomes isChallenge.
    /// </summary>
    private static BlockInfo Block(string id, RandomIncidentType.IncidentType kind, int row, bool isDone = false) =>
        new() { blockId = id, incidentType = kind, incidentTypeId = row, isChallenge = isDone };

    /// <summary>
    /// Runs as an argument of Open, so the block is in the list before the view starts.
    /// </summary>
    private static string Mine()
    {
        ElementInstanceManager.Instance.m_elementCopyLoginPush!.activateBlocks.Add(
            new BlockInfo { blockId = "h59", isChallenge = true, incidentType = RandomIncidentType.IncidentType.MINE, incidentTypeId = 1 });
        return "h59";
    }
}
