namespace Game;

/// <summary>What was in a box. It opens before it shows.</summary>
public class BountyDialogBoxRewardUI : UIBase<BountyDialogBoxRewardUI>
{
    private const int OpeningFX = 801;
    private const int LightFX = 802;
    private const int Depth = 3001;

    // Milliseconds.
    private const uint LongestOpening = 3000;
    private const uint TimeOfLight = 300;

    private const float Darkness = 0.75f;

    private CanvasGroup group;
    private uint timer;

    public void InitUI(int titleId, XDict<int, long> itemIdNum)
    {
        Lock(true);
        var items = FindTransform("Items");
        for (var i = items.ChildCount - 1; i >= 0; i--)
        {
            Destroy(items.GetChild(i).SceneObject);
        }
        for (var i = 0; i < itemIdNum.Count; i++)
        {
            ItemShow.ShowItem(items, itemIdNum.Keys[i], itemIdNum.Values[i]);
        }
        PlayThen(OpeningFX, Transform, Depth, LongestOpening, () =>
        {
            FXSpineManager.Instance.PlaySpine(LightFX, UINodesManager.MiddleUIRoot, "", Depth + 1);
            timer = TimerHeap.AddTimer(TimeOfLight, 0, () => Lock(false));
        });
    }

    protected override void Preprocessing()
    {
        base.Preprocessing();
        (isMask, alpha, isClick) = (true, Darkness, false);
    }

    protected override void InitUI()
    {
        base.InitUI();
        group = XUtility.AddMissingComponent<CanvasGroup>(FindTransform("Panel").SceneObject);
        On("Confirm", Close);
    }

    protected override void AddListeners() => Listen(EventNames.OnGetReceiveAwardRes, Close);

    protected override void OnDisable()
    {
        TimerHeap.DelTimer(timer);
        base.OnDisable();
    }

    private void Lock(bool isLocked)
    {
        group.Alpha = isLocked ? 0 : 1;
        group.BlocksRaycasts = !isLocked;
        SetMask(Darkness, true, !isLocked);
    }
}
