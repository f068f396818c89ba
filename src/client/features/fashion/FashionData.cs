namespace Game;

/// <summary>Where fashion is worn; also its kind in the table.</summary>
public enum FashionDataSelete
{
    None = 0,
    Clothes = 1,
    Weapon = 2,
    Wing = 3,
}

public enum FashionDataState
{
    None = 0,
    Own = 1,
    Expired = 2,
    Dressing = 3,
}

/// <summary>A piece of fashion, the player's or one to be had.</summary>
/// <param name="dataID">its row</param>
/// <param name="time">the second in which it ends</param>
/// <param name="isAddAttr">it makes the role stronger</param>
public sealed record FashionData(string dataID, int time, FashionDataState state, bool isAddAttr)
{
    public const int TimeEternal = -1;
}
