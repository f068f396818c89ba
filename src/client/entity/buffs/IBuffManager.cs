namespace EntitySubSystem;

public interface IBuffManager
{
    /// <returns>false for who isn't there to be seen yet</returns>
    bool AddBuff(int buffID);

    void RemoveBuff(int buffID);

    void ClearBuff();

    bool HasTypeBuff(int type);

    bool HasBuff(int buffID);

    List<int> GetBuffList();
}
