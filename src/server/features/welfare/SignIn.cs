namespace Practice;

/// <summary>The sheet of the month: a reward for each day signed, others for many of them, and gifts for a new player's first days.</summary>
public sealed class SignIn(PracticeServer server) : IFeature
{
    private const int MissedDay = 1;
    private const int MostRepairs = 5;
    private const string Totals = "signs of the month";
    private const string FirstDays = "first days";

    private DateTime Today => server.Feature<Calendar>().Now;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new SignLoginPush { monthSignInfo = Describe(player.Role), monthTotalInfo = { TotalsOf(player.Role) } });
        };
        on.NewDay += BeginDay;
        on.Request<SignReq, SignRes>(Sign);
        on.Request<AcceptMonthTotalReq, AcceptMonthTotalRes>(ClaimTotal);
        on.Request<AcceptOpenAwardsReq, AcceptOpenAwardsRes>(ClaimFirstDay);
    }

    private void BeginDay(Player player, DayChange change)
    {
        var sheet = player.Role.Own<SignSheet>();
        sheet.IsSigned = false;
        if (change.IsNewMonth)
        {
            (sheet.Days, sheet.Repaired) = (0, 0);
            Stages.Of(player.Role, Totals).BeginAnew();
        }
        Tell(player);
    }

    private void Tell(Player player)
    {
        player.Tell(new SignChangedNty { monthSignInfo = Describe(player.Role) });
        player.Tell(new MonthTotalChangeNty { monthTotalInfo = { TotalsOf(player.Role) } });
    }

    private MonthSignInfo Describe(Role role)
    {
        var sheet = role.Own<SignSheet>();
        var info = new MonthSignInfo
        {
            isSign = sheet.IsSigned,
            signDays = sheet.Days,
            repairNum = RepairsLeft(sheet),
            repairUsedNum = sheet.Repaired,
            year = Today.Year,
            month = Today.Month,
        };
        info.serialDays.AddRange(server.Content.All<OpenServer>().Select(row => Stages.Of(role, FirstDays).StateOf(row.id, HasCome(role, row))));
        return info;
    }

    /// <summary>Missed days of this month, today not counted.</summary>
    private int RepairsLeft(SignSheet sheet) =>
        Math.Clamp(Today.Day - sheet.Days - (sheet.IsSigned ? 0 : 1), 0, MostRepairs - sheet.Repaired);

    private bool HasCome(Role role, OpenServer row) => server.Feature<Calendar>().DayOf(role) >= row.time;

    private IEnumerable<MonthTotalInfo> TotalsOf(Role role) => server.Content.All<checkInReward>()
        .Select(row => new MonthTotalInfo { id = row.id, flag = Stages.Of(role, Totals).StateOf(row.id, role.Own<SignSheet>().Days >= row.time) });

    private SignRes Sign(Player player, SignReq ask)
    {
        var sheet = player.Role.Own<SignSheet>();
        var day = SignRules.DaysOf(server.Content, Today.Year, Today.Month).ElementAtOrDefault(sheet.Days)
            ?? throw new Refusal(Status.HAS_NO_THIS_SIGN_CONFIG);
        if (ask.signFlag == MissedDay)
        {
            Repair(player, sheet, day);
        }
        else if (sheet.IsSigned)
        {
            throw new Refusal(Status.TODAY_IS_SIGN);
        }
        else
        {
            sheet.IsSigned = true;
        }

        sheet.Days++;
        int times = day.doubleMinVip > 0 && player.Role.VipLevel >= day.doubleMinVip ? 2 : 1;
        var answer = new SignRes { items = { player.Give(day.itemId, (long)times * day.itemNum) } };
        player.Did(DeedKind.SystemUsed, SystemID.SignIn);
        Tell(player);
        return answer;
    }

    private void Repair(Player player, SignSheet sheet, MonthSign day)
    {
        if (RepairsLeft(sheet) == 0)
        {
            throw new Refusal(Status.REPAIR_SIGN_NU_MHAS_USED_UP);
        }

        player.Pay(Currency.Diamond, SignRules.PriceOf(server.Content, day, sheet.Repaired));
        sheet.Repaired++;
    }

    /// <summary>Clients name its place in the list, from 1 on.</summary>
    private AcceptMonthTotalRes ClaimTotal(Player player, AcceptMonthTotalReq ask)
    {
        var row = server.Content.All<checkInReward>().ElementAtOrDefault(ask.id - 1) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
        Stages.Of(player.Role, Totals).Claim(row.id, player.Role.Own<SignSheet>().Days >= row.time);
        var answer = new AcceptMonthTotalRes { id = ask.id, items = { player.GiveDrop(row.dropId) } };
        Tell(player);
        return answer;
    }

    private AcceptOpenAwardsRes ClaimFirstDay(Player player, AcceptOpenAwardsReq ask)
    {
        var row = server.Content.All<OpenServer>().FirstOrDefault(row => row.time == ask.daySerial) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
        Stages.Of(player.Role, FirstDays).Claim(row.id, HasCome(player.Role, row));
        player.Give(row.itemId.Zip(row.num, static (item, count) => (item, (long)count)));
        Tell(player);
        return new AcceptOpenAwardsRes();
    }
}

/// <summary>Of the month that runs.</summary>
public sealed class SignSheet
{
    public int Days { get; set; }

    /// <summary>Today.</summary>
    public bool IsSigned { get; set; }

    /// <summary>Missed days that were paid for.</summary>
    public int Repaired { get; set; }
}
