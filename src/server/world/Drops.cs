using Rules;

namespace Practice;

/// <summary>Rolls what the game's drops give.</summary>
public sealed class Drops(PracticeServer server)
{
    private const int PerMille = 1000; // a line that weighs so much always comes

    public List<(int Item, long Count)> Roll(Role role, int rule)
    {
        var dropped = new List<(int Item, long Count)>();
        foreach (var line in DropRules.LinesFor(server.Content, rule, role.Level, role.Career))
        {
            if (server.Random.Next(PerMille) >= line.Row.weigh)
            {
                continue;
            }

            if (line.IsItem)
            {
                dropped.Add((line.Row.goodsId, server.Random.NextInt64(line.Row.minNum, Math.Max(line.Row.minNum, line.Row.maxNum) + 1)));
            }
            else if (line.Choices.Count > 0)
            {
                var drawn = server.Random.Draw(line.Choices, choice => choice.weigh);
                dropped.Add((drawn.itemId, drawn.Num));
            }
        }
        return dropped;
    }
}
