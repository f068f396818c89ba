namespace EntitySubSystem;

public interface IBuffManager
{
    /// <param name="time">milliseconds</param>
    bool AddBuff(int buffID, int time);

    void RemoveBuff(int buffID);

    void ClearBuff();

    bool HasTypeBuff(int type);

    bool HasBuff(int buffID);

    List<int> GetBuffList();
}
