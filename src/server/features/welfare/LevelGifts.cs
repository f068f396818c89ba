namespace Practice;

/// <summary>Gifts for certain levels, and for days on which the role has come.</summary>
public sealed class LevelGifts(PracticeServer server) : IFeature
{
    private const string Name = "level gifts";

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Reached(player));
        on.NewDay += (player, _) => player.Tell(Reached(player));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                player.Tell(Reached(player));
            }
        };
        on.Request<OpenLevelGiftBagReq, OpenLevelGiftBagRes>(Open);
    }

    private static bool IsReached(Player player, DengJiDengLu gift) =>
        gift.Lv > 0 ? player.Role.Level >= gift.Lv : gift.Day > 0 && LoginDays.Of(player) >= gift.Day;

    /// <summary>Clients take the first one that is missing here as the next to come.</summary>
    private LevelGiftBagInfoNty Reached(Player player)
    {
        var notice = new LevelGiftBagInfoNty();
        notice.bags.AddRange(server.Content.All<DengJiDengLu>().Where(gift => IsReached(player, gift)).Select(gift => new LevelGiftInfo
        {
            bagId = gift.Key,
            Status = Stages.Of(player.Role, Name).StateOf(gift.Key, true) == Stages.Claimed ? LevelGiftInfo.ENUM.hasGet : LevelGiftInfo.ENUM.canGet,
        }));
        return notice;
    }

    private OpenLevelGiftBagRes Open(Player player, OpenLevelGiftBagReq ask)
    {
        var gift = server.Content.Row<DengJiDengLu>(ask.bagId) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
        Stages.Of(player.Role, Name).Claim(gift.Key, IsReached(player, gift));
        if (gift.ItemId.Count > 0)
        {
            player.Give(gift.ItemId.Zip(gift.ItemNum));
        }
        else
        {
            player.GiveDrop(gift.Drop);
        }
        return new OpenLevelGiftBagRes { bagId = gift.Key };
    }
}
