using Game;
using Package;
using Play;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class SlaySpireSamples : ISamples
{
    private static SlaySpireManager Tower => SlaySpireManager.Instance;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["SlaySpireUI"] = static () => Open(12),
        ["SlayChallengeUI"] = static () =>
        {
            News.Hear(new KillingTowerFloorInfoRes { totalfloor = 30, curFloor = 12, floorInfo = new KillingTowerFloorInfo { floor = 12 } });
            SlayChallengeUI.OpenChallengeUI(static () => { }, Tower);
        },
        ["SlayTreasureBox"] = static () => SlayTreasureBox.OpenTreasureUI(static () => { }),
        ["SlayCaiQuan"] = static () =>
        {
            SlayCaiQuanUI.OpenSlayCaiQuanUI(static _ => { });
            News.Hear(new KillingTowerStoneRes { info1 = 2, info2 = 3, result = 2 });
        },
        ["SlaySpireTips"] = static () => SlaySpireTips.OpenSlaySpireTips(Words.Of(780031)),
        ["RewardDisplay"] = static () => News.Hear(new KillingTowerPassRewardEx { addHp = 1240, resetResourceitemId = { 8, 7 } }),
        ["SlayOccupier"] = static () =>
        {
            var holder = new KillingTowerGrabRoleInfo { roleName = "陆长风", roleMaxHp = 5000, roleCurHp = 5000, roleLv = 24, roleFight = 8800, roleType = 7 };
            News.Hear(new KillingTowerFloorInfoRes
            {
                totalfloor = 30,
                curFloor = 12,
                floorInfo = new KillingTowerFloorInfo { floor = 9, doorInfo = { new PredictDoorInfo { status = 4, grabRoleInfo = holder } } },
            });
            Tower.CurrentSelectDoor = 0;
            SlayOccupier.OpenSlayPeepInfoUI(new KillTowerResourceInfo
            {
                captureTime = 5400,
                curItemInfo = { Yield(2, 1200), Yield(21301, 6) },
                petList = { new KillTowerPetInfo { petId = 5001, petStar = 3 } },
            });
        },
        ["SlayResTipUI"] = static () => News.Hear(new KillingTowerClickCaptureButtonRes { quality = 2, captureName = "陆长风", unitItemInfo = { Yield(2, 400), Yield(21301, 2) } }),
        ["SlayOccupyReward"] = static () => News.Hear(new KillingTowerSeeResourceInfoRes { quality = 1, unitItemInfo = { Yield(2, 400), Yield(21301, 1) }, curItemInfo = { Yield(2, 1600), Yield(21301, 4) } }),
    };

    /// <summary>The player has climbed so high, and looked behind three doors. The server knows it, too.</summary>
    private static void Open(int floor)
    {
        Samples.Server.Do(server =>
        {
            var climb = server.Players[0].Role.Own<SpireClimb>();
            (climb.Seed, climb.Best) = (5, floor);
            climb.Ascend(floor);
            climb.Seen = [0, 1, 3];
        });
        News.Hear(new KillingTowerInfoPush { totalfloor = 30, curFloor = floor, leavTimes = 1, curHp = 610, maxHp = 1051 });
        Tower.OpenSlaySpireUI();
        News.Hear(new KillingTowerFloorInfoRes
        {
            totalfloor = 30,
            curFloor = floor,
            leavTimes = 1,
            resourceFloor = 7,
            floorInfo = new KillingTowerFloorInfo
            {
                floor = floor,
                openDoorTimes = 1,
                doorInfo = { Door(0, 1, 1, 780011), Door(1, 1, 2, 780021), Door(2, 0, 0, 0), Door(3, 1, 6, 780025) },
                addBuffInfo = { Slot(0, 1, true), Slot(1, 2, false) },
                reduceBuffInfo = { Slot(0, 4, false), Slot(1, 5, true) },
            },
        });
    }

    private static PredictDoorInfo Door(int index, int state, int type, int name) => new() { index = index, status = state, doorType = type, name = name == 0 ? "" : Words.Of(name) };

    private static KillingTowerBuffInfo Slot(int index, int row, bool isOn) =>
        new() { index = index, buffIndex = row, buffType = row < 4 ? 1 : 2, resCondition = 2, resMaxValue = 5, resValue = isOn ? 6 : 3, resId = 8, isAdd = isOn, buffEffect = 20 };

    private static KillTowerItemInfo Yield(int item, int count) => new() { itemId = item, itemNum = count };
}
