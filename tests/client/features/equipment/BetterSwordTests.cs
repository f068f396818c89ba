using GameData;
using Package;
using Play;
using Practice;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>From a sword in the bag to the blows that it strikes.</summary>
[Trait("Takes", "long")]
public sealed class BetterSwordTests() : TownGame(new Practice.Role { Id = Ann, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First })
{
    private const int Yard = 10198;
    private const int PlainSword = 401001;
    private const int FineSword = 401004;
    private const long Ann = 1_700_000_000;

    /// <summary>The first press, here beside the button, ends the counting; the second closes the picture.</summary>
    [Fact]
    public void ANewLevelIsCelebrated()
    {
        Do((server, _) => server.Things.Learn(server.Playing(Ann)!.Role, 350));
        screen.Player.WaitFor("the picture", () => screen.Shows("LevelUpUI"));
        screen.Player.Step(20);
        screen.Player.Click(screen.Player.Find("Pic", "LevelUpUI"));
        Assert.NotNull(screen.Player.FindText($"{EntityWorld.Instance.EntSelf.HpLmt}", "LevelUpUI"));
        screen.Player.Click("BtnConfirm", "LevelUpUI");
        screen.Player.Step(20);
        Assert.False(screen.Shows("LevelUpUI"));
    }

    [Fact]
    public void ABetterSwordStrikesAsMuchHarderAsItPromises()
    {
        var player = screen.Player;
        var plain = Get(PlainSword);
        EquipmentManager.Instance.SendPutOnEquipmentReq(1, plain.equipId);
        Develop(Get(FineSword));
        player.WaitFor("the proposal", () => EquipmentManager.Instance.CheckCanChangeEquip(EquipLibType.ELT.Weapon));

        LinkNavigationManager.OpenActorUI(null);
        player.WaitFor("the role's view", () => screen.Shows("ActorUI"));
        player.Step(5);
        Assert.True(EngineObject.FindObjectsOfType<SelfModel>().Single().Model!.IsShowing);
        player.Click("Btn1", "ActorUI");
        player.Step(5);
        Assert.InRange(Person.PointOf(player.Find("BtnReplace", "EquipDetailedPopUI")).Y, 0, Screen.Height);
        player.Click("BtnReplace", "EquipDetailedPopUI");
        player.WaitFor("the sword in the hand", () => EntityWorld.Instance.EntSelf.EquipCustomizationer.GetIdOfWeapon() == FineSword);
        player.WaitFor("the end of the comparison", () => !screen.Shows("EquipDetailedPopUI"));
        var (promise, damage) = (Promise(), DamageInYard());

        EquipmentManager.Instance.SendPutOnEquipmentReq(1, plain.equipId);
        player.WaitFor("the old sword", () => EquipGlobal.GetEquipCfgIDByPos(EquipLibType.ELT.Weapon) == plain.cfgId);
        Assert.True(promise > Promise());
        Assert.Equal(promise - Promise(), damage - DamageInYard(), 1.0);
    }

    private EquipSimpleInfo Get(int sword)
    {
        Do((server, _) => server.Playing(Ann)!.Give(sword));
        screen.Player.WaitFor("the sword", () => Find() is not null);
        return Find();

        EquipSimpleInfo Find() => EquipmentManager.Instance.dicEquips.Values.FirstOrDefault(piece => piece.cfgId == sword);
    }

    /// <summary>What can be said of it is longer than the screen is high. None of it strikes harder.</summary>
    private static void Develop(EquipSimpleInfo piece)
    {
        const int Scroll = 25201;
        var defence = new ExcellentAttr { attrId = (int)AttrType.Defence, value = 1, color = 1 };
        piece.excellentAttrs.AddRange(Enumerable.Repeat(defence, 5 - piece.excellentAttrs.Count));
        piece.starAttrs.Add(defence);
        piece.enchantAttrs.AddRange(Enumerable.Repeat(new ExcellentAttr { attrId = Scroll, value = 1 }, 3));
    }

    /// <summary>What the worn sword adds against monsters.</summary>
    private static double Promise()
    {
        var piece = EquipGlobal.GetWearingEquipSimpleInfoByPos(EquipLibType.ELT.Weapon);
        var attrs = DataReader<Attrs>.Get(DataReader<zZhuangBeiPeiZhiBiao>.Get(piece.cfgId).attrBaseValue);
        return AttrUtility.GetAttValue(attrs, (int)AttrType.Atk)
            + piece.excellentAttrs.Where(attr => (AttrType)attr.attrId is AttrType.Atk or AttrType.PveAtk).Sum(attr => attr.value);
    }

    /// <summary>Of a plain blow, without luck.</summary>
    private double DamageInYard()
    {
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        InstanceManager.SimulateSwicthMap(Yard, LocalInstanceHandler.Instance.CreateSelfInfo(Yard), null, 0);
        EntityParent monster = null;
        screen.Player.WaitFor("a monster", () => (monster = EntityWorld.Instance.GetEntities<EntityMonster>().Values.FirstOrDefault()) is { Actor: not null });
        var damage = 0d;
        for (var blow = 0; damage == 0 && blow < 20; blow++)
        {
            damage = BattleCalculator.CalculateDamage(EntityWorld.Instance.EntSelf.BattleBaseAttrs, monster.BattleBaseAttrs, true, false, null).PlainDamage;
        }
        return damage;
    }
}
