namespace Game;

// Lines and buttons that only some modes have. Each begins without any of them and switches on its own.
public partial class BattleUI
{
    private const int StageText = 512050;

    private SceneObject? MiniMap;
    private GlobalBuffUI globalBuffUI;

    /// <summary>The player wants to fight other players, or to be left alone by them.</summary>
    public Action<bool>? ChangeModeAction { get; set; }

    public void ShowMiniMapUI(bool isShow)
    {
        if (isShow && MiniMap == null && ResourceManager.GetInstantiate2Prefab("RadarMinimapUI") is { } map)
        {
            MiniMap = map;
            MiniMap.Name = nameof(MiniMap);
            ViewTools.SetParent(FindTransform("RadarMinimapUIRoot"), map, true);
            ((RectTransform)map.Transform).AnchoredPosition = Vector2.Zero;
        }
        MiniMap?.SetActive(isShow);
    }

    /// <summary>The way to blessings for the fight for experience.</summary>
    public void ShowSpecialBuffUI(bool isShow)
    {
        Switch("SpecialBuffUI", isShow);
        if (isShow)
        {
            FindComponent<SpecialBuffUI>("SpecialBuffUI").Glow();
        }
    }

    /// <summary>The wave, or the carts that have got through.</summary>
    public void ShowSpecialInstanceBattleUI(bool isShow) => Switch("SpecialInstanceBattleUI", isShow);

    public void InitSpecialInstanceBattleUI() => FindComponent<SpecialInstanceBattleUI>("SpecialInstanceBattleUI").init();

    // What is told of a hunting ground.

    public void ShowArea(bool isShow) => Switch("Area", isShow);

    public void SetAreaName(string text) => Write("AreaText", text);

    public void ShowPlayerNum(bool isShow) => Switch("PlayerNum", isShow);

    public void SetPlayerNum(string text) => Write("PlayerNumText", text);

    public void ShowBatchText(bool isShow) => Switch("BatchText", isShow);

    public void SetBatchTextNum(int num) => Write("BatchTextNum", num.ToString());

    public void ShowBossProbability(bool isShow) => Switch("BossProbability", isShow);

    public void SetBossProbabilityText(string text) => Write("BossProbabilityText", text);

    // Bosses that come when they are called, and those of guilds, who don't wait.

    public void ShowCallBoss(bool isShow) => Switch("CallBoss", isShow);

    /// <param name="stage">the floor, or which boss it is</param>
    public void SetBattleStage(int stage) => Write("Stage", string.Format(GameDataUtils.GetChineseContent(StageText), stage));

    public void ShowGuildBossBattleTime(bool isShow) => Switch("GuildBossBattleTime", isShow);

    public void SetGuildBossBattleTimeText(string content) => Write("GuildBossBattleTimeText", content);

    // Two teams count whom they have beaten.

    public void ShowPeakBattleSlot(bool isShow)
    {
        Switch("PeakBattleVSInfo", isShow);
        Switch("PeakBattleInfoSlot", isShow);
    }

    public void SetPeakBattleKillAndDeathNumText(int killNum, int DeathNum)
    {
        Write("PeakBattleKillNumText", killNum.ToString());
        Write("PeakBattleDeathNumText", DeathNum.ToString());
    }

    /// <param name="victoryKillNum">with so many a team has won</param>
    public void SetPeakBattleVSText(int myTeamTotalNum, int enemyTeamTotalNum, int victoryKillNum)
    {
        Write("PeakBattleVSLeftText", $"{myTeamTotalNum}/{victoryKillNum}");
        Write("PeakBattleVSRightText", $"{enemyTeamTotalNum}/{victoryKillNum}");
    }

    // Hunters choose whether others may attack them. A button is there while one is in its mode, and asks for the other.

    public void ShowBattleMode(bool isShow) => Switch("BattleMode", isShow);

    public void ShowPKModeBtn(bool isShow) => Switch("BtnPeaceMode", isShow);

    public void ShowPKModeCD(bool isShow) => Switch("PeaceModeCD", isShow);

    public void ShowPeaceModeBtn(bool isShow) => Switch("BtnPKMode", isShow);

    public void ShowPeaceModeCD(bool isShow) => Switch("PKModeCD", isShow);

    /// <param name="cdTime">seconds from one change to the next</param>
    /// <param name="percentage">what is left of them, of 1</param>
    public void SetPKModeCD(float cdTime, float percentage) => WaitForMode("PeaceMode", cdTime, percentage);

    public void SetPeaceModeCD(float cdTime, float percentage) => WaitForMode("PKMode", cdTime, percentage);

    /// <summary>A blessing for the fight that grows with each purchase.</summary>
    /// <param name="flagText">how far it has grown</param>
    /// <param name="offer">the next step; null at the last one</param>
    /// <param name="refuse">tells why there is none</param>
    public void ShowBuffUI(bool isShow, int icon = 0, string flagText = "", int name = 0, BuffOffer? offer = null, Action? refuse = null)
    {
        globalBuffUI.SceneObject.SetActive(isShow);
        if (isShow)
        {
            globalBuffUI.SetData(icon, flagText, name, offer == null ? refuse : () =>
                (UIManagerControl.Instance.OpenUI("BattleGlobalBuyBuffUI") as BattleGlobalBuyBuffUI)?.SetData(icon, flagText, name, offer, refuse));
        }
    }

    private void ResetModes()
    {
        ShowMiniMapUI(false);
        ShowGlobalRank(false);
        ShowBackpackBtn(false);
        ShowBackpackPreviewBtn(false);
        ShowBattleBackpackItem(false);
        ShowPeakBattleSlot(false);
        ShowBuffUI(false);
        foreach (var part in (string[])["Area", "PlayerNum", "BatchText", "BossProbability", "CallBoss", "GuildBossBattleTime", "SpecialInstanceBattleUI", "SpecialBuffUI", "BattleMode", "BtnPKMode", "BtnPeaceMode", "PKModeCD", "PeaceModeCD"])
        {
            Switch(part, false);
        }
    }

    private void InitModes()
    {
        InitRank();
        InitBackpack();
        globalBuffUI = FindComponent<GlobalBuffUI>("GlobalBuffUI");
        FindComponent<ButtonCustom>("BtnPKMode").onClickCustom = _ => ChangeModeAction?.Invoke(false);
        FindComponent<ButtonCustom>("BtnPeaceMode").onClickCustom = _ => ChangeModeAction?.Invoke(true);
    }

    private void WaitForMode(string mode, float time, float percentage)
    {
        if (time == 0 || percentage <= 0)
        {
            End();
        }
        else
        {
            FindComponent<CDControl>(mode + "CDControl").SetCD(time, percentage, End);
        }

        void End()
        {
            Switch(mode + "CD", false);
            Switch("Btn" + mode, true);
        }
    }

    private void Switch(string part, bool isShow) => FindTransform(part).SceneObject.SetActive(isShow);

    private void Write(string part, string text) => FindComponent<Text>(part).Content = text;
}
