namespace Game;

/// <summary>A town in the map's list.</summary>
public class RadarTransferItem : BaseUIBehaviour
{
    private Image m_spBackground;
    private Text m_lblName;

    /// <summary>Its scene.</summary>
    public int mTransferID { get; set; }

    public void SetName(string name) => m_lblName.Content = name;

    public void SetIsSelected(bool isSelected)
    {
        ResourceManager.SetIconSprite(m_spBackground, isSelected ? "dt_button_1" : "dt_button");
        m_lblName.FontSize = isSelected ? 26 : 24;
        m_lblName.Color = isSelected ? Color.White : new Color(244 / 255f, 231 / 255f, 205 / 255f);
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_spBackground = FindComponent<Image>("Background");
        m_lblName = FindComponent<Text>("Name");
        GetComponent<ButtonCustom>()!.onClickCustom = OnButtonClick;
    }

    private void OnButtonClick(SceneObject go) => SetIsSelected(RadarMapUIView.Instance!.OnTeleportClick(mTransferID, this));
}
