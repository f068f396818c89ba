namespace Game;

/// <summary>A card that shows somebody.</summary>
public interface IPlayerInfo
{
    void SetName(string name);

    void SetHp(long current, long max);

    /// <param name="prof">a career</param>
    void SetHeadIcon(int prof);

    void SetLevel(int level);

    void SetPow(long powNum);

    void SetVip(int vipLv, bool isYellow);
}
