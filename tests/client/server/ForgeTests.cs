using Game;
using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>What makes worn equipment better, with the game's own tables.</summary>
public sealed class ForgeTests : IDisposable
{
    private const int Weapon = 1;
    private const int Gold = 2;
    private const int WashStone = 7;
    private const int CopperStar = 8;
    private const int GoldStar = 10;
    private const int SoulJade = 33005;
    private const int AttackScroll = 25301;
    private const int HealthScroll = 25302;
    private const int EpicSuit = 400;
    private const int AttackGem = 30101;
    private const int HealthGem = 30201;

    private readonly string folder = Directory.CreateTempSubdirectory("practice").FullName;
    private PracticeServer server;
    private WireClient client;

    public ForgeTests()
    {
        Start();
        server.Do(() =>
        {
            (Role.Level, Role.Purse[Currency.Gold], Role.Purse[Currency.Diamond]) = (32, 1_000_000, 500);
            Ann.Give([(WashStone, 50), (CopperStar, 50), (GoldStar, 9), (AttackScroll, 5), (HealthScroll, 1), (SoulJade, 200)]);
        });
    }

    private Player Ann => server.Players[0];

    private Role Role => Ann.Role;

    private EquipLib Part => Role.Own<Wardrobe>().Part(Weapon);

    private EquipSimpleInfo Sword => Part.equips.Find(piece => piece.equipId == Part.wearingId)!;

    private long Attack => server.Growth.InTown(Role)[AttrType.Atk];

    public void Dispose()
    {
        Stop();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void EachTryMakesTheNextOneLikelier()
    {
        Wear(10, 4);
        var (gold, attack) = (Role.Has(Currency.Gold), Attack);
        var tries = 0;
        for (var blessing = 0; Part.lv == 0; tries++)
        {
            var answer = Ask<IntensifyPositionRes>(new IntensifyPositionReq { position = Weapon });
            Assert.Equal(answer.isSuccess ? (1, 0) : (0, answer.intensifyInfo.blessValue), (Part.lv, Part.blessValue));
            Assert.True(answer.isSuccess || answer.intensifyInfo.blessValue >= blessing + 25);
            blessing = answer.intensifyInfo.blessValue;
        }
        Assert.Equal(gold - (2 * tries), Role.Has(Currency.Gold));
        Assert.Equal(attack + 2, Attack);

        Assert.Equal(6, Ask<AutoIntensifyPositionRes>(new AutoIntensifyPositionReq { position = Weapon }).intensifyInfo.lv);
        server.Do(() => Part.lv = 18);
        Assert.Equal(20, Ask<AutoIntensifyPositionRes>(new AutoIntensifyPositionReq { position = Weapon }).intensifyInfo.lv); // the sword is good for no more
        server.Do(() => (Part.lv, Role.Purse[Currency.Gold]) = (19, 1));
        Ask<IntensifyPositionRes>(new IntensifyPositionReq { position = Weapon }, Status.GOLD_NOT_ENOUGH);
        server.Do(() => Part.lv = 20);
        Ask<IntensifyPositionRes>(new IntensifyPositionReq { position = Weapon }, Status.NOT_ENOUGH_STEP_LV);
        server.Do(() => Part.lv = 40);
        Ask<AutoIntensifyPositionRes>(new AutoIntensifyPositionReq { position = Weapon }, Status.INTENSIFY_CFG_MAX_LV);
    }

    [Fact]
    public void AWashedAttributeWaitsOverARestart()
    {
        Wear(30, 4);
        var before = Sword.excellentAttrs[1];
        var rolled = Ask<RefineEquipRes>(Wash(1)).excellentAttrs;
        Ask<RefineEquipRes>(Wash(0), Status.ONLY_REFINE_ONE_POSITION);
        Stop();
        Start();
        Assert.Equal((before.attrId, rolled.attrId), (Sword.excellentAttrs[1].attrId, Sword.refineData.attrId));

        Ask<RefineEquipResultAckRes>(Keep(rolled.attrId + 1, 1), Status.NOT_REFINE_OPERATION);
        Assert.Equal(rolled.value, Ask<RefineEquipResultAckRes>(Keep(rolled.attrId, 1)).excellentAttrs.value);
        Assert.Equal((rolled.attrId, rolled.value), (Sword.excellentAttrs[1].attrId, Sword.excellentAttrs[1].value));
        Ask<RefineEquipResultAckRes>(Keep(rolled.attrId, 1), Status.NOT_REFINE_OPERATION);

        Ask<RefineEquipRes>(Wash(1));
        Ask<CancelRefineDataRes>(new CancelRefineDataReq { libPosition = Weapon, equipId = Sword.equipId });
        Assert.Null(Sword.refineData);

        RefineEquipReq Wash(int place) => new() { libPosition = Weapon, equipId = Sword.equipId, position = place };
        RefineEquipResultAckReq Keep(int attribute, int place) => new() { libPosition = Weapon, equipId = Sword.equipId, attrId = attribute, position = place };
    }

    [Fact]
    public void StarsAddWhatTheyAreMadeOf()
    {
        Wear(10, 4);
        Ask<EnhanceEquipStarRes>(Star(CopperStar), Status.LESS_LV_TO_ENCHANCE);
        server.Do(() => Part.lv = 20);
        var attack = Attack;
        Assert.Equal(1, Ask<EnhanceEquipStarRes>(Star(CopperStar)).currentStar);
        Assert.Equal(2, Ask<EnhanceEquipStarRes>(Star(GoldStar)).currentStar);
        Assert.Equal(attack + 2 + 4, Attack);
        Assert.Equal(3, Ask<EnhanceEquipStarRes>(Star(GoldStar)).currentStar);
        Ask<EnhanceEquipStarRes>(Star(GoldStar), Status.UP_TO_MAX_STAR);

        var left = (server.Things.Count(Role, GoldStar), Role.Has(Currency.Diamond));
        Ask<ResetEquipStarRes>(new ResetEquipStarReq { libPosition = Weapon, equipId = Sword.equipId });
        Assert.Equal((attack, left.Item1 + 2, left.Item2 - 6), (Attack, server.Things.Count(Role, GoldStar), Role.Has(Currency.Diamond)));
        Ask<ResetEquipStarRes>(new ResetEquipStarReq { libPosition = Weapon, equipId = Sword.equipId }, Status.NOT_ENCHANCE_STAR);

        EnhanceEquipStarReq Star(int material) => new() { libPosition = Weapon, equipId = Sword.equipId, starMaterialId = material };
    }

    [Fact]
    public void AnEnchantmentIsWhatWasRolledForIt()
    {
        Wear(30, 4);
        var attack = Attack;
        Ask<EnchantEquipRes>(Scroll(HealthScroll, 0), Status.UN_SUIT_FOR_POSITION);
        Ask<EnchantEquipRes>(Scroll(AttackScroll, 2), Status.ERROR_ENCHANT_POSITION);
        Ask<EnchantEquipResultAckRes>(Accept(9000), Status.NOT_ENCHANT_OPERATION);
        var rolled = Ask<EnchantEquipRes>(Scroll(AttackScroll, 1)).newEnchantAttr.value;
        Assert.Equal(attack, Attack);
        var kept = Ask<EnchantEquipResultAckRes>(Accept(9000));
        Assert.Equal((1, rolled, attack + rolled), (kept.position, kept.excellentAttr.value, Attack));

        EnchantEquipReq Scroll(int item, int slot) => new() { libPosition = Weapon, equipId = Sword.equipId, enchantId = item, position = slot };
        EnchantEquipResultAckReq Accept(long value) =>
            new() { libPosition = Weapon, equipId = Sword.equipId, excellentAttr = new ExcellentAttr { attrId = AttackScroll, value = value } };
    }

    /// <summary>Those of a step count by themselves; forged ones also for their suit.</summary>
    [Fact]
    public void ThreePiecesTogetherAddHealth()
    {
        Wear(30, 4);
        Wear(30, 4, 2);
        var health = Health();
        Ask<ForgingSuitRes>(Forge(2, EpicSuit + 1), Status.NOT_CAN_FORGING_SUIT);
        Ask<ForgingSuitRes>(Forge(1, EpicSuit));
        Ask<ForgingSuitRes>(Forge(2, EpicSuit));
        Ask<ForgingSuitRes>(Forge(2, EpicSuit), Status.HAD_SUIT_ID);
        Assert.Equal(health, Health());

        Wear(30, 4, 4);
        var withSet = Health();
        client.ReadAll();
        Ask<ForgingSuitRes>(Forge(4, EpicSuit), before: () => Assert.Equal([451], client.Expect<EquipSuitChangeNty>().ids.indexId));
        Assert.True(withSet > health + 200);
        Assert.Equal(withSet + 198, Health());

        Wear(30, 4, 5);
        server.Do(() => Ann.Pay(SoulJade, server.Things.Count(Role, SoulJade)));
        Ask<ForgingSuitRes>(Forge(5, EpicSuit), Status.NOT_ENOUGH_DATA);

        long Health() => server.Growth.InTown(Role)[AttrType.HpLmt];
        ForgingSuitReq Forge(int part, int suit) => new() { libPosition = part, equipId = Role.Own<Wardrobe>().Part(part).wearingId, suitId = suit };
    }

    [Fact]
    public void AWholeSuitChangesSkills()
    {
        foreach (var part in Enumerable.Range(1, 10))
        {
            Wear(30, 4, part);
            Assert.Equal(0, server.Growth.SkillsOf(Role).InitActPoint);
            server.Do(() => Wardrobe.WornOn(Role.Own<Wardrobe>().Part(part))!.suitId = EpicSuit);
        }
        Assert.Equal(20, server.Growth.SkillsOf(Role).InitActPoint);
    }

    [Fact]
    public void GemsGoIntoHolesForTheirKind()
    {
        server.Do(() =>
        {
            Ann.Give([(AttackGem, 2), (HealthGem, 1), (AttackGem + 3, 1)]);
            Ann.Did(DeedKind.LevelReached, amount: 32);
            Role.Level = 20;
        });
        var parts = Role.Own<InlaidGems>().Parts;
        Assert.Equal(Enumerable.Range(1, 10), parts.Select(part => (int)part.type));
        Ask<GemSysEmbedRes>(Inlay(HealthGem), Status.GEM_EMBED_TYPE_ERROR);
        Ask<GemSysEmbedRes>(Inlay(AttackGem + 3), Status.GEM_HAS_NOT_REACH_LV);
        Ask<GemSysEmbedRes>(Inlay(AttackGem, 5), Status.INVALID_PARAMS);
        Ask<GemSysCompositeRes>(new GemSysCompositeReq { typeId = AttackGem + 1 }, Status.GEM_HAS_NOT_ENOUGH);
        server.Do(() => Ann.Give(AttackGem));
        Ask<GemSysEmbedRes>(Inlay(AttackGem));
        Ask<GemSysCompositeRes>(new GemSysCompositeReq { typeId = AttackGem + 1 }, Status.GEM_HAS_NOT_ENOUGH);
        Ask<GemSysTakeoffRes>(new GemSysTakeoffReq { type = EquipLibType.ELT.Weapon, hole = 1 });
        Ask<GemSysCompositeRes>(new GemSysCompositeReq { typeId = AttackGem + 1 });
        Ask<GemSysCompositeRes>(new GemSysCompositeReq { typeId = AttackGem + 2, method = 2 }, Status.GEM_HAS_NOT_ENOUGH);
        server.Do(() => Ann.Give(AttackGem, 7));
        Ask<GemSysCompositeRes>(new GemSysCompositeReq { typeId = AttackGem + 2, method = 2 });
        Assert.Equal([1, 0, 1], Enumerable.Range(AttackGem, 3).Select(gem => server.Things.Count(Role, gem)));

        GemSysEmbedReq Inlay(int gem, int hole = 1) =>
            new() { type = EquipLibType.ELT.Weapon, hole = hole, gemId = Role.Own<Bag>().Stacks.First(stack => stack.Item == gem).Id };
    }

    /// <summary>Of a piece in the bag, of none, and of a part that nobody has.</summary>
    [Fact]
    public void WhatIsNotWornStaysAsItIs()
    {
        Wear(30, 4);
        long other = 0;
        server.Do(() => other = server.Things.Give(Role, 401016)[0].uId);
        var stones = server.Things.Count(Role, WashStone);
        foreach (var (part, id, refused) in new[] { (1, other, Status.NOT_WEARING_EQUIP), (2, other, Status.EQUIP_NOT_EXIST), (1, 5L, Status.EQUIP_NOT_EXIST), (11, other, Status.EQUIP_TYPE_ERROR) })
        {
            Ask<RefineEquipRes>(new RefineEquipReq { libPosition = part, equipId = id }, refused);
            Ask<EnhanceEquipStarRes>(new EnhanceEquipStarReq { libPosition = part, equipId = id, starMaterialId = CopperStar }, refused);
            Ask<EnchantEquipRes>(new EnchantEquipReq { libPosition = part, equipId = id, enchantId = AttackScroll }, refused);
            Ask<ForgingSuitRes>(new ForgingSuitReq { libPosition = part, equipId = id, suitId = EpicSuit }, refused);
        }
        Assert.Equal(stones, server.Things.Count(Role, WashStone));
    }

    /// <summary>A piece of the step that begins at this level, with four attributes or less.</summary>
    private void Wear(int level, int grade, int part = Weapon)
    {
        var piece = 400000 + (part * 1000) + (Math.Max(1, (level / 10) + 1) * 4) - 4 + grade;
        long id = 0;
        server.Do(() => id = server.Things.Give(Role, piece)[0].uId);
        Ask<PutOnEquipmentRes>(new PutOnEquipmentReq { position = part, equipId = id });
    }

    private T Ask<T>(object request, int state = 0, System.Action before = null)
    {
        client.Send(request);
        before?.Invoke();
        return client.Expect<T>(state);
    }

    private void Start()
    {
        server = new PracticeServer(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc), WorldFile = Path.Combine(folder, "world.json") });
        server.Start();
        client = WireClient.InGame(server, "ann");
        client.ReadAll();
    }

    private void Stop()
    {
        client.Dispose();
        server.Dispose();
        Complaints.None(server.Log.Failures);
    }
}
