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
            view.Say(DataReader<GuideStep>.DataList.First(static step => step.instructionId > 0));
        },
        ["GuideUI.Opened"] = static () =>
        {
            LinkNavigationManager.OpenTownUI();
            UIManagerControl.Instance.OpenUI("GuideUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
            GuideUIView.Instance!.SetSystemOpen(DataReader<SystemOpen>.Get(SystemID.Pet));
        },
        ["AnimeUI"] = static () =>
        {
            var story = (AnimeUI)UIManagerControl.Instance.OpenUI("AnimeUI")!;
            story.AddCallBack(AnimeUI.TalkType.NpcTalk, static () => { });
        },
    };
}
