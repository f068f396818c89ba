using Records;

namespace Practice;

/// <summary>What a fight tells its players. Actions that belong together leave together.</summary>
internal sealed class FightNews(Fight fight)
{
    private const string ActionPrefix = "BattleAction_";

    /// <summary>Those whose kinds aren't called like them.</summary>
    private static readonly Dictionary<Type, BattleActionType.ENUM> kinds = new()
    {
        [typeof(BattleAction_PetEnterField)] = BattleActionType.ENUM.PetEnterBattleField,
        [typeof(BattleAction_PetLeaveField)] = BattleActionType.ENUM.PetLeaveBattleField,
    };

    private readonly List<(BattleAction Action, Player? Only, Player? Except)> said = [];

    public static BattleAction Pack(Record action)
    {
        var type = action.GetType();
        if (!kinds.TryGetValue(type, out var kind))
        {
            kinds[type] = kind = Enum.Parse<BattleActionType.ENUM>(type.Name[ActionPrefix.Length..]);
        }
        using var bytes = new MemoryStream();
        bytes.Write([0, 0, 0, 0]); // clients pass over them
        RecordCodec.Encode(bytes, action);
        return new BattleAction { actType = (int)kind, argBuf = bytes.ToArray() };
    }

    /// <summary>What comes of blows. A client that reckons itself knows it already.</summary>
    public void Tell(Record action, Player? only = null, Player? except = null)
    {
        if (!fight.IsMixed)
        {
            said.Add((Pack(action), only, except));
        }
    }

    /// <summary>What only the server decides.</summary>
    public void TellAll(Record action) => said.Add((Pack(action), null, null));

    /// <summary>Who comes, goes and walks.</summary>
    public void Show(Record news, Player? except = null)
    {
        Flush();
        foreach (var player in fight.Players.Where(player => player != except))
        {
            player.Tell(news);
        }
    }

    public void Flush()
    {
        if (said.Count == 0)
        {
            return;
        }

        foreach (var player in fight.Players)
        {
            var news = new BattleNty();
            foreach (var (action, only, except) in said)
            {
                if ((only == null || only == player) && except != player)
                {
                    news.actions.Add(action);
                }
            }
            if (news.actions.Count > 0)
            {
                player.Tell(news);
            }
        }
        said.Clear();
    }
}
