/*
 * Shows the outcome of a match and takes the player out after a delay. RefreshUI starts the
 * countdown, plays the sound for winning or losing and fills one GuildWarResultSide for each
 * guild. The quit button and the end of the countdown share OnClickExit, which sends the request
 * that fits the current scene.
 */
using Package;

namespace Game;

/// <summary>The end of a match: what both guilds have gathered, and who has won. It leads out by itself.</summary>
public class GuildWarResultUI : UIBase<GuildWarResultUI>
{
    private const int CountDownWords = 530333;

    private ExitCountDown exitCoundDown;

    public void RefreshUI(GuildMatchResultNty? down)
    {
        // Started before the null check, so the view leads out even when no result came.
        SetExitCountDown();
        if (down == null)
        {
            return;
        }
        var isOwnLeft = GuildWarManager.Instance.IsMyGuildInSceneLeft;
        var own = GuildManager.Instance.MyGuildnfo?.guildId;
        ResultSign.Sound(down.winnerId == own ? InstanceResultType.Win : InstanceResultType.Lose);
        foreach (var guild in down.guildInfos)
        {
            // The comparison runs from left to right: is it the own guild, and does that agree
            // with the own side being left? With the own guild on the right, own gives true ==
            // false, so "Right", and the other gives false == false, so "Left".
            FindComponent<GuildWarResultSide>(guild.guildId == own == isOwnLeft ? "Left" : "Right").Show(guild, guild.guildId == down.winnerId);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        exitCoundDown = new ExitCountDown(FindComponent<Text>("CountDownText"), CountDownWords);
        On("QuitBtn", OnClickExit);
    }

    protected override void OnDisable()
    {
        // A countdown left running would send the player out after the view is gone.
        exitCoundDown.Stop();
        base.OnDisable();
    }

    private void SetExitCountDown() => exitCoundDown.Start(GuildWarManager.ReadSetting("DelayTime"), OnClickExit);

    /// <summary>The view goes with the scene.</summary>
    private void OnClickExit()
    {
        // Stopped first, so that a click is not followed by a second request when the time runs
        // out.
        exitCoundDown.Stop();
        if (MySceneManager.Instance.IsCurrentGuildWarCityScene)
        {
            GuildWarManager.Instance.SendLeaveWaitingRoomReq();
        }
        else if (InstanceManager.CurrentInstanceType == InstanceType.GuildWar)
        {
            GuildWarManager.Instance.SendLeaveGuildBattleReq();
        }
    }
}

/// <summary>What one of them has brought out of it.</summary>
public class GuildWarResultSide : BaseUIBehaviour
{
    public void Show(GuildMatchResultNty.GuildInfo guild, bool isWinner)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        SetText("GuildNameText", guild.guildName);
        SetText("FightingNumText", Utils.SwitchChineseValue(guild.totalFighting));
        SetText("ParticipateNumText", $"{guild.teamNum}");
        SetText("ResourcesNumText", $"{guild.totalResource}");
        ShowPart("WinImg", isWinner);
        ShowPart("LoseImg", !isWinner);
    }
}
