using Package;
using Practice;

namespace Game.Tests;

/// <summary>A player left before deciding on what a wash had brought.</summary>
[Trait("Takes", "long")]
public sealed class WaitingWashTests : TownGame
{
    private const int GreatSword = 401016;

    public WaitingWashTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 32, Map = Towns.First },
        static (server, role) =>
        {
            server.Things.Give(role, GreatSword);
            var part = role.Own<Wardrobe>().Part(1);
            (part.wearingId, part.equips[0].refineData) = (part.equips[0].equipId, new NoteData { attrId = 201, value = 17, color = 0.9f, position = 1 });
        })
    {
    }

    [Fact]
    public void TheTownRemindsOfIt()
    {
        screen.Player.Click("BtnRight", "DialogBoxUI");
        screen.Player.WaitFor("the result", () => screen.Player.WordsOf("ExtraAttrText")?.Contains("17") == true);
        screen.Player.Click("BtnWashChange");
        screen.Player.WaitFor("it on the sword", () => EquipGlobal.GetWearingEquipSimpleInfoByPos(EquipLibType.ELT.Weapon)!.excellentAttrs[1].value == 17);
        screen.Player.Click("BtnBack", "CurrenciesUI");
        screen.Player.Step(30);
        Assert.False(screen.Shows("DialogBoxUI"));
    }
}
