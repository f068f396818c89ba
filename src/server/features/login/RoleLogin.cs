using Game;
using Package;

namespace Practice;

/// <summary>Brings a role into the game: its data, what every feature pushes, the first map, the way to the chat.</summary>
public sealed class RoleLogin : IFeature
{
    public void Register(Answers on)
    {
        on.Opening<LoginReq>(Login);
        on.Request<LoginExtraData>((_, _) => { }); // what device it is
    }

    private static void Login(Player player, LoginReq ask)
    {
        if (player.Asking!.Kind == PortKind.Cross)
        {
            player.Server.Feature<CrossServer>().Enter(player, ask);
            return;
        }
        var server = player.Server;
        var role = server.World.Find(ask.roleId);
        if (role == null || role.Account != player.Account)
        {
            player.Refuse<LoginRes>(Status.ROLE_NOT_FOUND);
        }
        else if (player.IsInGame)
        {
            player.Refuse<LoginRes>(Status.DUPLICATE_LOGIN);
        }
        else if (role.FrozenUntil > server.Time.Second)
        {
            player.Send(new LoginRes { data = new ExtraInfo { endTime = role.FrozenUntil } }, Status.FREEZE);
        }
        else
        {
            foreach (var other in server.Players.Where(other => other.Account == player.Account).ToArray())
            {
                server.Dismiss(other, AbnormalDisconnectNty.AbnormalType.AnotherDeviceLogin);
            }

            Enter(player, role);
        }
    }

    private static void Enter(Player player, Role role)
    {
        var server = player.Server;
        role.Logins++;
        role.LastLogin = server.Time.Second;
        bool isFirst = server.BeginsWithFight && role.Logins == 1;
        role.Field = isFirst ? -role.Id : Math.Max(0, role.Field);
        server.Enter(player, role);
        var info = server.Records.Info(role);
        info.isFirstLogin = isFirst;
        player.Send(new LoginRes { info = info, createTime = role.Created });
        server.Answers.Enter(player);
        if (isFirst)
        {
            player.Send(new MapObjDecorationChangedNty { objId = role.Id, decorations = server.Records.Look(role) }); // otherwise a map brings it
        }
        else
        {
            server.Feature<Towns>().Appear(player);
        }

        player.Mirror.Begin();
        player.Did(DeedKind.LoggedIn);
        server.Feature<ChatLogin>().Invite(player);
    }
}
