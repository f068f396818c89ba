namespace Game;

/// <summary>What the phone tells the game, by the names of a receiver and its method.</summary>
public static class NativeMessages
{
    private static readonly Dictionary<(string Receiver, string Method), Action<string>> Methods = new()
    {
        [("SDKManager", "OnSDKCallback")] = static json => SDKManager.Instance.OnSDKCallback(json),
        [("SDKManager", "SamsungStorePurchaseID")] = static id => SDKManager.Instance.SamsungStorePurchaseID(id),
        [("SDKManager", "SamsungDeletePurchaseId")] = static ids => SDKManager.Instance.SamsungDeletePurchaseId(ids),
        [("SDKManager", "SamsungSendPurchaseIDs")] = static _ => SDKManager.Instance.SamsungSendPurchaseIDs(),
        [("NativeBridge", "ReceiveDeviceToken")] = static _ => Log.Info("===============>deviceToken"), // it is nobody else's business
        [("NativeBridge", "ReceiveRegisterSuccess")] = static _ => Log.Info("===============>ReceiveRegisterSuccess"),
        [("NativeBridge", "ReceiveNativeLog")] = static line => Log.Error("===============>ReceiveNativeLog: " + line),
    };

    /// <summary>From any thread.</summary>
    public static void Receive(string receiver, string method, string message)
    {
        if (Methods.GetValueOrDefault((receiver, method)) is { } take)
        {
            Loom.QueueOnMainThread(() => take(message));
        }
    }
}
