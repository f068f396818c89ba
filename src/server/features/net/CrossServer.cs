using Game;
using Package;

namespace Practice;

/// <summary>The way to the cross-server game server, which is this same server on another port.</summary>
public sealed class CrossServer : IFeature
{
    private PracticeServer server = null!;

    public void Register(Answers on)
    {
        server = on.Server;
        on.Request<EnterCrossServiceReq, EnterCrossServiceRes>((_, _) =>
            new EnterCrossServiceRes { host = server.Cross.Address.ToString() });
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

    internal void Enter(Player player, long roleId)
    {
        if (!player.IsInGame || player.Role.Id != roleId)
        {
            player.Refuse<LoginRes>(Status.ROLE_NOT_FOUND);
            return;
        }
        player.Cross!.StartCounting();
        player.Send(new LoginRes { info = server.Records.Info(player.Role), createTime = player.Role.Created, isCross = true });
    }
}
