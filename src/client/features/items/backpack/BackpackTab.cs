/*
 * Draws one tab button, lit or dim and with or without a red point, and passes clicks with its tab
 * number to the current BackpackViewModel. BackpackUI gives it the number and the name.
 */
namespace Game;

/// <summary>A button of the backpack that shows the things of one kind.</summary>
public class BackpackTab : Behaviour
{
    public const string BTN1_NAEME = "fenleianniu_1";
    public const string BTN2_NAEME = "fenleianniu_2";

    private static readonly Color HIGH_LIGHT = new(1, 0.98f, 0.902f, 1);
    private static readonly Color LOW_LIGHT = new(1, 0.843f, 0.549f, 1);

    public Image m_spIcon;
    public Text m_lblName;
    public SceneObject m_redPointObj;

    /// <summary>One of <see cref="GoodsTab"/>.</summary>
    [NotSaved] public int mGoodsTab;

    public bool ShowRedPoint
    {
        get;
        set
        {
            field = value;
            m_redPointObj.SetActive(value);
        }
    }

    public void SetName(string name) => m_lblName.Content = name;

    public void SetHighLight(bool isOn)
    {
        ResourceManager.SetIconSprite(m_spIcon, isOn ? BTN1_NAEME : BTN2_NAEME);
        m_lblName.Color = isOn ? HIGH_LIGHT : LOW_LIGHT;
    }

    /// <summary>
    /// The number is read at the click, so it may be set after Awake. While there is no view model
    /// the click is dropped.
    /// </summary>
    protected override void Awake() =>
        GetComponent<ButtonCustom>()!.onClickCustom = _ => BackpackViewModel.Instance?.OnClickGoodTab(mGoodsTab);
}
