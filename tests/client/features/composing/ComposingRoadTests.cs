using Package;
using Practice;

namespace Game.Tests;

/// <summary>From the town to the pot, and things of others out of it.</summary>
[Trait("Takes", "long")]
public sealed class ComposingRoadTests : TownGame
{
    private const int CopperStar = 8;
    private const int PurpleSword = 401007;
    private const int OrangeSword = 401008;

    public ComposingRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 15, Map = Towns.First },
        static (server, role) =>
        {
            server.Things.Give(role, CopperStar, 9);
            server.Things.Give(role, 7, 10);
            server.Things.Give(role, PurpleSword, 4);
            foreach (var piece in role.Own<Wardrobe>().Part(1).equips)
            {
                piece.excellentAttrs.ForEach(attr => attr.color = 0.5f);
            }
            role.Own<Wardrobe>().Part(1).equips[0].excellentAttrs[0].color = 1;
        })
    {
    }

    private static long Count(int item) => BackpackManager.Instance.OnGetGoodCount(item);

    [Fact]
    public void ThreeOfOneMakeABetterOne()
    {
        var best = Ask(static role => role.Own<Wardrobe>().Part(1).equips[0].equipId);
        Player.ClickInMenu("MeltingPotBtn");
        Player.Click("btnCompose", "MeltingPotUI");
        Player.WaitFor("the better sword", () => Count(OrangeSword) == 1);
        Assert.Equal([best], BackpackManager.Instance.OnGetGood(PurpleSword)!.Select(goods => goods.GetLongId()));
        Player.Step(20); // right behind the first press it would be a mistake
        Player.Click("btnCompose", "MeltingPotUI");
        Player.WaitFor("what is short", () => Player.Sees("不够"));

        Player.ClickText("材料", "MeltingPotUI");
        Player.TypeInto("m_InputField", "2");
        Player.Click("btn_desc", "MeltingPotUI");
        Player.Click("btn_max", "MeltingPotUI");
        Player.Click("btnCompose", "MeltingPotUI");
        Player.WaitFor("two of silver", () => Count(CopperStar + 1) == 2 && Count(CopperStar) == 1);
    }

    /// <summary>What is asked for by others than this view.</summary>
    [Fact]
    public void TheServerKeepsToTheRecipes()
    {
        foreach (var (item, num, refused) in new[] { (701008, 1, Status.DATA_NOT_CAN_COMPOSITE), (OrangeSword, 0, Status.INVALID_PARAMS), (CopperStar, 1, Status.DATA_NOT_CAN_COMPOSITE) })
        {
            NetworkManager.Send(new ComposeItemReq { itemId = item, num = num }, ServerType.Depend);
            Player.WaitFor("the refusal", () => screen.TakeErrors().Exists(error => error.Contains($" {refused} ")));
        }
        Assert.Equal((4, 9), (Count(PurpleSword), Count(CopperStar)));
    }
}
