/*
 * Opens the offline rewards view from two made-up messages, one heard before it opens and one
 * after.
 */
using Game;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class OfflineSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["OffHookUI"] = static () => Open(false),
        ["OffHookUI.Result"] = static () => Open(true),
    };

    private static void Open(bool isBack)
    {
        News.Hear(new OffLineLoginPush { offTime = 34200, hasTime = 14400, addExp = 4560, roleLv = 24 });
        if (isBack)
        {
            // Left under the view's name before OpenUI, so that the view can find it while opening
            // and show the result.
            UIBaseHelp.AddCustomData("OffHookUI", "ShowResultPanel");
        }
        UIManagerControl.Instance.OpenUI("OffHookUI", UINodesManager.TopUIRoot);
        News.Hear(new OffLineMsgRes { hasTime = 14400, needExp = 18340, hourExp = 530 });
    }
}
