namespace Game;

/// <summary>A window that lists rewards, in rows of whatever kind its caller names.</summary>
public class SweepRewardUI : UIBase<SweepRewardUI>
{
    private const int ButtonText = 330019;

    private ListPool m_LevelList;

    /// <param name="prefName">the template of a row</param>
    /// <param name="loadsuccess">fills each row as it comes</param>
    public static void OpenListRewardUI<T>(string title, int count, string prefName, Action<int, T> loadsuccess) where T : class
    {
        if (OpenView() is not { } view)
        {
            return;
        }
        var rows = view.m_LevelList;
        if (rows.temp_prefabname != prefName)
        {
            rows.Release();
            rows.SetItem(prefName);
        }
        rows.Create(count, index => loadsuccess(index, rows.GetItemComponent<T>(index)));
        view.FindComponent<Text>("TitleName").Content = title;
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_LevelList = FindComponent<ListPool>("GridList");
        m_LevelList.LoadNumberFrame = 1;
        FindComponent<Text>("BtnGetName").Content = Words.Of(ButtonText);
        FindComponent<ButtonCustom>("BtnGet").onClickCustom = _ => Close();
    }

    protected override void OnDisable()
    {
        m_LevelList.Clear();
        base.OnDisable();
    }
}
