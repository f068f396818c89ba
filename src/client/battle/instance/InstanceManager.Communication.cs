using Package;

namespace Game;

/// <summary>Who reckons the running fight.</summary>
public static partial class InstanceManager
{
    /// <summary>Stays after a fight until the town is there.</summary>
    public static CommunicationType CurrentCommunicationType { get; internal set; } = CommunicationType.None;

    public static bool IsServerBattle => CurrentCommunicationType == CommunicationType.Server;

    /// <summary>The client reckons it, whoever makes those who fight.</summary>
    public static bool IsLocalBattle => CurrentCommunicationType is CommunicationType.Client or CommunicationType.Mixed;

    /// <summary>The server makes those who fight, and their waves.</summary>
    public static bool IsServerCreate => CurrentCommunicationType is CommunicationType.Mixed or CommunicationType.Server;

    public static bool IsClientCreate => CurrentCommunicationType == CommunicationType.Client;

    /// <param name="isIgnoreDamage">the server doesn't hear of the blows</param>
    private static void SetBattleCommunicateType(BattleFieldT.BFT type, bool isIgnoreDamage)
    {
        switch (type)
        {
            case BattleFieldT.BFT.Mixed:
                CurrentCommunicationType = isIgnoreDamage ? CommunicationType.MixedEx : CommunicationType.Mixed;
                DataServerReconnector.Instance.ReconnectHandler = DataServerMixBattleReconnectHandler.Instance;
                break;
            case BattleFieldT.BFT.BackEnd:
                CurrentCommunicationType = CommunicationType.Server;
                DataServerReconnector.Instance.ReconnectHandler = DataServerServerBattleReconnectHandler.Instance;
                break;
            case BattleFieldT.BFT.FrontEnd:
                CurrentCommunicationType = CommunicationType.Client;
                break;
        }
        // There, too much happens to write it all down.
        Debuger.EnableLog = SystemConfig.IsLogOn && !IsServerBattle;
    }
}

public enum CommunicationType
{
    /// <summary>In town.</summary>
    None = -1,
    Client = 0,
    Server = 1,
    Mixed = 2,

    /// <summary>Mixed, with blows that the server doesn't hear of.</summary>
    MixedEx = 3,
}
