namespace Game;

// What one can do with somebody who has spoken.
public partial class ChatManager
{
    /// <summary>A menu beside his head or his name.</summary>
    public void OnClickRole(long uuid, string name, Transform root) => PopButtonTabsManager.Open(root, PopButtonTabsManager.GetMenu(uuid, name));
}
