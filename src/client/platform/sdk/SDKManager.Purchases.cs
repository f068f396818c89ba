using Package;

namespace Game;

// Purchases of one store that the server hasn't confirmed yet. They outlast the run.
public sealed partial class SDKManager
{
    private const string Key_PaySamsung = "Key_PaySamsung_PurchaseIDs";
    private const string Char_HoldingPlace = "0";
    private const int Max_IDsSent = 10;
    private const int StoreChannel = 806;

    private static string[] Pending => LocalStorage.GetString(Key_PaySamsung).Split(',', StringSplitOptions.RemoveEmptyEntries);

    public void SamsungStorePurchaseID(string purchaseID)
    {
        if (!string.IsNullOrEmpty(purchaseID))
        {
            LocalStorage.SetString(Key_PaySamsung, string.Join(',', [.. Pending, purchaseID]));
            LocalStorage.Save(); // it is paid for, however this run ends
        }
    }

    public void SamsungDeletePurchaseId(string purchaseIds)
    {
        var done = purchaseIds.Split(',');
        string[] left = [.. Pending.Select(id => done.Contains(id) ? Char_HoldingPlace : id)];
        LocalStorage.SetString(Key_PaySamsung, Array.TrueForAll(left, static id => id == Char_HoldingPlace) ? "" : string.Join(',', left));
    }

    public void SamsungSendPurchaseIDs()
    {
        string[] next = [.. Pending.Where(static id => id != Char_HoldingPlace).Take(Max_IDsSent)];
        if (GetSDKType() == StoreChannel && next.Length > 0)
        {
            Send(new PaySamsungReq { PurchaseID = string.Join(',', next) });
        }
    }

    private void OnPaySamsungRes(PaySamsungRes down) => SamsungDeletePurchaseId(down.PurchaseID);
}
