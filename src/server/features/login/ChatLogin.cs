/*
 * Invites a player to the chat with a random token and checks that token when a client logs in
 * there. Invite keeps one invitation for each role id; Login compares the key and token with it
 * and ties the chat connection to the role in the game.
 */
using System.Security.Cryptography;

namespace Practice;

/// <summary>Tells a player where the chat is and lets it in there.</summary>
public sealed class ChatLogin : IFeature
{
    private readonly Dictionary<long, ChatServerInfo> invitations = [];

    public void Register(Answers on)
    {
        on.Opening<ChatLoginReq>(Login);
        // Login counts on the role being in the game when its invitation is found, so the
        // invitation has to go when the role leaves.
        on.Left += player => invitations.Remove(player.Role.Id);
    }

    internal void Invite(Player player)
    {
        var address = player.Server.Chat.Address;
        var invitation = new ChatServerInfo
        {
            ip = address.Address.ToString(),
            port = address.Port,
            key = player.Role.Id.ToString(),
            token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)),
        };
        // A second invitation replaces the first, whose token is then refused.
        invitations[player.Role.Id] = invitation;
        player.Send(invitation);
    }

    private void Login(Player stranger, ChatLoginReq ask)
    {
        var invitation = invitations.GetValueOrDefault(ask.roleId);
        if (invitation == null || ask.key != invitation.key || ask.token != invitation.token)
        {
            stranger.Refuse<ChatLoginRes>(Status.SECURITY_ERROR);
            return;
        }
        stranger.Server.Playing(ask.roleId)!.TalkOn(stranger.Asking!.Link!).Send(new ChatLoginRes());
    }
}
