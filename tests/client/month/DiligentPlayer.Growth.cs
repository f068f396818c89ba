using Game;
using GameData;
using Package;

namespace Practice.Tests;

internal sealed partial class DiligentPlayer
{
    private const int Parts = 10;

    /// <summary>A kind of money.</summary>
    private const int Diamonds = 1;

    /// <summary>Recipes of a kind.</summary>
    private const int Stones = 1000002;

    /// <summary>Things that lie about: he doesn't know what they are good for, has no more use for them, or lacks what goes with them.</summary>
    public IEnumerable<string> DescribeRest() => Role.Own<Bag>().Stacks.GroupBy(static stack => stack.Item, static stack => stack.Count)
        .Select(static stacks => (Item: stacks.Key, Count: stacks.Sum())).Where(static rest => rest.Count > 50)
        .OrderByDescending(static rest => rest.Count).Select(static rest => $"{rest.Count} of {rest.Item}");

    private void TakeGifts()
    {
        Do(new SignReq());
        Do(new BuyGoldReq());
        Do(new DrawAllMailAttachReq());
        server.Content.All<OpenServer>().ToList().ForEach(day => Do(new AcceptOpenAwardsReq { daySerial = day.time }));
        Enumerable.Range(1, 7).ToList().ForEach(day => Do(new GetLoginWelfareReq { days = day }));
        server.Content.All<checkInReward>().Index().ToList().ForEach(total => Do(new AcceptMonthTotalReq { id = total.Index + 1 }));
        server.Content.All<DengJiDengLu>().ToList().ForEach(gift => Do(new OpenLevelGiftBagReq { bagId = gift.Key }));
        server.Content.All<HuoYueDuJiangLi>().ToList().ForEach(chest => Do(new ClaimActivityPrizeReq { activity = chest.id }));
        server.Content.All<Achievement>().ToList().ForEach(goal => Do(new acceptAchievementAwardReq { achievementId = goal.id }));
        Do(new GetOpenServerBoxReq());
        WorkMines();
    }

    /// <summary>Spends what lies in the bag. Gold goes into the parts of the equipment, last of all.</summary>
    private void Grow()
    {
        UseThings();
        Dress();
        RaiseSkills();
        RaisePets();
        RaiseMounts();
        RaiseWings();
        Inlay();
        ImproveEquipment();
        JoinGuild();
        ChangeCareer();
        RaiseBody();
        Strengthen();
    }

    /// <summary>What the day's money is enough for, and some of the gold that strengthening leaves. Some diamonds are kept.</summary>
    private void BuyThings()
    {
        Grow();
        foreach (var shop in server.Content.All<ShangChengBiao>().Where(shop => Role.Level >= shop.openLevel))
        {
            Do(new OpenShopReq { shopId = shop.shopId });
            foreach (var lot in Role.Own<Stalls>().Shops.GetValueOrDefault(shop.shopId)?.Lots.ToList() ?? [])
            {
                if (Row<ShangPinBiao>(lot) is { moneyType: not Diamonds })
                {
                    Do(new BuyShopCommodityReq { shopId = shop.shopId, commodityId = lot });
                }
            }
        }
        const int Kept = 50;
        const int Cheap = 5;
        var shelves = server.Content.All<SShangChengLeiXing>();
        var goods = server.Content.All<SShangPinKu>().Where(static row => row.Price == Cheap).OrderBy(row => Role.Own<Bag>().Count(row.itemId)).ToList();
        for (int bought = 0; Role.Has(Currency.Diamond) > Kept && bought < goods.Count; bought++)
        {
            Do(new BuyGoodsReq { storeId = shelves.First(shelf => shelf.goodsPool == goods[bought].goodsPool).shopId, iId = goods[bought].Id, count = 2, price = 2 * Cheap });
        }
        Do(new DrawReq { drawId = 1 });
        Repeat(new BigWheelLuckDrawReq());
        Repeat(new DrawMachineReq());
        server.Content.All<Compose>().Where(recipe => recipe.firstType == Stones).ToList().ForEach(recipe => Do(new ComposeItemReq { itemId = recipe.id, composeParam = recipe.extendValueDst, num = 1 }));
    }

    private void UseThings()
    {
        foreach (var stack in Role.Own<Bag>().Stacks.Where(stack => Row<Items>(stack.Item) is { function: > 0, effectId: > 0 }).ToList())
        {
            Do(new UseItemReq { id = stack.Id, count = stack.Count });
        }
    }

    private long WorthOf(int piece) => Row<zZhuangBeiPeiZhiBiao>(piece) is { } row && Row<Attrs>(row.attrBaseValue) is { } gains ? gains.values.Sum(static value => (long)value) : 0;

    private void Dress()
    {
        var rest = new DecomposeEquipReq();
        foreach (var part in Role.Own<Wardrobe>().Parts.ToList())
        {
            var best = part.equips.Where(piece => Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is { } row && row.level <= Role.Level && (row.occupation == 0 || row.occupation == Role.Career)).MaxBy(piece => WorthOf(piece.cfgId));
            if (best != null && best.equipId != part.wearingId && WorthOf(best.cfgId) > WorthOf(Wardrobe.WornOn(part)?.cfgId ?? 0))
            {
                Do(new PutOnEquipmentReq { position = (int)part.type, equipId = best.equipId });
            }
            var worse = part.equips.Where(piece => piece.equipId != part.wearingId && WorthOf(piece.cfgId) <= WorthOf(Wardrobe.WornOn(part)?.cfgId ?? 0)).Select(static piece => piece.equipId).ToList();
            if (worse.Count > 0)
            {
                rest.decomposeEquipInfos.Add(new DecomposeEquipInfo { position = (int)part.type, equipIds = { worse } });
            }
        }
        if (rest.decomposeEquipInfos.Count > 0)
        {
            Do(rest);
        }
    }

    private void Strengthen()
    {
        foreach (var part in Role.Own<Wardrobe>().Parts.OrderBy(static part => part.lv).ToList())
        {
            Repeat(new AutoIntensifyPositionReq { position = (int)part.type }, 2);
        }
    }

    private void RaiseSkills()
    {
        for (int place = 1; place <= 12 && IsOpen(SystemID.Skill); place++)
        {
            Repeat(new SkillUpReq { sortNum = place });
        }
        if (!IsOpen(SystemID.RoleTalent))
        {
            return;
        }
        foreach (int talent in server.Content.All<Talent>().Where(row => row.job == Role.Career).Select(static row => row.id).Distinct())
        {
            Do(new RoleTalentActivateReq { talentCfgId = talent });
            Repeat(new RoleTalentUpgradeReq { talentCfgId = talent });
        }
        foreach (var rune in server.Content.All<Runes_basic>().Where(rune => Role.Level >= rune.unlockLv).DistinctBy(static rune => rune.skillId))
        {
            Do(new RunedStoneEmbedReq { skillId = rune.skillId, groupId = rune.runesGroup });
            Repeat(new RunedStoneUpgradeReq { skillId = rune.skillId, runedStoneCfgId = rune.id });
        }
    }

    private void RaisePets()
    {
        server.Content.All<Pet>().ToList().ForEach(pet => Do(new ComposePetReq { toPetId = (int)pet.id }));
        int[] foods = [.. (Row<CChongWuSheZhi>("upgradeCost")?.time ?? "").Split(';').Select(int.Parse)];
        foreach (var pet in Role.Own<OwnedPets>().All.ToList())
        {
            foods.ToList().ForEach(food => Repeat(new PetLevelUpReq { petUUId = pet.Id, itemId = food, levelTimes = 50 }, 5));
            Repeat(new PetUpStarReq { petUUId = pet.Id });
            Repeat(new PetAwakanReq { petId = pet.Id });
            Row<Pet>((uint)pet.Pet).talent.ForEach(talent => Repeat(new PetTalentTrainReq { petUUId = pet.Id, talentId = talent }, 5));
        }
    }

    /// <summary>Only the active one counts, so all that they eat goes to the best.</summary>
    private void RaiseMounts()
    {
        if (Role.Own<OwnedMounts>().All.MaxBy(mount => server.Feature<Mounts>().Info(mount).fighting) is not { } best)
        {
            return;
        }
        int Thing(string purpose) => Rules.MountGrowth.Setting(server.Content, purpose);

        Do(new ActivationReq { mountId = best.Kind });
        Repeat(new AdvanceReq { mountId = best.Kind, itemId = Thing("qualityup") });
        Repeat(new MountLevelUpReq { mountId = best.Kind, itemId = Thing("lvup"), useUp = true }, 3);
        foreach (var limit in new[] { "atkmaterial", "hpmaterial" })
        {
            Repeat(new BreakReq { mountId = best.Kind, itemId = Thing(limit), breakTimes = 10 });
        }
        foreach (var book in Role.Own<Bag>().Stacks.Where(stack => Row<ZuoQiJiNeng>(stack.Item) != null).OrderByDescending(stack => Row<Items>(stack.Item).color).ToList())
        {
            Enumerable.Range(0, 4).Any(place => Do(new LoadSkillReq { mountId = best.Kind, skillUuid = book.Id, loadPos = place, optType = true }));
        }
        best.Skills.Values.ToList().ForEach(book => Repeat(new LevelUpSkillReq { skillUuid = book }));
        if (IsOpen(SystemID.RideSoul))
        {
            Role.Own<OwnedMounts>().All.ForEach(mount => Do(new AddMountSoulReq { soulMountId = mount.Kind, slot = 1 + Role.Own<MountSoul>().Places.Count }));
            server.Content.All<MountSoulItemInfo>().ToList().ForEach(food => Repeat(new MountSwallowSoulReq { itemId = food.itemId, itemNum = 50 }));
            Do(new MountSoulAdvancedReq());
        }
    }

    private void RaiseWings()
    {
        if (!IsOpen(SystemID.Wing))
        {
            return;
        }
        foreach (var wing in server.Content.All<wings>())
        {
            Do(new WingComposeReq { wingCfgId = wing.id });
            Repeat(new WingUpLvReq { wingCfgId = wing.id });
        }
        server.Content.All<WingWash>()[0].attrType.ForEach(type => Repeat(new WingWashReq { attrType = type, washNum = 1 }));
    }

    private void Inlay()
    {
        if (!IsOpen(SystemID.Gem))
        {
            return;
        }
        server.Content.All<BaoShiShengJi>().Where(static gem => gem.needId > 0).OrderBy(static gem => gem.lv).ToList()
            .ForEach(gem => Do(new GemSysCompositeReq { typeId = gem.id, method = -1 }));
        foreach (var part in Role.Own<InlaidGems>().Parts)
        {
            foreach (var hole in part.gemEmbedInfo)
            {
                var fitting = server.Content.Rows<BaoShiKongPeiZhi>((int)part.type).First(row => row.slotOpen == hole.hole).gemType;
                var best = Role.Own<Bag>().Stacks.Where(stack => Row<BaoShiShengJi>(stack.Item) is { } gem && fitting.Contains(gem.type)).MaxBy(stack => Row<BaoShiShengJi>(stack.Item).lv);
                if (best != null && Row<BaoShiShengJi>(best.Item).lv > (Row<BaoShiShengJi>(hole.typeId)?.lv ?? 0))
                {
                    Do(new GemSysEmbedReq { type = part.type, hole = hole.hole, gemId = best.Id });
                }
            }
        }
    }

    private void ImproveEquipment()
    {
        for (int position = 1; position <= Parts; position++)
        {
            if (Wardrobe.WornOn(Role.Own<Wardrobe>().Part(position)) is not { } piece)
            {
                continue;
            }
            foreach (int material in IsOpen(SystemID.EquipStarUp) ? Row<ShengXingJiChuPeiZhi>("boostStarMaterial").value : [])
            {
                Repeat(new EnhanceEquipStarReq { libPosition = position, equipId = piece.equipId, starMaterialId = material });
            }
            foreach (var scroll in IsOpen(SystemID.EquipEnchantment) ? server.Content.All<FuMoDaoJuShuXing>().Where(scroll => Role.Own<Bag>().Count(scroll.id) > 0).ToList() : [])
            {
                if (piece.enchantAttrs.Count == 0 && Do(new EnchantEquipReq { libPosition = position, equipId = piece.equipId, position = 0, enchantId = scroll.id }))
                {
                    Do(new EnchantEquipResultAckReq { libPosition = position, equipId = piece.equipId, excellentAttr = new ExcellentAttr() });
                }
            }
            if (IsOpen(SystemID.EquipWash) && piece.excellentAttrs.Count > 0 && Do(new RefineEquipReq { libPosition = position, equipId = piece.equipId, position = Math.Max(0, piece.position) }))
            {
                var rolled = piece.refineData;
                Do(rolled.value > piece.excellentAttrs[rolled.position].value
                    ? new RefineEquipResultAckReq { libPosition = position, equipId = piece.equipId, attrId = rolled.attrId, position = rolled.position }
                    : new CancelRefineDataReq { libPosition = position, equipId = piece.equipId });
            }
            if (IsOpen(SystemID.EquipSuitForge) && Rules.SuitRules.SuitOf(server.Content, piece) is { } suit)
            {
                Do(new ForgingSuitReq { libPosition = position, equipId = piece.equipId, suitId = suit.suitId });
            }
        }
    }

    private void JoinGuild()
    {
        if (!IsOpen(SystemID.Guild))
        {
            return;
        }
        if (server.Feature<Guilds>().Of(Role) == null)
        {
            server.Feature<Guilds>().All.ToList().ForEach(guild => Do(new MakeAnApplicationForAGuildReq { guildId = guild.Id }));
            return;
        }
        Repeat(new GuildBuildReq { buildType = GuildBuildType.GBT.GUILD_TASK }, 1);
        server.Content.All<LegionSkill>().Select(static row => row.id).Distinct().ToList().ForEach(skill => Repeat(new UpGuildSkillReq { skillId = skill }));
    }

    private void ChangeCareer()
    {
        if (IsOpen(SystemID.ChangeCareer) && !Role.Own<CareerBook>().HasChanged && Row<ZhuanZhiJiChuPeiZhi>(Role.Career)?.jobList is { Count: > 0 } careers)
        {
            int chosen = careers.First(career => career != Role.Career);
            Do(new SelectCareerReq { career = (CareerType.CT)chosen });
            client.Send(new InChallengeNty());
            client.Send(new OutChallengeNty());
            Do(new ChangeCareerReq { career = (CareerType.CT)chosen });
        }
        var ranks = Row<JobIndex>(Role.Career)?.AdvancedJobId ?? [];
        var book = Role.Own<RankBook>();
        if (IsOpen(SystemID.RankUpChange) && book.Rank < ranks.Count)
        {
            var rank = Row<AdvancedJob>(ranks[book.Rank]);
            Do(new AdvanceResearchReq { advancedCfgId = rank.id, stageCfgId = rank.stageId[Math.Min(book.Stage, rank.stageId.Count - 1)] });
        }
        Do(new AdvancedOccupationReq { advancedStep = book.Honours + 1 });
    }

    private void RaiseBody()
    {
        if (IsOpen(SystemID.Element))
        {
            server.Content.All<YuanSuShuXing>().Select(static row => (row.type << 16) | row.subType).Distinct().ToList().ForEach(art => Repeat(new ElementUpReq { elemId = art }));
        }
        if (IsOpen(SystemID.Refining))
        {
            Do(new PlanLightPointReq());
            var food = new ReqRefineBody();
            food.itemInfo.AddRange(Role.Own<Bag>().Stacks.Where(stack => Row<Items>(stack.Item) is { point: > 0 }).Select(static stack => new RefineBodyItemInfo { id = stack.Id, count = stack.Count }));
            Do(food);
        }
        const int All = 1;
        server.Content.All<MagicStone>().Where(static stone => stone.composeId > 0).ToList().ForEach(stone => Do(new MagicStoneComposeReq { itemId = stone.id, operateType = All }));
        foreach (var ornament in Role.Own<OwnedOrnaments>().All.ToList())
        {
            Do(new MagicActivationReq { magicId = ornament.Id });
            Repeat(new MagicUpLvReq { magicId = ornament.Id });
            for (int times = 0; times < 10 && Do(new MagicWashReq { magicId = ornament.Id, washNum = 1 }); times++)
            {
                const int Keep = 0;
                const int Leave = 1;
                Do(new MagicWashSaveOrGiveUpReq { magicId = ornament.Id, operateType = ornament.Waiting.Values.Sum() > ornament.Washed.Values.Sum() ? Keep : Leave });
            }
            foreach (var (slot, stone) in server.Content.All<MagicStone>().OrderByDescending(static stone => stone.id % 10).SelectMany(static stone => Enumerable.Range(0, 4).Select(slot => (slot, stone))))
            {
                if (ornament.Stones[slot] % 10 < stone.id % 10 && Role.Own<Bag>().Count(stone.id) > 0)
                {
                    Do(new MagicInlayOrRemoveStoneReq { magicId = ornament.Id, index = slot, itemId = stone.id });
                }
            }
        }
        foreach (var (soldier, food) in server.Content.All<SShenBingPeiZhi>().SelectMany(static row => row.material.Select(food => (row.id, food))))
        {
            if (IsOpen(SystemID.GodSoldier) && Role.Own<Bag>().Count(food) > 0)
            {
                Repeat(new UpGodWeaponLvReq { Type = soldier, material = food });
            }
        }
    }
}
