namespace Practice;

/// <summary>What practice people say: now and then something to the world, and an answer to whoever speaks to them.</summary>
public sealed class Chatter(PracticeServer server) : IFeature
{
    // Texts, one after another.
    private const int Talk = 741001;
    private const int Replies = 741051;
    private const int TeamReplies = 741071;

    private const int ShortestSilence = 40;
    private const int LongestSilence = 120;

    /// <summary>One line of so many has a face behind it.</summary>
    private const int WithFace = 3;

    /// <summary>Its own: what is said changes nothing in a stepped world.</summary>
    private readonly Random random = new();

    public void Register(Answers on)
    {
        Rest();
    }

    /// <summary>After a moment, as if typed.</summary>
    internal void Answer(Role speaker, Role listener) => Later(2, 6, () => server.Feature<Talks>().Whisper(listener, speaker, Line(Replies)));

    internal void Answer(Team team)
    {
        if (team.Members.FindAll(member => !member.IsPlayed) is { Count: > 0 } people)
        {
            Later(1, 5, () => server.Feature<Talks>().Tell(random.Pick(people), team, Line(TeamReplies)));
        }
    }

    private void Rest() => Later(ShortestSilence, LongestSilence, () =>
    {
        Rest();
        if (server.HasListeners && server.World.Roles.FindAll(role => !role.IsPlayed) is { Count: > 0 } people)
        {
            server.Feature<Talks>().Tell(random.Pick(people), ChannelType.CT.SingleWorld, Line(Talk));
        }
    });

    private void Later(int from, int to, System.Action act) => server.LinkTime.After(TimeSpan.FromSeconds(random.Next(from, to)), act);

    private ArticleContent Line(int first)
    {
        var lines = new List<string>();
        while (server.Content.Text(first + lines.Count) is { Length: > 0 } line)
        {
            lines.Add(line);
        }
        var content = new ArticleContent { text = lines.Count > 0 ? random.Pick(lines) : "" };
        if (random.Next(WithFace) == 0 && server.Content.All<Face>() is { Count: > 0 } faces)
        {
            content.text += ChatLimits.Placeholder;
            content.items.Add(new DetailInfo { type = DetailType.DT.Face, label = "", cfgId = random.Pick(faces).num });
        }
        return content;
    }
}
