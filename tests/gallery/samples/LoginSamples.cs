/*
 * Opens the server list through the login manager, then has the panel update it, which needs
 * ServerPanel.Instance.
 */
using Game;
using Action = System.Action;

namespace ViewGallery;

internal sealed class LoginSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["ServerUI"] = static () =>
        {
            LoginManager.Instance.OpenServerUI();
            ServerPanel.Instance.UpdateList();
        },
    };
}
