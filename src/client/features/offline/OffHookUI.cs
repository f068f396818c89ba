using GameData;
using Package;

namespace Game;

/// <summary>The hours in which the role learns without its player: what they bring, and what they have brought.</summary>
public class OffHookUI : UIBase<OffHookUI>
{
    private const int LeftText = 330024;
    private const int LevelText = 330025;
    private const int ExperienceText = 330026;

    /// <summary>Milliseconds.</summary>
    private const int TipTime = 5000;

    private readonly List<string> infoData = [];
    private int tip;
    private uint t;

    public enum Mode
    {
        /// <summary>What the next absence would bring.</summary>
        BeginRegion = 0,

        /// <summary>What the last one has brought.</summary>
        ResultRegion = 1,
    }

    private static int Level => EntityWorld.Instance.EntSelf?.Lv ?? 0;

    public void SwitchMode(Mode mode)
    {
        ShowPart("BeginRegion", mode == Mode.BeginRegion);
        ShowPart("ResultRegion", mode != Mode.BeginRegion);
    }

    public void ShowResultPanel() => SwitchMode(Mode.ResultRegion);

    public void RefreshUI()
    {
        SwitchMode(Mode.BeginRegion);
        OffHookManager.Instance.SendPanelReq();
        if (OffHookManager.Instance.Info is not { } info)
        {
            return;
        }
        ShowTimeLeft(info.hasTime);
        SetText("TextOffTimeValue", TimeConverter.GetTime(info.offTime, TimeFormat.DHHMM_Chinese));
        SetText("TextGetExpValue", Words.Of(ExperienceText, AttrUtility.GetExpValueStr(info.addExp)));
        SetText("TextLvUpValue1", Words.Of(LevelText, info.roleLv));
        SetText("TextLvUpValue2", Words.Of(LevelText, Level));
    }

    public void RefreshBeginUI(OffLineMsgRes down)
    {
        ShowTimeLeft(down.hasTime);
        SetText("TextNeedExpValue", Words.Of(ExperienceText, AttrUtility.GetExpValueStr(down.needExp)));
        SetText("TextHourExpValue", Words.Of(ExperienceText, AttrUtility.GetExpValueStr(down.hourExp)));
        SetText("TextPowerExpValue", Words.Of(ExperienceText, AttrUtility.GetExpValueStr(down.hourExp + (down.hourExp * 2 / 10))));
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnEnsure", OnClickMaskAction);
        On("BtnShopBuy", () =>
        {
            Close(); // the store would open behind it
            XMarketManager.Instance.OpenShop(1);
        });
        ShowPart("BtnShopBuy", SystemConfig.IsOpenPay);
        if (DataReader<LiXianJieMianPeiZhi>.DataList is [var first, .. var others])
        {
            SetText("TextBeginTitle", Words.Of(first.panelname));
            SetText("TextBeginEexplainInfo", Words.Of(first.describeId));
            infoData.AddRange(new[] { first.describeId2, first.describeId3, first.describeId4, first.describeId5, first.describeId6 }.Select(static id => Words.Of(id)));
            others.ForEach(row => SetText("TextResultEexplainInfo", Words.Of(row.describeId)));
        }
    }

    protected override void AddListeners() => ListenWhileShown(EventNames.OnGetRoleAttrChangedNty, OffHookManager.Instance.SendPanelReq);

    protected override void UpdateDataUI()
    {
        RefreshUI();
        if (UIBaseHelp.GetCustomData("OffHookUI") is nameof(ShowResultPanel))
        {
            ShowResultPanel();
        }
        TimerHeap.DelTimer(t);
        if (infoData.Count > 0)
        {
            t = TimerHeap.AddTimer(0, TipTime, ShowNextTip);
        }
    }

    protected override void OnDisable()
    {
        TimerHeap.DelTimer(t);
        base.OnDisable();
    }

    private void ShowNextTip()
    {
        SetText("EffectContent", infoData[tip]);
        tip = (tip + 1) % infoData.Count;
    }

    private void ShowTimeLeft(int seconds)
    {
        var left = TimeConverter.GetTime(seconds, TimeFormat.DHHMM_Chinese);
        SetText("TextOffTime", Words.Of(LeftText, left));
        SetText("TextLeftTimeValue", left);
        SetText("TextLvValue", Words.Of(LevelText, Level));
    }
}
