using Play;

namespace Game.Tests;

/// <summary>From the town into a room of the forest, out of its peace, and home with the bag.</summary>
[Trait("Takes", "long")]
public sealed class HuntRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Practice.Towns.First })
{
    [Fact]
    public void WhoHuntsTakesHomeWhatHeHasFound()
    {
        Player.Click("Hunt", "TownUI");
        Player.Click("HuntMapItem1", "HuntUI");
        Player.WaitFor("why it is closed", () => Player.Sees(Words.Of(511617)));
        Player.Click("HuntAreaItem2", "HuntUI");
        Player.WaitFor("the question", () => Player.Sees(Words.Of(511620)));
        Player.Click("BtnClose", "DialogBoxUI");
        Player.Click("btnRank", "HuntUI");
        Player.WaitFor("the rooms of the first area", () => Player.Sees("雾竹林 和平区 · 房间") && Player.Find("background", "HuntRoomItem4") is not null);
        Player.Click("CloseBtn", "HuntRankUI");
        Player.Click("HuntAreaItem1", "HuntUI");
        Player.Click("BtnQuick", "HuntRoomUI");
        Player.Click("BtnConfirm", "HuntEnterRoomUI");
        Player.WaitFor("the room", () => InstanceManager.CurrentInstanceType == InstanceType.Hook && screen.Shows("BattleUI") && InFight(static fight => fight?.Wave > 0));
        Assert.True(Player.Sees("雾竹林 混战区 1号房"));

        Player.Click("BtnPeaceMode", "BattleUI");
        Player.WaitFor("the others' camp", static () => HookInstance.IsSelfPKMode);
        Assert.True(Player.Find("PKModeCD", "BattleUI") is not null && Player.Find("BtnPKMode", "BattleUI") is null);

        Player.WaitFor("the third wave", () =>
        {
            InFight(fight => fight.Fighters.Where(static fighter => fighter is { Monster: not null, IsDead: false }).ToList().ForEach(fight.Slay));
            return HookInstance.Instance.CurWave == 3;
        });
        Player.Click("BtnQuit", "BattleUI");
        Player.Click("BtnRight", "GlobalBattleDialogUI");
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Assert.True(Player.Sees(Words.Of(511615, 2)));
        Assert.True(Ask(static role => role.Exp) >= 32);
        News.Hear(new Package.HookRoleBatchInfoNty { batch = 9 }); // others hunt on
        Player.Step(2);
        Assert.False(Player.Sees(Words.Of(511616, 9)));
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the map", () => screen.Shows("HuntUI") && MySceneManager.Instance.IsSceneExist && !screen.Shows("LoadingUI"));

        Player.Click("BtnBack", "CurrenciesUI");
        HuntManager.Instance.SendEnterMapUiReq(10, 101, 1); // an answer that comes too late
        Player.WaitFor("the rooms", static () => HuntManager.Instance.CurRoomInfos != null);
        Assert.False(screen.Shows("HuntRoomUI"));
    }
}
