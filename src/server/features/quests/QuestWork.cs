using GameData;

namespace Practice;

/// <summary>What the kinds of quest ask for.</summary>
public static class QuestWork
{
    private const int Strengthen = 7;
    private const int Wear = 31;

    /// <summary>The client says when it is done: talks, gathering, escorts, changes of shape, taming.</summary>
    public static bool IsReported(RenWuPeiZhi row) => row.type is 1 or 2 or 3 or 13 or 17;

    /// <summary>The role has done it before it was asked to.</summary>
    public static bool IsDone(Role role, RenWuPeiZhi row) => row.type == Wear && Worn(role) >= Amount(row);

    /// <returns>whether it is done now; null when the deed has nothing to do with it</returns>
    public static bool? Advance(Role role, RenWuPeiZhi row, QuestState state, Deed deed)
    {
        switch (row.type, deed.Kind)
        {
            case (4 or 5 or 6 or 16, DeedKind.StageWon) when row.target is [var stage, ..] && stage == deed.Id:
                return true;
            case (Strengthen, DeedKind.PieceStrengthened):
                return ++state.Count >= Amount(row);
            case (Wear, DeedKind.PieceWorn):
                state.Count = Worn(role);
                return state.Count >= Amount(row);
            default:
                return null;
        }
    }

    private static int Amount(RenWuPeiZhi row) => row.target.LastOrDefault(1);

    private static int Worn(Role role) => role.Own<Wardrobe>().Worn.Count();
}
