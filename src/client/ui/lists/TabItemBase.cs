namespace Game;

/// <summary>A tab that knows its place in the row. What is below "Cm" shows while it is chosen.</summary>
public class TabItemBase : BaseUIBehaviour
{
    protected int m_index_id;
    protected Text m_Name;
    protected Text m_NameCm;
    protected SceneObject? m_goCm;
    protected Action<int> m_action;

    public void SetName(int textId) => m_Name.Content = m_NameCm.Content = Words.Of(textId);

    /// <param name="action">told the index when the tab is pressed</param>
    public virtual void SetItem(int index, Action<int> action)
    {
        m_index_id = index;
        m_action = action;
    }

    /// <param name="index">of the chosen tab</param>
    public virtual void SetSelect(int index) => m_goCm?.SetActive(index == m_index_id);

    protected virtual void DoAction() => m_action?.Invoke(m_index_id);

    protected override void InitUI()
    {
        base.InitUI();
        m_Name = FindComponent<Text>("BtnName");
        m_NameCm = FindComponent<Text>("BtnName_cm");
        m_goCm = FindTransform("Cm")?.SceneObject;
    }

    protected override void AddListeners() => GetComponent<ButtonCustom>()!.Clicked += DoAction;

    protected override void RemoveListeners() => GetComponent<ButtonCustom>()!.Clicked -= DoAction;
}
