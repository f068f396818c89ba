namespace Practice;

/// <summary>Brings what players say to those whom it concerns. Clients check the same limits; here they bind.</summary>
public sealed class Talks(PracticeServer server) : IFeature
{
    private const int Flood = 20;

    /// <summary>Of the latest messages that somebody has sent.</summary>
    private static readonly TimeSpan FloodWithin = TimeSpan.FromSeconds(10);

    private readonly Dictionary<long, Queue<DateTime>> sent = [];

    public void Register(Answers on)
    {
        on.Request<TalkReq, TalkRes>(Say);
        on.Left += player => sent.Remove(player.Role.Id);
        on.CameBack += static player => player.Role.Own<MissedWords>().All.Clear(); // the link has kept them, too
        on.Entered += player =>
        {
            var missed = player.Role.Own<MissedWords>().All;
            missed.ForEach(message => Tell([player], message));
            missed.Clear();
        };
    }

    /// <summary>To everybody in the game.</summary>
    public void Tell(Role speaker, ChannelType.CT channel, ArticleContent content) => Tell(server.Players, Make(speaker, channel, content));

    public void Tell(Role speaker, Team team, ArticleContent content) =>
        Tell(server.Players.Where(player => team.Members.Contains(player.Role)), Make(speaker, ChannelType.CT.Team, content));

    public void Tell(Role speaker, Guild guild, ArticleContent content) =>
        Tell(server.Feature<Guilds>().Players(guild), Make(speaker, ChannelType.CT.Faction, content));

    /// <summary>Between two. Who has lost his client may come back with another one, and hears it then.</summary>
    public void Whisper(Role speaker, Role listener, ArticleContent content)
    {
        var message = Make(speaker, ChannelType.CT.Private, content);
        message.receiver = Describe(listener);
        Tell(server.Players.Where(player => player.Role == speaker || player.Role == listener), message);
        if (listener.IsPlayed && server.Playing(listener.Id)?.Data?.Link == null)
        {
            listener.Own<MissedWords>().All.Add(message);
        }
    }

    /// <summary>Of all that one player writes to others. Throws the `Refusal` for who is too quick.</summary>
    public void CheckRate(Role role)
    {
        if (!sent.TryGetValue(role.Id, out var times))
        {
            sent.Add(role.Id, times = new Queue<DateTime>());
        }
        var now = server.LinkTime.Now;
        while (times.TryPeek(out var first) && now - first > FloodWithin)
        {
            times.Dequeue();
        }
        if (times.Count == Flood)
        {
            throw new Refusal(Status.TALK_TOO_QUICK);
        }

        times.Enqueue(now);
    }

    private TalkRes Say(Player player, TalkReq ask)
    {
        if (ask.audiences is not [var audience, ..] || ask.content?.text == null)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        CheckRate(player.Role);
        var content = Check(ask.content);
        switch (audience.type)
        {
            case ChannelType.CT.Private:
                var listener = server.World.Find(audience.id) is { } role && server.IsReachable(role) ? role : throw new Refusal(Status.ROLE_OFFLINE);
                Whisper(player.Role, listener, content);
                if (!listener.IsPlayed)
                {
                    server.Feature<Chatter>().Answer(player.Role, listener);
                }
                break;
            case ChannelType.CT.Team:
                var team = server.Feature<Teams>().Of(player.Role) ?? throw new Refusal(Status.TEAM_NOT_FOUND);
                Tell(player.Role, team, content);
                server.Feature<Chatter>().Answer(team);
                break;
            case ChannelType.CT.Faction:
                var guild = server.Feature<Guilds>().Demand(player.Role);
                Tell(player.Role, guild, content);
                server.Feature<GuildQuiz>().Hear(guild, player.Role, content.text);
                break;
            case ChannelType.CT.SingleWorld when player.Role.Level < server.Content.Setting("talkLv"):
                throw new Refusal(Status.ROLE_LV_LIMIT);
            case ChannelType.CT.SingleWorld or ChannelType.CT.TeamOrg:
                Tell(player.Role, audience.type, content);
                break;
            default:
                throw new Refusal(Status.ILLEGAL_ACTION);
        }
        return new TalkRes();
    }

    /// <summary>What may stand in a message: a voice alone, or words, faces and things that can be shown.</summary>
    private ArticleContent Check(ArticleContent said)
    {
        if (said.items is [{ type: DetailType.DT.Audio } voice])
        {
            return new ArticleContent { text = "", items = { server.Feature<Voices>().Keep(voice) } };
        }

        string text = string.Concat(said.text.Where(letter => !char.IsControl(letter)));
        var faces = said.items.Where(item => item.type == DetailType.DT.Face).ToList();
        var things = said.items.Where(item => item.type == DetailType.DT.Equipment && server.Content.Row<Items>(item.cfgId) is { show: 1 }).ToList();
        if (text.Length > ChatLimits.Characters || faces.Count > ChatLimits.Faces || things.Count > ChatLimits.Items || text.Length + things.Count == 0)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        return new ArticleContent
        {
            text = server.Content.ForbiddenWords.Hide(text),
            items = { faces.Concat(things).Select(item => new DetailInfo { type = item.type, label = "", cfgId = item.cfgId }) },
        };
    }

    private TalkMsg Make(Role speaker, ChannelType.CT channel, ArticleContent content) =>
        new() { type = channel, sender = Describe(speaker), content = content, time = server.Time.Second };

    private static DetailInfo Describe(Role role) =>
        new() { type = DetailType.DT.Role, id = role.Id, label = role.Name, icon = role.Career, num = role.VipLevel };

    private static void Tell(IEnumerable<Player> listeners, TalkMsg message)
    {
        foreach (var player in listeners.Where(player => !player.Role.Own<Acquaintances>().IsBlocked(message.sender.id)))
        {
            player.Tell(new ChatNotify { msgs = { message } });
        }
    }
}

/// <summary>What others have said to a role alone while it had no client.</summary>
public sealed class MissedWords
{
    public List<TalkMsg> All { get; set; } = [];
}
