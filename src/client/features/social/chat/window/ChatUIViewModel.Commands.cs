using System.Globalization;

namespace Game;

// Lines that nobody else reads.
public partial class ChatUIViewModel
{
    private const string Dice = "roll";

    /// <summary>Developers' lines, where they have their console, and dice for everybody: "-roll 100".</summary>
    private bool TryObey(string line)
    {
        var isDeveloper = ClientGMManager.Instance.IsPermissionOn(CurrentChatChannel);
        if (line.StartsWith(ClientGMManager.GM_PREFIX_SERVER, StringComparison.Ordinal))
        {
            if (isDeveloper)
            {
                ClientGMManager.Instance.SendToServer(line);
            }
            return isDeveloper;
        }
        if (!line.StartsWith(ClientGMManager.GM_PREFIX_CLIENT, StringComparison.Ordinal))
        {
            return false;
        }
        var command = line[ClientGMManager.GM_PREFIX_CLIENT.Length..];
        if (command.StartsWith(Dice, StringComparison.Ordinal))
        {
            Roll(command[Dice.Length..]);
            return true;
        }
        if (isDeveloper)
        {
            ClientGMManager.Instance.GetGMResult(command);
            return true;
        }
        var isCode = command.Length > 0 && command == ClientGMManager.PermissionCode;
        ClientGMManager.IsPermission |= isCode && CurrentChatChannel == ChannelBit.Private;
        return isCode;
    }

    private static void Roll(string most)
    {
        if (int.TryParse(most, CultureInfo.InvariantCulture, out var end) && end > 1)
        {
            ChatManager.Instance.Send(ChannelBit.SingleWorld, $"{Dice} {Random.Shared.Next(1, end)}", []);
        }
    }
}
