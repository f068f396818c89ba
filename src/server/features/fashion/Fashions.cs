using System.Globalization;

namespace Practice;

/// <summary>Costumes, looks of weapons and wings that cover what a role wears. Some last only for a while; each makes its owner a little stronger.</summary>
public sealed class Fashions(PracticeServer server) : IFeature
{
    // Kinds, in the order in which clients know what is worn.
    private const int Clothes = 1;
    private const int Wing = 3;

    private const int Forever = -1;

    private const int Diamond = 3;
    private const int SecondText = 713515;
    private const int Toast = 0;

    /// <summary>In diamonds, what another piece of an owned fashion brings: as much as the cheapest costs for a month.</summary>
    private const int Worth = 100;

    public void Register(Answers on)
    {
        on.Entered += Begin;
        on.Looks += static (role, look) => look.fashions.AddRange(role.Own<OwnedFashions>().Worn.Values);
        on.Grows += (role, sum) => role.Own<OwnedFashions>().All.FindAll(static fashion => !fashion.IsOver)
            .ForEach(fashion => sum.Add(server.Content.Row<Attrs>(RowOf(fashion.Id)?.gainProperty ?? 0)));
        on.Uses(static item => item.fashionId != "", Use);
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.CareerChanged)
            {
                TakeOffWhatDoesNotFit(player.Role);
                player.Tell(Info(player.Role));
            }
        };
        on.Request<UpFashionReq, UpFashionRes>(Wear);
    }

    /// <summary>Puts on again what its end took off, if the place is free. Throws the `Refusal` if the role has it for good.</summary>
    /// <param name="seconds">how much longer; 0 for good</param>
    public void Give(Player player, string id, int seconds)
    {
        var owned = player.Role.Own<OwnedFashions>();
        Check(player.Role, id);
        bool isNew = owned.Find(id) is null;
        var own = owned.Find(id) ?? new OwnedFashion { Id = id };
        if (isNew)
        {
            owned.All.Add(own);
        }

        own.Until = seconds == 0 ? 0 : Math.Max(own.Until, server.Time.Second) + seconds;
        own.IsOver = false;
        if (own.WasWorn && RowOf(id) is { } row && Fits(row, player.Role))
        {
            owned.Worn.TryAdd(row.kind, id);
        }
        own.WasWorn = false;
        Await(player, own);
        if (isNew)
        {
            player.Tell(new SendGivingFashion { fashionId = id }); // first: an open wardrobe marks it, and no card has to tell of it
        }
        player.Tell(Info(player.Role));
    }

    /// <summary>Throws the `Refusal` for what it can't be given.</summary>
    public void Check(Role role, string id)
    {
        if (RowOf(id) == null)
        {
            throw new Refusal(Status.FASHION_NOT_EXIST);
        }

        if (role.Own<OwnedFashions>().Find(id) is { Until: 0 })
        {
            throw new Refusal(Status.FASHION_EXISTED);
        }
    }

    /// <summary>Nobody pays for what is his for good, or waits in his bag to be so. Whoever sells things calls it first.</summary>
    public void CheckSale(Role role, int item)
    {
        if (server.Content.Row<Items>(item) is { fashionId: not "" } costume)
        {
            Check(role, costume.fashionId);
            if (server.Things.Count(role, item) > 0)
            {
                throw new Refusal(Status.FASHION_EXISTED);
            }
        }
    }

    private void Use(Player player, Items item, int count)
    {
        if (player.Role.Own<OwnedFashions>().Find(item.fashionId) is not { Until: 0 })
        {
            Give(player, item.fashionId, 0);
            count--;
        }
        if (count > 0)
        {
            player.Give(Diamond, count * Worth);
            player.Tell(new StringTipNty { types = { Toast }, strings = { string.Format(CultureInfo.InvariantCulture, server.Content.Text(SecondText), count * Worth) } });
        }
    }

    private void Begin(Player player)
    {
        var owned = player.Role.Own<OwnedFashions>();
        owned.All.RemoveAll(fashion => RowOf(fashion.Id) == null);
        var over = owned.All.FindAll(fashion => !fashion.IsOver && fashion.Until > 0 && fashion.Until <= server.Time.Second);
        over.ForEach(fashion => End(owned, fashion));
        TakeOffWhatDoesNotFit(player.Role);
        player.Send(Info(player.Role));
        over.ForEach(fashion => player.Tell(new SendFashionOverdue { fashionId = fashion.Id }));
        owned.All.ForEach(fashion => Await(player, fashion));
    }

    private ShiZhuangXiTong? RowOf(string id) => server.Content.Row<ShiZhuangXiTong>(id);

    private static bool Fits(ShiZhuangXiTong row, Role role) => row.career == 0 || row.career == role.Career;

    /// <summary>Costumes act as their career does, so another one can't fight in them.</summary>
    private void TakeOffWhatDoesNotFit(Role role)
    {
        var worn = role.Own<OwnedFashions>().Worn;
        foreach (var (kind, id) in worn.ToList())
        {
            if (RowOf(id) is not { } row || !Fits(row, role))
            {
                worn.Remove(kind);
            }
        }
    }

    private SendFashionInfo Info(Role role)
    {
        var owned = role.Own<OwnedFashions>();
        var info = new SendFashionInfo();
        info.Info.AddRange(owned.All.Select(fashion => new FashionInfo
        {
            fashionId = fashion.Id,
            isWear = owned.Worn.ContainsValue(fashion.Id),
            times = fashion.IsOver ? 0 : fashion.Until == 0 ? Forever : fashion.Until,
            have = true,
            overFlag = fashion.IsOver,
            hasEffect = !fashion.IsOver,
        }));
        info.wearFashion.AddRange(Enumerable.Range(Clothes, Wing).Select(kind => owned.Worn.GetValueOrDefault(kind, "")));
        return info;
    }

    /// <summary>Takes it off if it is worn.</summary>
    private UpFashionRes Wear(Player player, UpFashionReq ask)
    {
        var owned = player.Role.Own<OwnedFashions>();
        var row = RowOf(ask.fashionId) ?? throw new Refusal(Status.FASHION_NOT_EXIST);
        if (owned.Worn.GetValueOrDefault(row.kind) == row.ID)
        {
            owned.Worn.Remove(row.kind);
        }
        else
        {
            int refused =
                owned.Find(row.ID) is not { IsOver: false } ? Status.FASHION_NOT_GET
                : !Fits(row, player.Role) ? Status.CAREER_NOT_MATCH
                : row.kind == Wing && player.Role.Own<OwnedWings>().Find(OwnedWings.Grown) == null ? Status.WING_NOT_OPEN
                : 0;
            if (refused != 0)
            {
                throw new Refusal(refused);
            }

            owned.Worn[row.kind] = row.ID;
            player.Role.Own<WornWing>().IsHidden &= row.kind != Wing;
        }

        player.Tell(Info(player.Role));
        return new UpFashionRes { fashionId = row.ID };
    }

    private void Await(Player player, OwnedFashion fashion)
    {
        int until = fashion.Until;
        if (until == 0 || fashion.IsOver)
        {
            return;
        }

        player.At(until, () =>
        {
            if (fashion.Until == until && !fashion.IsOver)
            {
                End(player.Role.Own<OwnedFashions>(), fashion);
                player.Tell(Info(player.Role));
                player.Tell(new SendFashionOverdue { fashionId = fashion.Id });
            }
        });
    }

    private static void End(OwnedFashions owned, OwnedFashion fashion)
    {
        fashion.IsOver = true;
        foreach (var (kind, id) in owned.Worn.ToList())
        {
            if (id == fashion.Id)
            {
                owned.Worn.Remove(kind);
                fashion.WasWorn = true;
            }
        }
    }
}
