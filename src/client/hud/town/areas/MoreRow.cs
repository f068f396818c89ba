namespace Game;

/// <summary>The buttons for letters, friends and settings, below the map. They slide out at the right.</summary>
public class MoreRow
{
    private readonly Slides slides;
    private readonly Action arrived;
    private readonly SceneObject btnSwitch;
    private readonly RectTransform mMorePanel;
    private readonly Transform mSwitchMoreArrow;
    private readonly SceneObject mMorePoint;

    /// <summary>The next press of its switch opens it.</summary>
    private bool mIsShowMore;

    /// <param name="arrived">called when a switch has ended</param>
    public MoreRow(BaseUIBehaviour view, Slides slides, Action arrived)
    {
        (this.slides, this.arrived) = (slides, arrived);
        mMorePanel = view.FindComponent<RectTransform>("More");
        Buttons = view.FindTransform("MoreButtons");
        mSwitchMoreArrow = view.FindTransform("arrow");
        mMorePoint = view.FindTransform("MorePoint").SceneObject;
        btnSwitch = view.FindTransform("btnSwitch").SceneObject;
        btnSwitch.GetComponent<ButtonCustom>()!.onClickCustom = _ => SwitchRightMoreButton();
    }

    public Transform Buttons { get; }

    /// <summary>Where its switch sends it next.</summary>
    public float NextX => mIsShowMore ? TownUI.RightMoreButtonXOpen : TownUI.RightMoreButtonXClose;

    public void SwitchRightMoreButton()
    {
        var x = NextX;
        mSwitchMoreArrow.LocalScale = new Vector3(mIsShowMore ? -1 : 1, 1, 1);
        mMorePoint.SetActive(false);
        mIsShowMore = !mIsShowMore;
        mMorePanel.SceneObject.SetActive(true);
        slides.Slide(mMorePanel, x, arrived);
    }

    public void Close()
    {
        slides.Stop(mMorePanel);
        mMorePanel.AnchoredPosition = mMorePanel.AnchoredPosition with { X = TownUI.RightMoreButtonXClose };
        mSwitchMoreArrow.LocalScale = Vector3.One;
        mIsShowMore = true;
    }

    /// <summary>A row without buttons has none.</summary>
    public void ShowSwitch()
    {
        var hasMore = Buttons.Any(static button => button.SceneObject.ActiveSelf);
        mMorePanel.SceneObject.SetActive(hasMore && !mIsShowMore);
        btnSwitch.SetActive(hasMore);
    }

    /// <param name="hasDot">on one of its buttons</param>
    public void ShowDot(bool hasDot) => mMorePoint.SetActive(mIsShowMore && hasDot);
}
