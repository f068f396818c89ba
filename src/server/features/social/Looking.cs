namespace Practice;

/// <summary>Shows a player what another role wears, how strong it is and who goes along with it.</summary>
public sealed class Looking(PracticeServer server) : IFeature
{
    private const int Formations = 3;

    public void Register(Answers on)
    {
        on.Request<FindBuddyReq, FindBuddyRes>((player, ask) =>
            Describe(player.Role, server.World.Find(ask.id) ?? throw new Refusal(Status.ROLE_NOT_FOUND)));
    }

    private FindBuddyRes Describe(Role watcher, Role role)
    {
        var look = server.Records.Look(role);
        var shown = new FindBuddyRes
        {
            info = server.Feature<Friends>().Describe(watcher, role),
            infoExt = Numbers(role),
            wearWing = new WearWingInfo { wingId = look.wingId, lv = look.wingLv, wingHidden = look.wingHidden },
            modelId = look.modelId,
        };
        shown.equipInfos.AddRange(RoleRecords.Worn(role));
        shown.fashionList.AddRange(look.fashions);
        shown.magicList.AddRange(role.Own<WornOrnaments>().RecordsOf(role).Select(worn => new magicBrief { magicId = worn.magicId, magicType = worn.magicType, magicLv = worn.magicLv }));
        shown.petFormation.AddRange(Enumerable.Range(1, Formations).Select(number => Formation(role, number)));
        return shown;
    }

    private BuddyInfoExt Numbers(Role role)
    {
        var sum = Keenness.Of(server, role);
        var numbers = sum.Fill(new BuddyInfoExt());
        (numbers.exp, numbers.expLmt) = (role.Exp, Levels.Limit(server.Content, role.Level));
        numbers.hp = (int)sum.Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend);
        numbers.atk = (int)sum.Amended(AttrType.Atk, AttrType.AtkMulAmend);
        numbers.defence = (int)sum.Amended(AttrType.Defence, AttrType.DefMulAmend);
        return numbers;
    }

    private BuddyPetFormation Formation(Role role, int number) => new()
    {
        fType = (PetFormationType.FORMATION_TYPE)number,
        petInfo = { server.Feature<Pets>().Members(role, number) },
    };
}
