namespace Practice;

/// <summary>Words that bring a gift, once a role. Who guesses has to stop after some tries.</summary>
public sealed class GiftCodes : IFeature
{
    private const int WrongTries = 10;

    // How clients know the answers
    private const int Unknown = 104;
    private const int Had = 105;
    private const int TooManyTries = 107;

    private const string Name = "gift codes";

    /// <summary>The drop of each. Hints of the loading screen and people in town tell them.</summary>
    private static readonly Dictionary<string, int> Codes = new(StringComparer.OrdinalIgnoreCase)
    {
        ["YUNQI"] = 23081,
        ["DAZUI"] = 23082,
        ["BUSHE"] = 23083,
    };

    public void Register(Answers on) => on.Request<GetGiftReq>((player, ask) =>
    {
        var (code, items) = Take(player, ask.key.Trim());
        var answer = new GetGiftResultNty { key = ask.key, code = code, items = { items } };
        player.TellAll();
        player.Send(answer);
    });

    private static (int Code, List<ItemBriefInfo> Items) Take(Player player, string code)
    {
        var tries = Daily.Of(player, "wrong gift codes");
        if (tries.Left(WrongTries) == 0)
        {
            return (TooManyTries, []);
        }

        if (!Codes.TryGetValue(code, out int drop))
        {
            tries.Used++;
            return (Unknown, []);
        }

        return Stages.Of(player.Role, Name).Taken.Add(drop) ? (0, player.GiveDrop(drop)) : (Had, []);
    }
}
