using GameData;

namespace Game;

// What the player picks up while the fight runs: it flies into the bag, and a press on that shows all of it.
public partial class BattleUI
{
    private const int BackpackFx = 3305;
    private const int BackpackFxDepth = 14999;
    private const uint LongestBackpackFx = 1000;
    private const float BackpackFlight = 0.5f;

    // Words.
    private const int BackpackTitle = 511612;
    private const int PreviewTitle = 50707;
    private const int PreviewTip = 50708;

    /// <summary>The bag's button, seen from where a thing appears.</summary>
    private static readonly Vector3 BattleBackpackItemTweenDstPos = new(-115, 0, 0);

    private SceneObject BtnBackpack;
    private SceneObject BtnBackpackPreview;
    private SceneObject BattleBackpackItem;
    private BaseTweenPostion BattleBackpackItemTween;
    private int battleBackpackItemFxID;

    public void ShowBackpackBtn(bool isShow) => BtnBackpack.SetActive(isShow);

    public void ShowBackpackPreviewBtn(bool isShow) => BtnBackpackPreview.SetActive(isShow);

    /// <summary>Whoever hides it lets the next thing come at once.</summary>
    public void ShowBattleBackpackItem(bool isShow)
    {
        BattleBackpackItem.SetActive(isShow);
        if (!isShow)
        {
            ClearFx(ref battleBackpackItemFxID);
        }
    }

    /// <param name="callback">runs when it is in the bag; at once for an item that there isn't</param>
    public void PlayBattleBackpackItem(int itemID, long num, Action? callback)
    {
        if (!DataReader<Items>.Contains(itemID))
        {
            callback?.Invoke();
            return;
        }
        ShowBattleBackpackItem(true);
        ItemShow.SetItem(BattleBackpackItem, itemID, num == 0 ? ItemShow.NoCount : num);
        BattleBackpackItemTween.Reset(false, true);
        PlayBackpackFx(BattleBackpackItem.Transform, () => BattleBackpackItemTween.MoveTo(BattleBackpackItemTweenDstPos, BackpackFlight, () =>
        {
            BattleBackpackItem.SetActive(false);
            PlayBackpackFx(BtnBackpack.Transform, callback);
        }));
    }

    private void PlayBackpackFx(Transform host, Action? ended) =>
        battleBackpackItemFxID = FXSpineManager.Instance.PlaySpineThen(BackpackFx, host, "", BackpackFxDepth, LongestBackpackFx, ended);

    private void InitBackpack()
    {
        BtnBackpack = FindTransform("BtnBackpack").SceneObject;
        BtnBackpackPreview = FindTransform("BtnBackpackPreview").SceneObject;
        BattleBackpackItem = FindTransform("BattleBackpackItem").SceneObject;
        BattleBackpackItemTween = FindComponent<BaseTweenPostion>("BattleBackpackItem");
        BtnBackpack.GetComponent<ButtonCustom>()!.onClickCustom = static _ => OpenBackpack(BackpackTitle, false);
        BtnBackpackPreview.GetComponent<ButtonCustom>()!.onClickCustom = static _ => OpenBackpack(PreviewTitle, true);
    }

    /// <summary>The mode fills it.</summary>
    private static void OpenBackpack(int title, bool isPreview)
    {
        if (BattleBackpackUI.OpenView() is { } view)
        {
            view.SetTitleName(Words.Of(title));
            view.ShowTips(isPreview, Words.Of(PreviewTip));
            InstanceManager.CurrentInstance.UpdateRealTimeDrop(InstanceManager.RealTimeDropCache);
        }
    }
}
