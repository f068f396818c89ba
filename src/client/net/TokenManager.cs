using System.Security.Cryptography;
using System.Text;
using Package;

namespace Game;

/// <summary>
/// Each data link agrees on two halves of a token with its server; a link that drops proves with them who the player is.
/// They go into no log.
/// </summary>
public sealed class TokenManager
{
    /// <summary>Mixed into our half. The server never rebuilds it.</summary>
    private const string Seed = "nwtk";

    public static TokenManager Instance { get; } = new();

    public string ClientToken { get; set; } = "";

    public string ServerToken { get; set; } = "";

    public string ClientToken_KuaFu { get; set; } = "";

    public string ServerToken_KuaFu { get; set; } = "";

    /// <summary>What proves us on the data link after a reconnect; none before the exchange or without a role.</summary>
    public string? Token => Derive(ClientToken, ServerToken);

    public string? Token_KuaFu => Derive(ClientToken_KuaFu, ServerToken_KuaFu);

    public void Init()
    {
        NetworkManager.AddListenEvent<UpdateToken>(OnReceiveServerToken, ServerType.Data);
        NetworkManager.AddListenEvent<UpdateToken>(OnReceiveServerToken_KuaFu, ServerType.KuaFu);
    }

    public void Release()
    {
        NetworkManager.RemoveListenEvent<UpdateToken>(OnReceiveServerToken, ServerType.Data);
        NetworkManager.RemoveListenEvent<UpdateToken>(OnReceiveServerToken_KuaFu, ServerType.KuaFu);
        ClientToken = ServerToken = ClientToken_KuaFu = ServerToken_KuaFu = "";
    }

    public string? GetToken(bool bKuaFu) => bKuaFu ? Token_KuaFu : Token;

    public void SendClientToken(bool isKuaFu)
    {
        var token = Digest(Seed + RandomNumberGenerator.GetInt32(int.MinValue, int.MaxValue));
        if (isKuaFu)
        {
            ClientToken_KuaFu = token;
        }
        else
        {
            ClientToken = token;
        }
        NetworkManager.Instance.SendVerify(new UpdateTokenAck { seq = 0, token = token }, isKuaFu ? ServerType.KuaFu : ServerType.Data);
    }

    private void OnReceiveServerToken(short state, UpdateToken down)
    {
        if (IsOffer(state, down))
        {
            ServerToken = down.token;
            SendClientToken(false);
        }
    }

    private void OnReceiveServerToken_KuaFu(short state, UpdateToken down)
    {
        if (IsOffer(state, down))
        {
            ServerToken_KuaFu = down.token;
            SendClientToken(true);
        }
    }

    private static bool IsOffer(short state, UpdateToken down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return false;
        }
        return down is { seq: 1 };
    }

    private static string? Derive(string clientToken, string serverToken)
    {
        if (string.IsNullOrEmpty(clientToken) || string.IsNullOrEmpty(serverToken) || EntityWorld.Instance.EntSelf is not { } self)
        {
            return null;
        }
        return Digest($"{clientToken}{serverToken}{self.ID}");
    }

    private static string Digest(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
}
