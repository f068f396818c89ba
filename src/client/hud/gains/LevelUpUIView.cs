using Names = Game.LevelUpUIViewModel.Names;

namespace Game;

/// <summary>Congratulates on a new level: a picture of the role, and what it has gained, a row after the other.</summary>
public class LevelUpUIView : UIBase<LevelUpUIView>
{
    private const int BurstFX = 1001;
    private const int RaysFX = 1002;
    private const int Depth = 14002;
    private const uint LongestBurst = 1500;

    private int rays;

    protected override void DataBinding()
    {
        BindList("attrs", "LevelUpUnit", Names.Attr_UpgradeUnits);
        BindSprite("Name", Names.Attr_FunctionName);
        BindClick("BtnConfirm", Names.Event_OnBtnComfirmClick);
    }

    protected override void AddListeners() => Listen(EventNames.RollingNext, OnRollingNext);

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
        var title = FindTransform("Name");
        FXSpineManager.Instance.DeleteSpine(rays, false);
        PlayThen(BurstFX, title, Depth, LongestBurst, () => rays = FXSpineManager.Instance.PlaySpine(RaysFX, title, prefabName, Depth - 1));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        UIQueueManager.Instance.Islocked = false;
    }

    /// <summary>The first press brings all numbers to their end.</summary>
    protected override void OnClickMaskAction() => GetComponent<LevelUpUIViewModel>()!.OnBtnComfirmClick();

    private void OnRollingNext() => GetComponent<LevelUpUIViewModel>()!.RollingNext();
}
