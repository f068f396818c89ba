/*
 * Shows one server as a row and, on a click, makes it the current server and closes the choice.
 * ServerPanel fills the row through UpdateUI, which needs the components that InitUI finds and
 * keeps the server for the click.
 */
using ServerInfo = Game.LoginManager.ServerInfo;

namespace Game;

/// <summary>A server to choose.</summary>
public class ServerListItem : BaseUIBehaviour
{
    private SceneObject isHasRole;
    private Image state;
    private Image flag;
    private Text serverName;
    private ServerInfo serData;

    public void UpdateUI(ServerInfo item)
    {
        // Null leaves the row with the server it had.
        if (item == null)
        {
            return;
        }
        serData = item;
        serverName.Content = item.serverName;
        ResourceManager.SetCodeSprite(state, ServerPanel.GerPageIconByState((int)item.status));
        ServerPanel.ShowFlag(flag, item.status);
        // A login on a server named in childServer counts too: a past login on 12 marks the row of
        // 10 if 10 has 12 among its children.
        isHasRole.SetActive(LoginManager.Instance.RecentLoginHistoryDatas.Exists(entry =>
            entry.serverID == item.serverId || item.childServer.Contains(entry.serverID)));
    }

    protected override void InitUI()
    {
        base.InitUI();
        isHasRole = FindTransform("IsHasRole").SceneObject;
        state = FindComponent<Image>("stateIcon");
        flag = FindComponent<Image>("stateFlag");
        serverName = FindComponent<Text>("ItemText");
        GetComponent<ButtonCustom>()!.onClickCustom += _ => OnClickServer();
    }

    private void OnClickServer()
    {
        if (serData == null)
        {
            return;
        }
        if (!string.IsNullOrEmpty(serData.desc))
        {
            Toast.Show(serData.desc);
        }
        LoginManager.Instance.SetCurrentServer(serData);
        LoginManager.Instance.CloseServerUI();
    }
}
