namespace Practice;

/// <summary>A client is back on a new socket and proves that it is the player whose link was lost.</summary>
public sealed class Reconnect : IFeature
{
    public void Register(Answers on)
    {
        on.Opening<HeartBeatReq>((_, _) => { }); // nobody waits for an answer
        on.Opening<UpdateTokenAck>(TakeToken);
        on.Opening<RoleReconnectReq>(ComeBack);
    }

    private static void TakeToken(Player player, UpdateTokenAck ack)
    {
        var conversation = player.Asking!;
        if (ack.seq != 0 || ack.token is not { Length: 32 } || ack.token.Any(c => !char.IsAsciiHexDigitLower(c)))
        {
            conversation.BrokenRule("a token that is none");
        }
        else
        {
            conversation.Tokens.Client = ack.token;
        }
    }

    private static void ComeBack(Player stranger, RoleReconnectReq ask)
    {
        var link = stranger.Asking!.Link!;
        var player = stranger.Server.Playing(ask.roleId);
        var conversation = link.Port.Kind == PortKind.Cross ? player?.Cross : player?.Data;
        if (conversation == null)
        {
            stranger.Refuse<RoleReconnectRes>(Status.ROLE_NOT_IN_RECONNECTING);
        }
        else if (!conversation.Tokens.Proves(ask.roleId, ask.token))
        {
            stranger.Asking.BrokenRule("a reconnect with a wrong token");
            stranger.Refuse<RoleReconnectRes>(Status.SECURITY_ERROR);
        }
        else
        {
            stranger.Server.ComeBack(conversation, link);
        }
    }
}
