using Package;

namespace Game;

/// <summary>Bonds that have grown, one after another.</summary>
public class YokeLevelupUI : UIBase<YokeLevelupUI>
{
    private const int FormedFX = 5001;
    private const int GrownFX = 5002;
    private const int FXDepth = 16003;

    private readonly Queue<YokeInfo> mYokeInfoList = new();

    public static void Open(List<YokeInfo> yokeinfo)
    {
        if (OpenView() is { } view)
        {
            yokeinfo.ForEach(view.mYokeInfoList.Enqueue);
            view.ShowYokeInfoItem();
        }
    }

    /// <summary>Also for a press beside the card.</summary>
    protected override void OnClickMaskAction()
    {
        if (mYokeInfoList.Count > 0)
        {
            ShowYokeInfoItem();
        }
        else
        {
            base.OnClickMaskAction();
        }
    }

    protected override void OnDisable()
    {
        mYokeInfoList.Clear();
        UIQueueManager.Instance.Islocked = false;
        base.OnDisable();
    }

    private void ShowYokeInfoItem()
    {
        var yoke = mYokeInfoList.Dequeue();
        FindComponent<YokeInfoItem>("YokeInfoItem").SetYokeInfoItem(yoke, null);
        FXSpineManager.Instance.PlaySpine(yoke.lv == 1 ? FormedFX : GrownFX, FindTransform("YokeLevelupUIFX"), prefabName, FXDepth);
    }
}
