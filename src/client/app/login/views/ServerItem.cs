namespace Game;

/// <summary>A tab of the server list that looks chosen until another one is.</summary>
public abstract class ServerTab : BaseEventListener
{
    private const string btn1 = "fenleianniu_1";
    private const string btn2 = "fenleianniu_2";

    private static readonly Color SelectedColor = new(1, 0.98f, 0.9f);
    private static readonly Color NormalColor = new(1, 0.84f, 0.55f);

    /// <summary>Set in the template.</summary>
    public Image bg;
    public Text content;

    private bool isClick;

    public void SetSelect(bool isSelect)
    {
        content.Color = isSelect ? SelectedColor : NormalColor;
        ResourceManager.SetCodeSprite(bg, isSelect ? btn1 : btn2);
    }

    /// <summary>Fills the list of servers.</summary>
    protected abstract void ShowServers(ServerPanel panel);

    protected override void Start() => GetComponent<ButtonCustom>()!.onClickCustom += _ => OnClick();

    protected override void AddListeners() => Listen(EventNames.SERVER_SELECT, OnSelect);

    private void OnClick()
    {
        if (UIManagerControl.Instance.GetUIIfExist("ServerUI") is not ServerPanel panel)
        {
            return;
        }
        ShowServers(panel);
        isClick = true;
        EventDispatcher.Broadcast(EventNames.SERVER_SELECT);
    }

    private void OnSelect()
    {
        SetSelect(isClick);
        isClick = false;
    }
}

/// <summary>The tab of ten servers.</summary>
public class ServerItem : ServerTab
{
    private int index;

    public void UpdateText(int part)
    {
        index = part;
        content.Content = ServerPanel.Instance!.GerPageStringByIndex(part);
    }

    protected override void ShowServers(ServerPanel panel) => panel.UpdateServerList(panel.GetDataByPageIndex(index));
}

/// <summary>The tab of the servers that were played last.</summary>
public class OwerItem : ServerTab
{
    protected override void ShowServers(ServerPanel panel) => panel.UpdateOwerList();
}
