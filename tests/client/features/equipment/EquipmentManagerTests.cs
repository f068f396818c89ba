using GameData;
using Package;
using Play;

namespace Game.Tests;

public sealed class EquipmentManagerTests : IDisposable
{
    private const int Plain = 1;
    private const int Good = 2;
    private const int Best = 3;
    private const int OfOthers = 4;

    private readonly EntityStage stage = new();
    private readonly EquipmentManager manager = EquipmentManager.Instance;
    private readonly EntitySelf self = EntityStage.CreateSelf();

    public EquipmentManagerTests()
    {
        Tables.Fill(Sword(Plain, level: 1), Sword(Good, level: 1), Sword(Best, level: 20), Sword(OfOthers, level: 1, career: 7));
        Tables.Fill<Attrs>([.. new[] { Plain, Good, Best, OfOthers }.Select(id => new Attrs { id = id, attrs = { 201 }, values = { id * 10 } })]);
        Tables.Fill(new ZhanDouLiBiaoZhun { id = 201, unit = 1, unitFightPower = 3, equitFightPower = 1 });
        Tables.Fill<SystemOpen>();
        (self.TypeID, self.Lv) = (4, 1);
        manager.Init();
        manager.Release();
    }

    public void Dispose()
    {
        manager.Release();
        stage.Dispose();
    }

    [Fact]
    public void TheBestPieceThatTheRoleCanWearIsRecommended()
    {
        LogIn(Piece(11, Plain), Piece(12, Good), Piece(13, Best), Piece(14, OfOthers));
        Assert.Equal(12, manager.RecommendDic[1]);

        self.Lv = 20;
        EventDispatcher.Broadcast(ParticularCityAttrChangedEvent.LvChanged);
        Assert.Equal(13, manager.RecommendDic[1]);
        Assert.True(manager.CheckCanChangeEquip(EquipLibType.ELT.Weapon));

        News.Hear(new PutOnEquipmentRes { position = 1, equipId = 13 });
        Assert.Empty(manager.RecommendDic);
        Assert.Equal([Best], EquipmentManager.listWearingID);

        News.Hear(new DeleteEquipInfoNty { equips = { Piece(12, Good) } });
        Assert.Equal([11, 13, 14], manager.GetLib(EquipLibType.ELT.Weapon)!.equips.Select(piece => piece.equipId));
    }

    /// <summary>One that was laid aside can't be decided on before it is worn again.</summary>
    [Theory]
    [InlineData(11, 11)]
    [InlineData(12, 0)]
    public void OnlyTheWornPieceIsRememberedForItsWash(long worn, long remembered)
    {
        var washed = Piece(11, Plain);
        washed.refineData = new NoteData { attrId = 201 };
        News.Hear(new EquipLoginPush
        {
            equipLibs = { new EquipLib { type = EquipLibType.ELT.Weapon, wearingId = worn, equips = { washed, Piece(12, Good) } } },
        });
        Assert.Equal(remembered, manager.LastRefineEquipID);
    }

    [Fact]
    public void AFailedAttemptOnlyBlessesThePart()
    {
        LogIn(Piece(11, Plain));
        var part = manager.GetLib(EquipLibType.ELT.Weapon)!;
        Strengthen(false);
        Assert.Equal((0, 30), (part.lv, part.blessValue));
        Strengthen(true);
        Assert.Equal((5, 0), (part.lv, manager.LastLv));

        static void Strengthen(bool isSuccess) => News.Hear(new IntensifyPositionRes { isSuccess = isSuccess, intensifyInfo = new IntensifyInfo { position = 1, lv = 5, blessValue = 30 } });
    }

    [Fact]
    public void EnchantmentsKeepTheirSlots()
    {
        LogIn(Piece(11, Plain));
        News.Hear(new EnchantEquipResultAckRes { equipId = 11, position = 2, excellentAttr = new ExcellentAttr { attrId = 101, value = 5 } });
        Assert.Equal([0, 0, 101], manager.dicEquips[11].enchantAttrs.Select(attr => attr.attrId));
    }

    private static zZhuangBeiPeiZhiBiao Sword(int id, int level, int career = 4) =>
        new() { id = id, position = 1, occupation = career, level = level, attrBaseValue = id };

    private static EquipSimpleInfo Piece(long id, int row) => new() { equipId = id, cfgId = row };

    /// <summary>The first piece is worn.</summary>
    private static void LogIn(params EquipSimpleInfo[] pieces)
    {
        var weapons = new EquipLib { type = EquipLibType.ELT.Weapon, wearingId = pieces[0].equipId };
        weapons.equips.AddRange(pieces);
        News.Hear(new EquipLoginPush { equipLibs = { weapons } });
    }
}
