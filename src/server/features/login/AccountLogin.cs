/*
 * Answers clients that are not yet in the game: the server list, the account login and the reply
 * to a disconnect notice. Login refuses wrong ports and blank accounts, passes the Cross port to
 * CrossServer and gives the rest to LoginQueue, which runs Admit at once or later. Admit sets the
 * account on the player and sends its roles.
 */
namespace Practice;

/// <summary>A client says which account it is. Accounts need no password here: whoever names one has it.</summary>
public sealed class AccountLogin(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Opening<GetServerListReq>((player, _) => player.Send(ServerList()));
        on.Opening<LoginAuthReq>(Login);
        on.Opening<AbnormalDisconnectAck>((player, _) => player.Asking!.Link?.Close());
    }

    private void Login(Player player, LoginAuthReq ask)
    {
        // The port is checked before the account, so a wrong port gets ILLEGAL_ACTION even when
        // the account is blank too.
        if (player.Asking!.Kind is not (PortKind.Data or PortKind.Cross))
        {
            player.Refuse<LoginAuthRes>(Status.ILLEGAL_ACTION);
        }
        else if (string.IsNullOrWhiteSpace(ask.account))
        {
            player.Refuse<LoginAuthRes>(Status.ACCOUNT_INVALID);
        }
        else if (player.Asking.Kind == PortKind.Cross)
        {
            server.Feature<CrossServer>().Login(player, ask.account);
        }
        else
        {
            // Admit is passed as an action because the queue may hold it back. Until it runs, this
            // login has not set player.Account, which creating or entering a role depends on.
            server.Feature<LoginQueue>().Pass(player, () => Admit(player, ask.account));
        }
    }

    private void Admit(Player player, string account)
    {
        player.Account = account;
        // Admit may run from the queue's timer, after the login request is over, so it works
        // through player.Data. The queue checks that Data still has a Link before it admits a
        // waiting player.
        player.Data!.OfferToken();
        player.Send(Accepted(account));
        player.ClockOffset = server.Time.ZoneSeconds;
        server.ClientRecognised(player.Data.Link!);
    }

    internal LoginAuthRes Accepted(string account)
    {
        var answer = new LoginAuthRes
        {
            account = account,
            nowServerTime = server.Time.Second,
            nowServerTime_diif = server.Time.ZoneSeconds,
        };
        // An account without roles is accepted as well, with an empty list.
        answer.roles.AddRange(server.World.RolesOf(account).Select(server.Records.Brief));
        return answer;
    }

    private GetServerListRes ServerList() => new()
    {
        servers =
        {
            new SceneServerInfo
            {
                serverId = server.Web.ServerList.ServerId,
                serverName = server.Web.ServerList.ServerName,
                host = server.Data.Address.Address.ToString(),
                port = server.Data.Address.Port,
                status = SceneServerInfo.ServerStatusType.Smoothly,
            },
        },
    };
}
