using GameData;

namespace Game;

/// <summary>Packages that can still be downloaded, and the gifts for it.</summary>
public class DownloadNotice : BaseUIBehaviour
{
    private const int DownloadFX = 1210;
    private const float BannerTime = 2;
    private const int FramesBetweenChecks = 10;

    private static readonly Vector2 BannerPlace = new(-372, 200);

    private SceneObject BtnUpdate;
    private Routine? slide;
    private Action? arrive;
    private int update_fxId;
    private int frame;

    public void UpdateUpdateButtonState()
    {
        var isShown = GameManager.Instance.CurrentUpdateManager?.IsExtendDownloaded() == false;
        BtnUpdate.SetActive(isShown);
        if (!isShown || update_fxId == 0)
        {
            Attention.Draw(ref update_fxId, isShown, BtnUpdate.Transform, DownloadFX);
        }
    }

    public void DeleteUpdateSpine() => Attention.End(ref update_fxId);

    /// <summary>A banner that slides in from the right, or out again.</summary>
    public void RefreshUpdateTips(bool visable, string content)
    {
        var banner = FindComponent<RectTransform>("BtnGotoUpdate");
        banner.GetComponent<ButtonCustom>()!.Interactable = visable;
        if (visable)
        {
            SetUITextContentIfExist(banner.Find("Text")?.GetComponent<Text>(), content);
            banner.SceneObject.SetActive(true);
        }
        var target = visable ? BannerPlace : BannerPlace with { X = 0 };
        arrive = () =>
        {
            banner.AnchoredPosition = target;
            banner.SceneObject.SetActive(visable);
        };
        StopRoutine(slide);
        if (SceneObject.ActiveInHierarchy && banner.SceneObject.ActiveSelf)
        {
            slide = StartRoutine(Auto.MoveToAnchoredPosition(banner, target, BannerTime, visable ? EaseType.BackOut : EaseType.BackIn, arrive));
            return;
        }
        arrive();
    }

    /// <summary>Nothing slides on in a hidden view.</summary>
    public void Hide()
    {
        arrive?.Invoke();
        DeleteUpdateSpine();
    }

    /// <param name="id">of the gift</param>
    public void OnPackageDownloadFinish(int id)
    {
        if (GameTables.Instance.Row<GengXinYouLi>(id) is { } row)
        {
            RefreshUpdateTips(true, Words.Of(513159, Utils.SwitchChineseNumber(row.FinishPar)));
        }
    }

    public void OnGetAllUpdateReward() => RefreshUpdateTips(false, "");

    public void OnUpdateAwardPush()
    {
        if (OperateActivityManager.Instance.LocalUpdateGiftInfos is { Count: > 0 })
        {
            RefreshUpdateTips(OperateActivityManager.Instance.IsNeedUpdatePack, Words.Of(513158));
        }
    }

    protected override void InitUI()
    {
        BtnUpdate = FindTransform("BtnUpdate").SceneObject;
        On("BtnUpdate", () => DialogUpdateUIViewModel.Instance.ShowAsOKCancel());
        On("BtnGotoUpdate", LinkNavigationManager.OpenUpdateGiftUI);
    }

    protected override void AddListeners()
    {
        Listen<int>(EventNames.UpdateDownloadFinish, OnPackageDownloadFinish);
        Listen(EventNames.UpdateAwardPush, OnUpdateAwardPush);
        Listen(EventNames.GetAllUpdateReward, OnGetAllUpdateReward);
    }

    protected override void Start() => UpdateUpdateButtonState();

    protected override void Update()
    {
        if (++frame % FramesBetweenChecks == 0 && BtnUpdate.ActiveSelf)
        {
            UpdateUpdateButtonState();
        }
    }
}
