namespace Game;

public enum KillCountDownType
{
    None = 0,

    /// <summary>So many monsters, of certain types.</summary>
    TotalNumByID = 1,

    /// <summary>So many of one type or of another.</summary>
    Or = 2,

    /// <summary>So many of each type.</summary>
    And = 3,

    /// <summary>So many, whichever they are.</summary>
    TotalNum = 4,
}

/// <summary>Counts the monsters that must die.</summary>
internal sealed class LocalKillCountDown
{
    private readonly KillCountDownType kind;
    private readonly List<int> typeIDs = [];

    /// <summary>How many are left, for each type where each counts by itself.</summary>
    private readonly List<int> left = [];

    /// <param name="args">a number and the types that count, or pairs of type and number</param>
    public LocalKillCountDown(KillCountDownType kind, ReadOnlySpan<int> args)
    {
        this.kind = kind;
        if (kind is KillCountDownType.Or or KillCountDownType.And)
        {
            for (var i = 0; i + 1 < args.Length; i += 2)
            {
                typeIDs.Add(args[i]);
                left.Add(args[i + 1]);
            }
            return;
        }
        left.Add(args[0]);
        typeIDs.AddRange(args[1..]);
    }

    /// <summary>A monster has died.</summary>
    /// <returns>true when that was the last that was wanted</returns>
    public bool Count(int typeID)
    {
        var index = typeIDs.IndexOf(typeID);
        return kind switch
        {
            KillCountDownType.TotalNum => --left[0] == 0,
            KillCountDownType.TotalNumByID => index >= 0 && --left[0] == 0,
            KillCountDownType.Or => index >= 0 && --left[index] <= 0,
            KillCountDownType.And => index >= 0 && --left[index] <= 0 && left.TrueForAll(number => number <= 0),
            _ => false,
        };
    }
}
