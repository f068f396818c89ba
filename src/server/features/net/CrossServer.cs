namespace Practice;

/// <summary>
/// The game server that several servers share: this same one on another port. Who fights there goes home when his client says
/// so.
/// </summary>
public sealed class CrossServer(PracticeServer server) : IFeature
{
    /// <summary>A client that has gone home by itself doesn't ask.</summary>
    private static readonly TimeSpan LongestStay = TimeSpan.FromSeconds(5);

    /// <summary>The scenes from which players go home.</summary>
    private readonly Dictionary<Player, int> leaving = [];

    public void Register(Answers on)
    {
        on.LostClient += player => leaving.Remove(player);
        on.Request<LeaveOriginServiceReq>(static (_, _) => { }); // the fight has taken the role off its map already
        on.Request<BackToOriginServiceReq>((player, _) => Return(player));
    }

    /// <summary>Lets somebody out of a fight there. False for who has fought at home, or goes back to the city of the guilds' war.</summary>
    internal bool TryLetOut(Player player, int scene)
    {
        if (!player.IsAbroad || player.Role.Map == GuildWarMatch.City)
        {
            return false;
        }
        leaving[player] = scene;
        server.LinkTime.After(LongestStay, () => Return(player));
        return true;
    }

    private void Return(Player player)
    {
        if (leaving.Remove(player, out int scene))
        {
            server.Feature<Towns>().Return(player, scene);
        }
    }

    /// <summary>Only who plays at home can come over.</summary>
    internal void Login(Player stranger, string account)
    {
        if (server.Players.FirstOrDefault(player => player.Account == account) is not { } player)
        {
            stranger.Refuse<LoginAuthRes>(Status.ROLE_NOT_FOUND);
            return;
        }
        var conversation = player.TalkOn(stranger.Asking!.Link!);
        var answer = server.Feature<AccountLogin>().Accepted(account);
        answer.isCross = true;
        conversation.OfferToken();
        conversation.Send(answer);
        server.ClientRecognised(conversation.Link!);
    }

    internal void Enter(Player player, LoginReq ask)
    {
        if (!player.IsInGame || player.Role.Id != ask.roleId || ask.verifyNum != CrossLogin.VerifyNum)
        {
            player.Refuse<LoginRes>(Status.ROLE_NOT_FOUND);
            return;
        }
        player.Cross!.StartCounting();
        server.Answers.GoAbroad(player);
        player.Send(new LoginRes { info = server.Records.Info(player.Role), createTime = player.Role.Created, isCross = true });
    }
}
