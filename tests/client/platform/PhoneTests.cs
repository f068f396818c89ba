using System.Text.Json;

namespace Game.Tests;

/// <summary>What passes between the game and a phone.</summary>
public sealed class PhoneTests : IDisposable
{
    private readonly TestPhone phone = new();
    private readonly List<(string Method, object[] Arguments)> notifications = [];

    public PhoneTests()
    {
        NativeCallManager.Init();
        NativeCallTools.Notifications = new NotificationClass(notifications);
    }

    public void Dispose()
    {
        NativeCallTools.Notifications = null;
        SDKManager.IsCanChangeSDKType = false;
        phone.Dispose();
        Tables.Restore();
    }

    [Theory]
    [InlineData(0, "0:5", "2026-12-25 00:05")]
    [InlineData(0, "21", "2026-12-24 21:00")]
    [InlineData(4, "20:00", "2026-12-31 20:00")] // today's has just passed
    [InlineData(5, "12:00", "2026-12-25 12:00")]
    [InlineData(7, "12:00", "2026-12-27 12:00")]
    public void TheNextHourOfAnActivity(int day, string time, string next) =>
        Assert.Equal(DateTime.Parse(next), PushNotificationManager.GetDateTime(day, time, DateTime.Parse("2026-12-24 20:00")));

    [Fact]
    public void WhatWasPlannedIsTakenBackAtTheNextStart()
    {
        NativeCallManager.NotificationMessage(301, "early", DateTime.Now.AddSeconds(90), NotificationRepeatInterval.None);
        NativeCallManager.NotificationMessage(302, "late", DateTime.Now.AddSeconds(-90), NotificationRepeatInterval.None);
        NativeCallManager.NotificationMessage(303, "again", DateTime.Now.AddSeconds(-90), NotificationRepeatInterval.Week);
        NativeCallManager.SavePushIDs();
        Assert.Equal([("SetNotification", 301), ("SetRepeatingNotification", 303)], notifications.Select(call => (call.Method, (int)call.Arguments[0])));
        Assert.InRange((long)notifications[0].Arguments[1], 85_000, 90_000);
        Assert.Equal(604_800_000L, notifications[1].Arguments[5]);

        notifications.Clear();
        NativeCallManager.Init();
        Assert.Equal([301, 302, 303], notifications[..^1].Select(call => call.Arguments[0]));
        Assert.Equal("CancelAll", notifications[^1].Method);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(23, true)]
    [InlineData(27, false)]
    [InlineData(9999, true)]
    [InlineData(10003, false)]
    public void OnlySomeChannelsHaveAPublisher(int channel, bool hasSDK)
    {
        phone.Answers["getSDKType"] = channel;
        Assert.Equal(hasSDK, SDKManager.Instance.HasSDK());
        SDKManager.IsCanChangeSDKType = true;
        Assert.False(SDKManager.Instance.HasSDK());
    }

    [Fact]
    public void APublishersAnswerGoesToWhoAskedLast()
    {
        List<string> heard = [];
        phone.Answers["getSDKType"] = 23;
        SDKManager.Instance.Login((_, _) => heard.Add("first"), 0);
        SDKManager.Instance.Login((code, data) => heard.Add($"{code} {data}"), 1);
        NativeMessages.Receive("SDKManager", "OnSDKCallback", """{"callbackType":"login","code":0,"data":"who"}""");
        NativeMessages.Receive("SDKManager", "OnSDKCallback", """{"callbackType":"unknown","code":0,"data":""}""");
        phone.WaitFor(() => heard.Count > 0);
        Assert.Equal(["SUCCESS who"], heard);
    }

    [Theory]
    [InlineData(808, "1", "first")]
    [InlineData(808, "2", "2")]
    [InlineData(59, "1", null)]
    public void AnOrderNamesTheGoodsAsItsStoreDoes(int channel, string goods, string product)
    {
        phone.Answers["getSDKType"] = channel;
        SDKConstants.productIDInChannel[808] = new() { ["1"] = "first" };
        SDKManager.Instance.Pay(goods, "pack", 6, "", "", "");
        using var order = JsonDocument.Parse((string)phone.Last[0]);
        Assert.Equal(product, order.RootElement.TryGetProperty("productId", out var named) ? named.GetString() : null);
        Assert.Equal((goods, 6.0), (order.RootElement.GetProperty("cpproductId").GetString(), order.RootElement.GetProperty("price").GetDouble()));
        SDKConstants.productIDInChannel.Clear();
    }

    [Fact]
    public void PurchasesWaitUntilTheServerHasThem()
    {
        for (var id = 1; id <= 2; id++)
        {
            NativeMessages.Receive("SDKManager", "SamsungStorePurchaseID", $"{id}");
        }
        phone.WaitFor(static () => LocalStorage.GetString("Key_PaySamsung_PurchaseIDs").Length > 1);
        Assert.Contains("\"1,2\"", phone.Read(TestPhone.Storage)); // also when the run ends here
        SDKManager.Instance.SamsungDeletePurchaseId("1");
        Assert.Equal("0,2", LocalStorage.GetString("Key_PaySamsung_PurchaseIDs"));
        SDKManager.Instance.SamsungDeletePurchaseId("2");
        Assert.Equal("", LocalStorage.GetString("Key_PaySamsung_PurchaseIDs"));
    }

    private sealed class NotificationClass(List<(string, object[])> calls) : INativeObject
    {
        public object Call(string method, params object[] args) => null;

        public object CallStatic(string method, params object[] args)
        {
            calls.Add((method, args));
            return null;
        }

        public object Get(string field) => null;
    }
}
