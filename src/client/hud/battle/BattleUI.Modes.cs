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
        ShowPart("SpecialBuffUI", isShow);
        if (isShow)
        {
            FindComponent<SpecialBuffUI>("SpecialBuffUI").Glow();
        }
    }

    /// <summary>What the city throws from its walls.</summary>
    public void ShowDefendZeroUI(bool isShow) => ShowPart("DefendZeroUI", isShow);

    /// <summary>How far two hunters have got with the one whom they are after.</summary>
    public void ShowBountyBattleUI(bool isShow) => ShowPart("BountyBattleUI", isShow);

    /// <summary>The wave, or the carts that have got through.</summary>
    public void ShowSpecialInstanceBattleUI(bool isShow) => ShowPart("SpecialInstanceBattleUI", isShow);

    public void InitSpecialInstanceBattleUI() => FindComponent<SpecialInstanceBattleUI>("SpecialInstanceBattleUI").init();

    // What is told of a hunting ground.

    public void ShowArea(bool isShow) => ShowPart("Area", isShow);

    public void SetAreaName(string text) => SetText("AreaText", text);

    public void ShowPlayerNum(bool isShow) => ShowPart("PlayerNum", isShow);

    public void SetPlayerNum(string text) => SetText("PlayerNumText", text);

    public void ShowBatchText(bool isShow) => ShowPart("BatchText", isShow);

    public void SetBatchTextNum(int num) => SetText("BatchTextNum", num.ToString());

    public void ShowBossProbability(bool isShow) => ShowPart("BossProbability", isShow);

    public void SetBossProbabilityText(string text) => SetText("BossProbabilityText", text);

    // Bosses that come when they are called, and those of guilds, who don't wait.

    public void ShowCallBoss(bool isShow) => ShowPart("CallBoss", isShow);

    /// <param name="stage">the floor, or which boss it is</param>
    public void SetBattleStage(int stage) => SetText("Stage", Words.Of(StageText, stage));

    public void ShowGuildBossBattleTime(bool isShow) => ShowPart("GuildBossBattleTime", isShow);

    public void SetGuildBossBattleTimeText(string content) => SetText("GuildBossBattleTimeText", content);

    // Two teams count whom they have beaten.

    public void ShowPeakBattleSlot(bool isShow)
    {
        ShowPart("PeakBattleVSInfo", isShow);
        ShowPart("PeakBattleInfoSlot", isShow);
    }

    public void SetPeakBattleKillAndDeathNumText(int killNum, int DeathNum)
    {
        SetText("PeakBattleKillNumText", killNum.ToString());
        SetText("PeakBattleDeathNumText", DeathNum.ToString());
    }

    public void SetPeakBattleVSText(int myTeamTotalNum, int enemyTeamTotalNum)
    {
        SetText("PeakBattleVSLeftText", $"{myTeamTotalNum}/{MultiPVPManager.Instance.VictoryKillNum}");
        SetText("PeakBattleVSRightText", $"{enemyTeamTotalNum}/{MultiPVPManager.Instance.VictoryKillNum}");
    }

    // Hunters choose whether others may attack them. A button is there while one is in its mode, and asks for the other.

    public void ShowBattleMode(bool isShow) => ShowPart("BattleMode", isShow);

    public void ShowPKModeBtn(bool isShow) => ShowPart("BtnPeaceMode", isShow);

    public void ShowPKModeCD(bool isShow) => ShowPart("PeaceModeCD", isShow);

    public void ShowPeaceModeBtn(bool isShow) => ShowPart("BtnPKMode", isShow);

    public void ShowPeaceModeCD(bool isShow) => ShowPart("PKModeCD", isShow);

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
                BattleGlobalBuyBuffUI.OpenView()?.SetData(icon, flagText, name, offer, refuse));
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
        UIManagerControl.Instance.HideUI("PyramidBattleReportUI"); // it stays in its slot, and this view for the next fight
        foreach (var part in (string[])["Area", "PlayerNum", "BatchText", "BossProbability", "CallBoss", "GuildBossBattleTime", "SpecialInstanceBattleUI", "BountyBattleUI", "SpecialBuffUI", "DefendZeroUI", "BattleMode", "BtnPKMode", "BtnPeaceMode", "PKModeCD", "PeaceModeCD"])
        {
            ShowPart(part, false);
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
            ShowPart(mode + "CD", false);
            ShowPart("Btn" + mode, true);
        }
    }
}
