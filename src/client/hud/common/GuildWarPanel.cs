namespace Game;

/// <summary>What two guilds hold of what they fight for, and the time that is left. The town and the fights show it alike.</summary>
/// <param name="ownColor">of the name of the player's guild</param>
public class GuildWarPanel(BaseUIBehaviour view, string ownColor)
{
    private const string EnemyColor = "FF4141";
    private const float FullBar = 302;

    private TimeCountDown? guildWarCityTimeCD;

    public void Show(bool isShow) => Utils.SetTransformZOn(view.FindTransform("GuildWarCityResouce"), isShow);

    /// <summary>The player's guild stands on the left when it began there.</summary>
    public void SetGuildWarCityResouceInfo(GuildResourceInfo? myGuildInfo, GuildResourceInfo? enemyGuildInfo)
    {
        var isOwnLeft = myGuildInfo is { IsLeft: true } || enemyGuildInfo is { IsLeft: false };
        SetSide(isOwnLeft ? "Left" : "Right", myGuildInfo, ownColor);
        SetSide(isOwnLeft ? "Right" : "Left", enemyGuildInfo, EnemyColor);
    }

    public void SetSide(string side, GuildResourceInfo? guild, string color)
    {
        var unknown = Words.Of(515082);
        var name = view.FindComponent<Text>($"GuildWarCityResouce{side}TeamName");
        (name.Content, name.Color) = (guild?.GuildName ?? unknown, ColorExt.HexToColor(guild == null ? ownColor : color));
        Write($"GuildWarCityResouce{side}TeamNum", guild is { GuildMemberNum: >= 0 } ? Words.Of(515079, guild.GuildMemberNum) : Words.Of(515078));
        Write($"GuildWarCityResouce{side}TeamBarText", guild == null ? unknown : Words.Of(515080, guild.TotalResourceNum, guild.MaxResourceNum));
        var share = guild is { MaxResourceNum: > 0 } ? (float)guild.TotalResourceNum / guild.MaxResourceNum : 0;
        if (view.FindTransform($"GuildWarCityResouce{side}TeamBar") is RectTransform bar)
        {
            bar.SizeDelta = bar.SizeDelta with { X = share * FullBar };
        }
    }

    public void ShowGuildWarCityTimeCountDown(bool isShow)
    {
        guildWarCityTimeCD?.Dispose();
        guildWarCityTimeCD = !isShow ? null : new TimeCountDown(
            GuildWarManager.Instance.GetGuildWarMatchEndSecond(),
            TimeFormat.HHMMSS,
            ShowRest,
            () =>
            {
                guildWarCityTimeCD?.Dispose();
                SetTime(Words.Of(513538));
            },
            true);
        if (isShow && GuildWarManager.Instance.GetGuildWarMatchEndSecond() > 0)
        {
            ShowRest(); // the first second isn't over yet
        }

        void ShowRest() => SetTime(Words.Of(530190) + guildWarCityTimeCD?.GetTime());
    }

    private void SetTime(string text) => Write("GuildWarCityCDText", text);

    private void Write(string element, string text) => view.SetUITextContentIfExist(view.FindComponent<Text>(element), text);
}
