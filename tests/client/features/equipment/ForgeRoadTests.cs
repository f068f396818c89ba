using Package;
using Practice;

namespace Game.Tests;

/// <summary>A sword on its way through the window where worn equipment is made better.</summary>
[Trait("Takes", "long")]
public sealed class ForgeRoadTests : TownGame
{
    private const int GreatSword = 401016;
    private const int OldSword = 401012;
    private const int Scroll = 25301;

    public ForgeRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 32, Map = Towns.First, Purse = { [Currency.Gold] = 20_000 } },
        static (server, role) =>
        {
            foreach (var (item, count) in new[] { (GreatSword, 1), (OldSword, 1), (7, 30), (10, 5), (Scroll, 2), (33005, 12) })
            {
                server.Things.Give(role, item, count);
            }
        })
    {
    }

    private static EquipLib Part => EquipmentManager.Instance.GetLib(EquipLibType.ELT.Weapon)!;

    private static EquipSimpleInfo Sword => EquipmentManager.Instance.GetWorn(Part)!;

    private static long Attack => RoleAttrTool.GetAtk(EntityWorld.Instance.EntSelf!);

    [Fact]
    public void EveryTabMakesTheSwordBetter()
    {
        EquipmentManager.Instance.SendPutOnEquipmentReq(1, Part.equips.Find(piece => piece.cfgId == GreatSword)!.equipId);
        Player.WaitFor("the sword", () => Sword?.cfgId == GreatSword);
        Player.ClickInMenu("ItemRefiningButton");
        Player.WaitFor("the window", () => Player.Find("Attr02", "Attr1Strengthen") is not null);

        Player.Click("EquipCenter");
        Player.WaitFor("other swords", () => screen.Shows("EquipDetailedPopUI"));
        Player.Step(15);
        Player.ClickAt(new(20, 20));
        Player.WaitFor("them gone", () => !screen.Shows("EquipDetailedPopUI"));

        var (attack, promise) = (Attack, long.Parse(Player.WordsOf("Attr02", "Attr1Strengthen")!) - long.Parse(Player.WordsOf("Attr01", "Attr1Strengthen")!));
        Player.Click("BtnAutoStrengthen");
        Player.WaitFor("some levels", () => Part.lv == 5);
        Assert.True(Attack > attack + promise);
        Player.WaitFor("the end of the roll", () => Player.WordsOf("NextSuccessRatio") == "0/100");
        Do(static role => role.Own<Wardrobe>().Part(1).lv = 10);
        Do(role => role.Purse[Currency.Gold] = 1);

        Player.Click("BtnEquipStarUp");
        Player.Click("PetID2", "StarStoneItemRegion");
        Player.Click("BtnStarUp");
        Player.WaitFor("the hint at the level of the part", () => Player.Sees("10级"));

        Do(role => role.Purse[Currency.Gold] = 20_000);
        Player.Click("BtnEquipWash");
        Player.Click("BtnWash");
        Player.WaitFor("a result", () => !EquipDetailedUI.Instance!.IsFirstWash);
        Player.Click("BtnEquipEnchantment");
        Player.Click("BtnLeft", "DialogBoxUI");
        var rolled = Player.WordsOf("ExtraAttrText");
        Player.Click("BtnWashChange");
        Player.WaitFor("the new attribute", () => Sword.position >= 0);
        Assert.StartsWith(Player.WordsOf("AttrText", "BrilliantAttr1")!, rolled);

        Player.Click("BtnEquipEnchantment");
        attack = Attack;
        Player.Click("EnchantmentItem1");
        var enchant = Player.Find("btnReplace", "EquipEnchantMentUI").GetComponent<ButtonCustom>();
        enchant.onClickCustom(enchant.SceneObject);
        enchant.onClickCustom(enchant.SceneObject);
        Player.WaitFor("the enchantment", () => Sword.enchantAttrs.Count > 0 && Attack > attack);
        Assert.Equal(1, BackpackManager.Instance.OnGetGoodCount(Scroll));

        Player.Click("BtnEquipForging");
        Player.Click("BtnForge");
        Player.WaitFor("the suit", () => Sword.suitId == 400);
    }

    [Fact]
    public void APieceThatHoldsItsPartBackSaysSo()
    {
        EquipmentManager.Instance.SendPutOnEquipmentReq(1, Part.equips.Find(static piece => piece.cfgId == OldSword)!.equipId);
        Player.WaitFor("the sword", () => Sword?.cfgId == OldSword);
        Part.lv = 30;
        LinkNavigationManager.OpenEquipStrengthenUI(EquipLibType.ELT.Weapon, null);
        Player.WaitFor("what helps", () => Player.Sees("换上更高阶的装备"));
    }

    /// <summary>Only the shirt can be forged.</summary>
    [Fact]
    public void TheHintIsAboutTheSuitsThatAreListed()
    {
        const int redShirt = 402024;
        Do((server, _) => server.Players[0].Give(redShirt));
        Player.WaitFor("the shirt", static () => EquipmentManager.Instance.GetLib(EquipLibType.ELT.Shirt)!.equips.Count > 0);
        EquipmentManager.Instance.SendPutOnEquipmentReq((int)EquipLibType.ELT.Shirt, EquipmentManager.Instance.GetLib(EquipLibType.ELT.Shirt)!.equips[0].equipId);
        Player.WaitFor("it on", static () => EquipGlobal.CheckEquipCanForging(EquipLibType.ELT.Shirt));
        Player.ClickInMenu("ItemRefiningButton");
        Player.Click("BtnEquipForging");
        Player.WaitFor("the hint", () => Player.Sees(Words.Of(510206)));
    }

    /// <summary>The player looks at something else before the answer comes.</summary>
    [Fact]
    public void AWashedAttributeWaitsWithItsPiece()
    {
        var great = Part.equips.Find(piece => piece.cfgId == GreatSword)!;
        EquipmentManager.Instance.SendPutOnEquipmentReq(1, great.equipId);
        Player.WaitFor("the sword", () => Sword == great);
        LinkNavigationManager.OpenEquipWashUI(EquipLibType.ELT.Weapon, null);
        Player.WaitFor("the washing", () => screen.Shows("EquipDetailedUI"));
        Player.Step(20);
        EquipmentManager.Instance.SendRefineEquipReq(1, 0, great.equipId);
        var view = EquipDetailedUI.Instance!;
        view.RefreshUI(EquipDetailedUIState.EquipWash, EquipLibType.ELT.Shirt);
        Player.WaitFor("the result", () => great.refineData is not null);
        Assert.True(view.IsFirstWash);
        view.RefreshUI(EquipDetailedUIState.EquipWash, EquipLibType.ELT.Weapon);
        Player.Click("BtnWashChange");
        Player.WaitFor("it on the sword", () => great.position == 0);
    }
}
