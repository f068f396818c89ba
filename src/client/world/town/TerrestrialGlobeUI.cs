namespace Game;

/// <summary>The world as a ball, which the player turns by dragging.</summary>
public class TerrestrialGlobeUI : UIBase<TerrestrialGlobeUI>
{
    protected override void InitUI()
    {
        base.InitUI();
        RTManager.Instance.SetModelRawImage1(FindComponent<RawImage>("RawImageModel"), false);
        EventTriggerListener.Get(FindTransform("ImageTouchPlace")!.SceneObject).onDrag += RTManager.Instance.OnDragImageTouchPlace1;
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.Show(true);
        CurrenciesUIViewModel.Instance.SetSubUI(true, ResourceManagerBase.GetNullSprite(), "BACK", () => UIStackManager.Instance.PopUIPrevious(uiType));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        EventDispatcher.Broadcast(RTManager.EventNames.ENABLE_PROJECTION_TYPE, true, RTManager.RtType.ActorModel1);
        ModelDisplayManager.Instance.ShowTerrestrialGlobe(true);
        RTManager.Instance.SetRotate(true, true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        EventDispatcher.Broadcast(RTManager.EventNames.ENABLE_PROJECTION_TYPE, false, RTManager.RtType.ActorModel1);
        CurrenciesUIViewModel.Show(false);
    }
}
