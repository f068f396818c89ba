using System.Globalization;

namespace Game;

/// <summary>How long the player has been waiting for an opponent in the hall of fights.</summary>
public class MatchingTimeCalUI : UIBase<MatchingTimeCalUI>
{
    private const string DigitTemplate = "MatchingNum";
    private const string Digits = "peipeishuzi_";

    public ButtonCustom BtnCancel;

    /// <summary>The digits.</summary>
    public Transform TimeNum;

    private readonly List<SceneObject> numsObjs = [];
    private float timeCal;
    private int lastCalNum;
    private bool caling;

    /// <summary>Hears of the next cancelling only.</summary>
    public Action? actionCancel { get; set; }

    public void StartCal()
    {
        ResetTimeCal();
        caling = true;
    }

    public void ResetTimeCal() => (caling, timeCal, lastCalNum) = (false, 0, 0);

    public void Cancel()
    {
        var canceled = actionCancel;
        actionCancel = null;
        canceled?.Invoke();
        ResetTimeCal();
        Show(false);
    }

    protected override void InitUI()
    {
        base.InitUI();
        BtnCancel.onClickCustom = OnClickBtnCancel;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    protected override void Update()
    {
        base.Update();
        if (!caling)
        {
            return;
        }
        timeCal += FrameClock.DeltaTime;
        if (timeCal > lastCalNum)
        {
            lastCalNum++;
            SetTimeImages();
        }
    }

    private void OnClickBtnCancel(SceneObject sender)
    {
        Cancel();
        GangFightManager.Instance.CancelGangFighting();
        if (GangFightManager.Instance.gangFightBattleResult?.winnerId == EntityWorld.Instance.EntSelf?.ID)
        {
            GangFightManager.Instance.SendExitFromGangFightFieldReq();
        }
    }

    private void SetTimeImages()
    {
        numsObjs.ForEach(static digit => EngineObject.Destroy(digit));
        numsObjs.Clear();
        foreach (var digit in ((int)timeCal).ToString(CultureInfo.InvariantCulture))
        {
            if (ResourceManager.GetInstantiate2Prefab(DigitTemplate) is { } shown)
            {
                ResourceManager.SetIconSprite(shown.GetComponent<Image>()!, Digits + digit);
                ViewTools.SetParent(TimeNum, shown, true);
                numsObjs.Add(shown);
            }
        }
    }
}
