using Practice;

namespace Game.Tests;

/// <summary>What a chest brings is proposed once its picture is gone.</summary>
[Trait("Takes", "long")]
public sealed class BetterPieceCardTests : TownGame
{
    private const int Chest = 20051;

    public BetterPieceCardTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 5, Map = Towns.First },
        static (server, role) =>
        {
            for (var part = 1; part <= 10; part++)
            {
                server.Things.Give(role, 400001 + (part * 1000));
            }
        })
    {
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABetterPieceFromAChestIsProposed(bool isInBag)
    {
        foreach (var piece in EquipmentManager.Instance.dicEquips.Values.ToList())
        {
            EquipmentManager.Instance.SendPutOnEquipmentReq((piece.cfgId / 1000) % 100, piece.equipId);
        }
        screen.Player.WaitFor("what it wears", () => EquipmentManager.listWearingID.Count == 10);
        Do((server, _) => server.Playing(1).Give(Chest));
        screen.Player.WaitFor("the chest", () => BackpackManager.Instance.OnGetGoodCount(Chest) == 1);
        if (isInBag)
        {
            screen.Player.ClickInMenu("ItemBackPackButton");
            screen.Player.Click("BtnUse", "BackpackUI");
        }
        else
        {
            screen.Player.Click("BtnReplace", "ItemUseTipListPool");
        }
        screen.Player.WaitFor("the gift", () => EquipmentManager.Instance.dicEquips.Count > 10);
        screen.Player.WaitFor("its picture", () => screen.Shows("RewardUI"));
        if (!isInBag)
        {
            LinkNavigationManager.OpenActorUI(null); // as a quest does that goes on by itself
            screen.Player.WaitFor("the role's view", () => screen.Shows("ActorUI"));
        }
        screen.Player.Click("BtnGet", "RewardUI");
        screen.Player.Click("BtnBack", "CurrenciesUI");
        screen.Player.Click("BtnReplace", "EquipRecommendRegion");
        screen.Player.WaitFor("a better piece on the role", () => EquipmentManager.listWearingID.Exists(id => id % 1000 > 1));
    }
}
