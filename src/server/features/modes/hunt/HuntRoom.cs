namespace Practice;

/// <summary>A room in which somebody hunts.</summary>
/// <param name="number">by which clients know it</param>
public sealed class HuntRoom(GuaJiQuYuPeiZhi area, int number)
{
    public GuaJiQuYuPeiZhi Area => area;

    public int Number => number;

    public Fight Fight { get; internal set; } = null!;

    /// <summary>That the boss comes with the next wave, in thousandths.</summary>
    internal int BossChance { get; set; }

    /// <summary>Each of those who fight other hunters has a camp of his own.</summary>
    internal int FreeCamp => Enumerable.Range(Camps.FirstHunter, int.MaxValue - Camps.FirstHunter)
        .First(camp => Fight.Fighters.All(fighter => fighter.Camp != camp));
}
