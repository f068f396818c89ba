/*
 * Opens a text panel through UIManagerControl, then fills in title and description by text id and
 * sizes the container to the text.
 */
namespace Game;

/// <summary>Tells in a few lines how a feature works. Views open it by their question mark.</summary>
public class SpecialInstanceDescUI : UIBase<SpecialInstanceDescUI>
{
    private const float Margin = 10;

    private RectTransform m_Contair;
    private TextCustom m_lblDesc;

    public static void Open(Transform uiRoot, int titleID, int descID) =>
        (UIManagerControl.Instance.OpenUI("SpecialInstanceDescUI", uiRoot) as SpecialInstanceDescUI)?.SetTitleAndDesc(titleID, descID);

    public void SetTitleAndDesc(int titleID, int descID)
    {
        m_lblDesc.TextId = descID;
        // The text must be set before this, because the height is measured from it: 90 becomes 100
        // with the margin.
        m_Contair.SizeDelta = new Vector2(0, m_lblDesc.PreferredHeight + Margin);
        SetText("TitleName", Words.Of(titleID));
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_Contair = FindComponent<RectTransform>("Contair");
        m_lblDesc = FindComponent<TextCustom>("Desc");
    }
}
