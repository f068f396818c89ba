namespace Practice;

/// <summary>The hours in which a role goes on learning without its player.</summary>
public sealed class HookHours
{
    public const int Most = 8 * 3600;

    /// <summary>Seconds that are left.</summary>
    public int Left { get; set; } = Most;

    /// <summary>The second in which the player was last heard; 0 for never.</summary>
    public int Since { get; set; }

    /// <summary>The last day that has brought its free hours.</summary>
    public int Day { get; set; }

    /// <summary>Experience that others have taken since.</summary>
    public long Robbed { get; set; }
}

/// <summary>Who is away learns, as long as the role's hours last. Each day brings some, cards bring more.</summary>
public sealed class Absences(PracticeServer server) : IFeature
{
    private const int Experience = 1;
    private const int HookCard = 2; // what an item does
    private const int Hour = 3600;
    private const int FreeSeconds = 4 * Hour; // a day

    public void Register(Answers on)
    {
        on.Entered += Return;
        on.Asked += (player, _) =>
        {
            if (player.IsInGame)
            {
                player.Role.Own<HookHours>().Since = server.Time.Second; // a server that is killed hears of no leaving
            }
        };
        on.Request<OffLineMsgReq, OffLineMsgRes>((player, _) => new OffLineMsgRes
        {
            hasTime = player.Role.Own<HookHours>().Left,
            needExp = Levels.Limit(server.Content, player.Role.Level) - player.Role.Exp,
            hourExp = ExperienceOfHour(player.Role),
        });
        on.Request<OffLineReq, OffLineRes>(UseCard);
    }

    public static long ExperienceOfHour(Role role) => 30 + (20 * role.Level);

    /// <summary>What a role that is away has learnt so far, and nobody has taken. Whoever has a card of privileges learns a fifth more.</summary>
    public long LearntBy(Role role)
    {
        var hours = role.Own<HookHours>();
        long perHour = ExperienceOfHour(role);
        perHour += server.Time.Second < role.Own<VipState>().CardUntil ? perHour * 2 / 10 : 0;
        return Math.Max(0, (perHour * Math.Clamp(server.Time.Second - hours.Since, 0, hours.Left) / Hour) - hours.Robbed);
    }

    private void Return(Player player)
    {
        var (role, hours) = (player.Role, player.Role.Own<HookHours>());
        var news = new OffLineLoginPush { roleLv = role.Level, daily = hours.Day != server.Time.Day };
        if (hours.Since > 0 && server.IsOpen(role, SystemID.OffHook))
        {
            news.offTime = Math.Max(0, server.Time.Second - hours.Since);
            news.addExp = LearntBy(role);
            hours.Left -= Math.Min(news.offTime, hours.Left);
            player.Give(Experience, news.addExp);
        }
        (hours.Since, hours.Robbed) = (server.Time.Second, 0);
        if (news.daily)
        {
            hours.Day = server.Time.Day;
            hours.Left = Math.Max(hours.Left, Math.Min(HookHours.Most, hours.Left + FreeSeconds));
        }
        news.hasTime = hours.Left;
        player.Send(news);
    }

    private OffLineRes UseCard(Player player, OffLineReq ask)
    {
        if (server.Content.Row<Items>(ask.itemId) is not { function: HookCard, time: > 0 } card)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }
        if (player.Role.Level < card.minLv)
        {
            throw new Refusal(Status.HAS_NOT_REACH_LV, new OffLineRes { itemId = card.id });
        }
        var hours = player.Role.Own<HookHours>();
        if (hours.Left >= HookHours.Most)
        {
            throw new Refusal(Status.OFF_LINE_OVERFLOW);
        }

        player.Pay(card.id, 1);
        hours.Left += (int)(card.time * Hour);
        return new OffLineRes { itemId = card.id, hasTime = hours.Left, GetTime = (int)(card.time * 60) };
    }
}
