using GameData;

namespace Game;

/// <summary>One way to become stronger: how far the role has come on it, and how it goes on.</summary>
public class StrongerUiItem : BaseUIBehaviour
{
    private const float Weak = 0.31f;
    private const float Fair = 0.71f;

    private int systemID;

    public void UpdateItem(StrongerInfoData info)
    {
        systemID = info.SystemID;
        if (GameTables.Instance.Row<BianQiangJieMianPeiZhi>((int)info.Type) is not { } row)
        {
            return;
        }
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(row.icon));
        SetText("Name", Words.Of(row.name2));
        SetText("NameDesc", $"{Words.Of(row.name)}：{StrongerManager.Instance.GetStandardFightingByStrongerType(info.Type)}");
        SetText("TextNum", $"{info.Fighting}");
        SetText("TextDesc", StrongerManager.Instance.GetProgressDescByStrongerType(info.Type));
        var bar = FindComponent<Image>("ImageProgress");
        bar.FillAmount = Math.Min(1, info.Percent);
        ResourceManager.SetIconSprite(bar, info.Percent < Weak ? "x_schedule02" : info.Percent < Fair ? "x_schedule01" : "x_schedule03");
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("Button", OnClickGoTo);
    }

    private void OnClickGoTo()
    {
        LinkNavigationManager.SystemLink(systemID, true, null);
        UIManagerControl.Instance.HideUI("StrongerUI");
    }
}
