using System.Security.Cryptography;
using System.Text;

namespace Practice;

/// <summary>The two halves from which a client proves after a reconnect that it is the same player. Never logged or stored.</summary>
public sealed class Tokens
{
    public string Server { get; } = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
    public string? Client { get; internal set; }

    public bool Proves(long roleId, string? token)
    {
        if (Client == null || token == null)
        {
            return false;
        }

        var expected = MD5.HashData(Encoding.UTF8.GetBytes($"{Client}{Server}{roleId}"));
        return CryptographicOperations.FixedTimeEquals(
            Encoding.UTF8.GetBytes(Convert.ToHexStringLower(expected)), Encoding.UTF8.GetBytes(token));
    }
}
