using GameData;

namespace Game;

/// <summary>The tab of a contest.</summary>
public class AcOpenServerBtnItem : BaseUIBehaviour, IChoice
{
    private const string LockedColor = "#a5a2a0";
    private const string ChosenColor = "#fffbcc";
    private const string OtherColor = "#e6bca3";

    private KaiFuHuoDong? activityTypeCfgData;

    public bool Selected
    {
        get;
        set
        {
            field = value;
            SetBtnLightAndDim(value, Locked);
        }
    }

    public bool Locked
    {
        get;
        set
        {
            field = value;
            ShowPart("LockImg", value);
            SetBtnLightAndDim(Selected, value);
        }
    }

    public void UpdateUI(KaiFuHuoDong row)
    {
        activityTypeCfgData = row;
        Locked = !AcOpenServerManager.Instance.CheckActivityTypeUnLock(row.Type);
        ShowRedPointTip();
    }

    protected override void AddListeners() => Listen(EventNames.UpdateAcTypeCanGetRewardTip, ShowRedPointTip);

    private void ShowRedPointTip() => ShowPart("RedPoint", activityTypeCfgData is { } row && AcOpenServerManager.Instance.CheckCanShowAcTypeRedPoint(row.Type));

    private void SetBtnLightAndDim(bool selected, bool isLocked)
    {
        ResourceManager.SetIconSprite(FindComponent<Image>("TypeBg"), selected && !isLocked ? "tag_on" : "tag_off");
        if (activityTypeCfgData is { } row)
        {
            SetText("TypeName", $"<color={(isLocked ? LockedColor : selected ? ChosenColor : OtherColor)}>{Words.Of(row.name)}</color>");
        }
    }
}
