namespace Game;

/// <summary>What the publisher's part of the phone knows.</summary>
public static partial class NativeCallManager
{
    /// <summary>The system that the message is about with which the player started the game; 0 without one.</summary>
    public static int GetPushID() => NativeCallTools.Call<int>("getPushID");

    /// <summary>Unread news.</summary>
    public static int GetVelkoraNewsPointNum() => NativeCallTools.Call<int>("VelkoraNewsPointNum");
}
