using GameData;

namespace Game.Tests;

/// <summary>A career's body 100; equipment 1 is a weapon, 2 clothes; fashions are called after what they are.</summary>
public sealed class ExteriorArithmeticUnitTests
{
    private readonly List<string> loaded = [];

    public ExteriorArithmeticUnitTests()
    {
        Tables.Fill(new RoleCreate { profession = 4, modle = 100 });
        Tables.Fill(Equipment(1), Equipment(2), Equipment(3), Equipment(4));
        Tables.Fill(Body(1, 1), Body(2, 2), Body(3, 1), Body(4, 2));
        Tables.Fill(
            new ShiZhuangXiTong { ID = "weapon", kind = 1, itemsID = 3 },
            new ShiZhuangXiTong { ID = "clothes", kind = 2, itemsID = 4 },
            new ShiZhuangXiTong { ID = "body", kind = 1, IsModelChange = 1, model = 200 },
            new ShiZhuangXiTong { ID = "wing", kind = 3, model = 50 });
    }

    /// <summary>Body, rider, weapon, its glow, clothes, wing.</summary>
    [Theory]
    [InlineData("", 0, 0, 0, "100 0 1 5 2 7")]
    [InlineData("", 300, 0, 0, "300 0 1 5 0 7")]
    [InlineData("weapon,clothes", 300, 0, 0, "100 0 3 0 4 7")]
    [InlineData("clothes,body,wing", 300, 0, 0, "200 0 1 5 0 50")]
    [InlineData("body,unknown", 0, 400, 0, "400 200 1 5 0 7")]
    [InlineData("weapon,wing", 300, 400, 500, "500 0 0 0 0 0")]
    public void WhatComesLaterCoversWhatCameBefore(string fashions, int server, int mount, int client, string look)
    {
        var unit = Dressed();
        unit.FashionIDs = [.. fashions.Split(',', StringSplitOptions.RemoveEmptyEntries)];
        (unit.ServerModelID, unit.MountModelID, unit.ClientModelID) = (server, mount, client);
        Assert.Equal(look, LookOf(unit));
    }

    [Fact]
    public void WhoRidesStandsInWindowsOnFoot()
    {
        var unit = Dressed();
        unit.MountModelID = 400;
        Assert.Equal((400, 100), (unit.FinalModelID, unit.FinalPersonModelID));
    }

    [Fact]
    public void AnotherBodyForAWhileCoversEverythingAndLeavesNothingBehind()
    {
        var unit = Dressed();
        unit.FashionIDs = ["body", "wing"];
        var own = LookOf(unit);
        unit.FormModelID = 600;
        Assert.Equal("600 0 0 0 0 0", LookOf(unit));
        unit.FormModelID = 0;
        Assert.Equal(own, LookOf(unit));
    }

    [Fact]
    public void OnlyWhatChangedIsLoaded()
    {
        var unit = Dressed();
        Assert.Empty(loaded);
        unit.IsAutoUpdateExterior = true;
        Assert.Equal(["body", "weapon", "clothes", "wing"], Take());

        unit.WingID = 8;
        unit.EquipIDs = [1, 2];
        Assert.Equal(["wing"], Take());
        unit.IsHideWing = true;
        unit.Gogok = 6;
        Assert.Equal(["wing", "weapon"], Take());
        unit.WrapSetData(() => (unit.WingID, unit.Gogok, unit.ServerModelID) = (9, 7, 300));
        Assert.Equal(["body", "weapon", "clothes", "wing"], Take());
    }

    private static zZhuangBeiPeiZhiBiao Equipment(int id) => new() { id = id, model = id };

    private static EquipBody Body(int id, int putOn) => new() { id = id, putOnMethod = putOn };

    private static string LookOf(ExteriorArithmeticUnit unit) =>
        $"{unit.FinalModelID} {unit.FinalPuppetModelID} {unit.FinalWeaponID} {unit.FinalWeaponGogok} {unit.FinalClothesID} {unit.FinalWingID}";

    private ExteriorArithmeticUnit Dressed()
    {
        var unit = new ExteriorArithmeticUnit
        {
            UpdateModelAction = (_, parts) =>
            {
                loaded.Add("body");
                parts();
            },
            UpdateWeaponAction = () => loaded.Add("weapon"),
            UpdateClothesAction = () => loaded.Add("clothes"),
            UpdateWingAction = () => loaded.Add("wing"),
        };
        unit.SetType(4);
        unit.SetType(5);
        (unit.EquipIDs, unit.Gogok, unit.WingID, unit.IsHideWing) = ([1, 2], 5, 7, false);
        return unit;
    }

    private string[] Take()
    {
        var taken = loaded.ToArray();
        loaded.Clear();
        return taken;
    }
}
