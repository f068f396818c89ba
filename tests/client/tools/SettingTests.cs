using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class SettingTests() : TownGame(
    new Practice.Role { Id = 7, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First },
    static (server, _) => server.Feature<People>().Wake(12))
{
    private const int WorldBoss = PushNotificationManager.PushID.WORLD_BOSS;

    [Fact]
    public void WhatIsSwitchedCountsAndIsKept()
    {
        Player.WaitFor("people", () => Seen > 0);
        Open();
        foreach (var change in new[] { "ManNumOn", "MusicOn", "LOD3", "AAOn3", "BTPushSetting" })
        {
            Player.Click(change, "SettingUI");
        }
        Player.Click("Touch", "PushOn04");
        Player.Click("BtnClose", "SettingUI");
        Player.WaitFor("nobody", () => Seen == 0);
        Player.WaitFor("the picture's quality", static () => (RenderQuality.AntiAliasing, RenderQuality.MaximumShaderLevel) == (4, 200));
        Player.WaitFor("the server to know", () => !IsWanted);

        SystemConfig.IsMusicOn = SystemConfig.IsManNumOn = true;
        RenderQuality.AntiAliasing = 0;
        PushNotificationManager.Instance.SetItemSetting(WorldBoss, true);
        SystemConfig.Init();
        ClientApp.Instance.ReInit();
        screen.EnterTown("ann");
        Assert.Equal((false, false, 4), (SystemConfig.IsMusicOn, SystemConfig.IsManNumOn, RenderQuality.AntiAliasing));
        Assert.False(PushNotificationManager.Instance.GetItemSetting(WorldBoss));
    }

    [Fact]
    public void TheNextRoleHasChoicesOfItsOwn()
    {
        Do((server, _) => server.World.Roles.Add(new Practice.Role { Id = 8, Account = "bob", Name = "Bob", Career = 4, Map = Towns.First }));
        Open();
        Player.Click("BTPushSetting", "SettingUI");
        Player.Click("Touch", "PushOn04");
        Player.Click("BTSystemSetting01", "SettingUI");
        Player.Click("ButtonSwtich", "SettingUI");
        Player.WaitFor("the question", () => screen.Shows("DialogBoxUI"));
        Player.Click("BtnRight", "DialogBoxUI");
        screen.EnterTown("bob");
        Assert.False(IsWanted);
        Assert.True(PushNotificationManager.Instance.GetItemSetting(WorldBoss));
    }

    private bool IsWanted => Ask(static role => role.Own<MessageChoices>().Wanted.GetValueOrDefault(WorldBoss, true));

    /// <summary>Practice people in sight.</summary>
    private int Seen => Ask(static (server, role) => server.World.Roles.Count(other => other != role && EntityWorld.Instance.GetEntityByID(other.Id) is { Actor: not null } && ActorVisibleManager.Instance.IsShow(other.Id)));

    private void Open()
    {
        Player.Click("btnSwitch");
        Player.Click("Setting");
        Player.WaitFor("the settings", () => screen.Shows("SettingUI"));
        Player.Step(5);
    }
}
