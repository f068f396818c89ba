using Package;
using Practice;

namespace Game.Tests;

/// <summary>From a gem in the bag to a stronger role, and back.</summary>
[Trait("Takes", "long")]
public sealed class GemRoadTests : TownGame
{
    private const int SmallGem = 30101;

    public GemRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First },
        static (server, role) => server.Things.Give(role, SmallGem, 12))
    {
    }

    private static long Attack => RoleAttrTool.GetAtk(EntityWorld.Instance.EntSelf!);

    private static int Inlaid(int hole) => GemGlobal.GetGemInfo(EquipLibType.ELT.Weapon, hole)!.typeId;

    [Fact]
    public void AGemMakesTheRoleStronger()
    {
        var before = Attack;
        Player.ClickInMenu("ItemRefiningButton");
        Player.Click("BtnEquipGem");
        foreach (var hole in new[] { 1, 3 })
        {
            Player.Click("slot" + hole, "GemUI");
            Player.Click("btnComposeOne", "GemSelectUI");
            Player.WaitFor("a greater gem", () => BackpackManager.Instance.OnGetGoodCount(SmallGem + 1) == 1);
            Player.Click("PetID0", "GemSelectUI");
            Player.Click("btnWear", "GemSelectUI");
            Player.WaitFor("the gem in its hole", () => Inlaid(hole) > 0);
            Player.Step(5);
            Assert.False(screen.Shows("GemSelectUI"));
        }
        Assert.True(Attack > before);

        Player.Click("slot3", "GemUI");
        Player.Click("btnRaise", "GemSingleUI");
        Player.Click("imgGrid1", "GemComposeUI");
        foreach (var made in new[] { 1, 2 })
        {
            Player.Click("btnCompose", "GemComposeUI");
            Player.WaitFor("a gem of the second level", () => BackpackManager.Instance.OnGetGoodCount(SmallGem + 1) == made);
        }
        Player.Click("GemNavCell0", "GemComposeUI");
        Player.Click("btnCompose", "GemComposeUI");
        Player.WaitFor("the third level in the hole", () => Inlaid(3) == SmallGem + 2);
        Assert.Equal(SmallGem + 1, Inlaid(1));
        Assert.False(screen.Shows("GemComposeUI") || screen.Shows("GemSingleUI"));

        foreach (var hole in new[] { 1, 3 })
        {
            Player.Click("slot" + hole, "GemUI");
            Player.Click("btnUndress", "GemSingleUI");
            Player.WaitFor("the gem in the bag", () => Inlaid(hole) == 0);
        }
        Assert.Equal(before, Attack);
    }

    /// <summary>What he composes then is lost for his holes for some levels.</summary>
    [Fact]
    public void WhoIsTooLowForTheGreaterGemIsToldBefore()
    {
        Do((server, role) =>
        {
            server.Things.Pay(role, (SmallGem, 12));
            server.Playing(role.Id)!.Give(SmallGem + 2, 3);
        });
        Player.ClickInMenu("ItemRefiningButton");
        Player.Click("BtnEquipGem");
        Player.Click("slot1", "GemUI");
        Assert.Contains("25级", Player.WordsOf("texBest"));
        Assert.NotNull(Player.Find("notice1"));
        Player.Click("btnComposeOne", "GemSelectUI");
        Player.WaitFor("no dot on the hole", () => Player.Find("notice1") is null);
    }
}
