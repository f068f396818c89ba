/*
 * Opens the notices about a closing server, a lost connection and a running reconnection with
 * fixed values, so that no connection has to fail; the first two get null for their callbacks.
 */
using Game;
using Action = System.Action;

namespace ViewGallery;

internal sealed class NetworkSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["CloseServerTips"] = static () => CloseServerUI.Open().SetTime(299, null),
        ["NetworkDialogUI"] = static () => NetworkDialogUIViewModel.Instance.ShowAsOKCancel("", "网络连接已断开，是否重新连接？", null, null),
        ["WaitingConnect"] = static () => ((WaitingConnectUI)UIManagerControl.Instance.OpenUI("WaitingConnect")).SetLineName(2),
    };
}
