namespace Game;

/// <summary>How a reconnect goes about it, by where the player is. The attempt that counts 3 is the last before the player is asked.</summary>
public interface IDataServerReconnectHandler
{
    /// <summary>What the first attempt counts; at 0 nothing shows on the screen.</summary>
    int BeginCount { get; }

    int GetNextCount(int currentCount);

    void Begin(DataServerReconnector reconnector);

    /// <summary>Milliseconds from a failure to the next attempt.</summary>
    uint NextTime { get; }

    void SuccessEnd(DataServerReconnector reconnector);
}

/// <summary>After a battle run on the client.</summary>
public class DataServerDefaultReconnectHandler : IDataServerReconnectHandler
{
    public static DataServerDefaultReconnectHandler Instance { get; } = new();

    public virtual int BeginCount => 1;

    public virtual uint NextTime => 5000;

    public virtual int GetNextCount(int currentCount) => currentCount + 1;

    public virtual void Begin(DataServerReconnector reconnector)
    {
    }

    public virtual void SuccessEnd(DataServerReconnector reconnector)
    {
        reconnector.ResendKeptFrames(null);
        reconnector.ResumeBattle();
    }
}

/// <summary>In town: the first attempt goes unnoticed.</summary>
public sealed class DataServerCityReconnectHandler : DataServerDefaultReconnectHandler
{
    public static new DataServerCityReconnectHandler Instance { get; } = new();

    public override int BeginCount => 0;
}

/// <summary>In a battle run on the client, which goes on meanwhile: tries without end and never disturbs.</summary>
public sealed class DataServerClientBattleReconnectHandler : DataServerDefaultReconnectHandler
{
    public static new DataServerClientBattleReconnectHandler Instance { get; } = new();

    public override int BeginCount => 0;

    public override int GetNextCount(int currentCount) => 0;
}

/// <summary>In a battle run on both sides.</summary>
public class DataServerMixBattleReconnectHandler : DataServerDefaultReconnectHandler
{
    public static new DataServerMixBattleReconnectHandler Instance { get; } = new();

    public override uint NextTime => 2000;

    public override void Begin(DataServerReconnector reconnector) => reconnector.PauseBattle();
}

/// <summary>In a battle run by the server, which has gone on without us.</summary>
public sealed class DataServerServerBattleReconnectHandler : DataServerMixBattleReconnectHandler
{
    public static new DataServerServerBattleReconnectHandler Instance { get; } = new();

    public override void SuccessEnd(DataServerReconnector reconnector) => reconnector.BeginSynchronizeServerBattle();
}
