using Names = Game.ChangeCareerSuccessUIViewModel.Names;

namespace Game;

/// <summary>The role has become somebody else: who, and what has changed by it.</summary>
public class ChangeCareerSuccessUIView : UIBase<ChangeCareerSuccessUIView>
{
    private const int BurstFX = 2101;
    private const int Depth = 14002;

    protected override void DataBinding()
    {
        BindList("attrs", "LevelUpUnit", Names.Attr_UpgradeUnits);
        BindSprite("CareerName", Names.Attr_CareerName);
        BindClick("BtnConfirm", Names.Event_OnBtnComfirmClick);
    }

    protected override void AddListeners() => Listen(EventNames.RollingNext, () => GetComponent<ChangeCareerSuccessUIViewModel>()!.RollingNext());

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
        FXSpineManager.Instance.PlaySpine(BurstFX, FindTransform("CareerName"), "ChangeCareerSuccessUI", Depth);
    }

    protected override void OnClickMaskAction() => GetComponent<ChangeCareerSuccessUIViewModel>()!.OnBtnComfirmClick();
}
