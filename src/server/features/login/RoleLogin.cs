/*
 * Takes a role of a logged-in account into the game. Login goes through the reasons to refuse,
 * sends away other roles of the same account and then chooses: Enter for a role that is not
 * playing, PlayOn for one that still is. Both end in Welcome, which sends the role's data, runs
 * the entry handlers, brings the role into a fight or a town and finally invites it to the chat.
 * Logins on the Cross port go to CrossServer before any of this.
 */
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
        // A role of another account gets the same answer as one that does not exist.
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
            // ToArray takes a copy first, because dismissing a player may change server.Players
            // during the loop. The wanted role itself is left out, since PlayOn takes care of it.
            foreach (var other in server.Players.Where(other => other.Account == player.Account && other.Role != role).ToArray())
            {
                server.Dismiss(other, AbnormalDisconnectNty.AbnormalType.AnotherDeviceLogin);
            }
            if (server.Playing(role.Id) is { } playing)
            {
                PlayOn(playing, player);
            }
            else
            {
                Enter(player, role);
            }
        }
    }

    private static void Enter(Player player, Role role)
    {
        role.Logins++;
        bool isFirst = player.Server.BeginsWithFight && role.Logins == 1;
        // For a first login that begins with a fight, Field is the negative role id: role 42 gets
        // -42. Otherwise a negative Field left from before becomes 0.
        role.Field = isFirst ? -role.Id : Math.Max(0, role.Field);
        player.Server.Enter(player, role);
        Welcome(player, isFirst);
    }

    /// <summary>The last client died, or somebody has signed in elsewhere. Fights that it ran by itself died with it.</summary>
    private static void PlayOn(Player player, Player newcomer)
    {
        var (server, role) = (player.Server, player.Role);
        // From here on the work continues with the player already in the game, not with the
        // newcomer.
        server.PlayOn(player, newcomer);
        role.Logins++;
        // The role is marked as away but has no fight to return to, so it goes back to the field
        // it came from, or to 0 if that was negative.
        if (role.IsAway && server.Feature<Fights>().Of(player) == null)
        {
            role.Field = Math.Max(0, role.FieldBefore);
        }
        // The request belongs to the newcomer, so Asking is set by hand for as long as Welcome and
        // TellAll run. The finally block clears it even when one of them throws.
        player.Asking = player.Data;
        try
        {
            Welcome(player, false);
            player.TellAll();
        }
        finally
        {
            player.Asking = null;
        }
    }

    private static void Welcome(Player player, bool isFirst)
    {
        var (server, role) = (player.Server, player.Role);
        role.LastLogin = server.Time.Second;
        var info = server.Records.Info(role);
        info.isFirstLogin = isFirst;
        // Sent before the entry handlers run, so that what they push comes after the login answer.
        player.Send(new LoginRes { info = info, createTime = role.Created });
        server.Answers.Enter(player);
        if (isFirst)
        {
            player.Send(new MapObjDecorationChangedNty { objId = role.Id, decorations = server.Records.Look(role) }); // otherwise a map brings it
        }
        else if (!server.Feature<Fights>().TryLeadBack(player))
        {
            server.Feature<Towns>().Appear(player);
        }

        player.Mirror.Begin();
        player.Did(DeedKind.LoggedIn);
        server.Feature<ChatLogin>().Invite(player);
    }
}
