/*
 * Shows the icon, description and unlocking condition that SystemOpenProgressManager chooses.
 * Being enabled asks the manager for a Refresh, and the manager writes back through Instance and
 * the setters here. InitUI has to have run by then, or the manager finds no view and draws
 * nothing.
 */
namespace Game;

/// <summary>The next feature, in a corner of the town. A press tells more of it.</summary>
public class SystemOpenProgressUIView : BaseUIBehaviour
{
    private const int LevelText = 530535;

    private Image m_spSystemIcon = null!;
    private Image m_spSystemIconName = null!;

    /// <summary>The one that is there now.</summary>
    public static SystemOpenProgressUIView? Instance { get => field ? field : null; private set; }

    /// <param name="iconId2">its name as a picture; below 1 for none</param>
    public void SetSystemIcon(int iconId, int iconId2)
    {
        ResourceManager.SetSprite(m_spSystemIcon, GameDataUtils.GetIcon(iconId));
        // Hidden when there is no picture, or the name of the feature shown before would stay
        // beside the new icon.
        m_spSystemIconName.SceneObject.SetActive(iconId2 > 0);
        if (iconId2 > 0)
        {
            ResourceManager.SetSprite(m_spSystemIconName, GameDataUtils.GetIcon(iconId2));
        }
    }

    public void SetSystemDesc(string desc) => FindComponent<Text>("SystemDesc").Content = desc;

    public void SetSystemLevel(int level) => FindComponent<Text>("SystemLevel").Content = Words.Of(LevelText, level);

    /// <summary>
    /// Writes to the same label as SetSystemLevel, so whichever is called last is what the player
    /// reads.
    /// </summary>
    public void SetSystemTask(string task) => FindComponent<Text>("SystemLevel").Content = task;

    protected override void InitUI()
    {
        Instance = this;
        m_spSystemIcon = FindComponent<Image>("SystemIcon");
        m_spSystemIconName = FindComponent<Image>("SystemIconName");
        FindComponent<ButtonCustom>("SystemOpenProgressUIBG").onClickCustom = static _ => SystemOpenProgressManager.Instance.OpenSystemOpenDescUI();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SystemOpenProgressManager.Instance.Refresh();
    }
}
