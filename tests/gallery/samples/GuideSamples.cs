using Game;
using GameData;
using Action = System.Action;

namespace ViewGallery;

internal sealed class GuideSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["GuideUI"] = static () =>
        {
            UIManagerControl.Instance.OpenUI("GuideUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
            var view = GuideUIView.Instance!;
            view.LockScreen(true, GuideManager.StepSuccessMode.ClickAll, 0);
            view.Say(DataReader<GuideStep>.DataList[0]);
        },
        ["AnimeUI"] = static () =>
        {
            var story = (AnimeUI)UIManagerControl.Instance.OpenUI("AnimeUI")!;
            story.AddCallBack(AnimeUI.TalkType.NpcTalk, static () => { });
        },
    };
}
