using Game;
using Action = System.Action;

namespace ViewGallery;

internal sealed class CommonSamples : ISamples
{
    private const string Title = "强 化";
    private const string Question = "本次强化需要消耗<color=#e9c46f>强化石×20</color>，当前拥有<color=#d64a3a>12</color>个，是否前往购买并继续强化？";

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["DialogBoxUI"] = static () => DialogBoxUIViewModel.Instance.ShowAsOKCancel(Title, Question, null, null),
        ["DialogConsumeBoxUI"] = static () => DialogConsumeBoxUI.OpenDialogConsumeUI(50, 401001, 3, null),
        ["DialogExitUI"] = static () => DialogExitUIViewModel.Instance.ShowAsOKCancel("", "少侠，确定要离开江湖吗？", null, null),
        ["GlobalBattleDialogUI"] = static () => GlobalBattleDialogUIViewModel.Instance.ShowAsOKCancel("退出副本", "现在离开将失去本次奖励，是否离开？", null, null),
        ["MultiCheckUI"] = static () => MultiCheckUIViewModel.Instance.ShowAsConfirm("批量分解", Checks("白色装备", "绿色装备", "蓝色装备", "紫色装备"), null, contentTip: "选择要分解的品质"),
        ["NewContinueUI"] = static () => NewContinueUI.OpenAsNormal("资源更新", "发现新的资源包（128.5MB），建议在无线网络下下载。", null, null),
        ["PopButtonTabs"] = static () => PopButtonTabsView.Instance.ShowPopButtonTabs(Buttons("装备", "宝石", "附魔", "洗练")),
        ["PopButtonsAdjustUI"] = static () =>
        {
            PopButtonsAdjustUIViewModel.Open(UINodesManager.MiddleUIRoot);
            PopButtonsAdjustUIViewModel.Instance.SetButtonInfos(Buttons("查看信息", "加为好友", "邀请入队", "私聊"));
        },
        ["PopPrvateButtonsUI"] = static () =>
        {
            PopButtonsUIViewModel.Open(UINodesManager.MiddleUIRoot);
            PopButtonsUIViewModel.Instance.SetButtonInfos(Buttons("查看信息", "加为好友", "邀请入队", "私聊", "加入黑名单"));
        },
        ["ServerTipDialogUI"] = static () => ServerTipDialogUIViewModel.Instance.ShowAsConfirm("", "您的账号在另一台设备上登录。", null),
        ["TimeCountBackUI"] = static () => ((TimeCountBackUI)UIManagerControl.Instance.OpenUI("TimeCountBackUI")).StartTimeCountBack(5),
        ["TipsUI"] = static () => TipsUI.Instance.ShowTip("暴击", "攻击时有几率造成一倍半的伤害，暴击越高，几率越大。", Vector3.Zero),
        ["ToastUI"] = static () =>
        {
            UIManagerControl.Instance.ShowToastText("强化成功，战斗力提升120", 9, 1);
            UIManagerControl.Instance.ShowToastText("背包已满，请先整理背包", 9, 1);
        },
    };

    private static List<ButtonInfoData> Buttons(params string[] names) => [.. names.Select(static name => new ButtonInfoData { buttonName = name })];

    private static List<MultiCheckUIViewModel.ItemData> Checks(params string[] names) =>
        [.. names.Select(static (name, i) => new MultiCheckUIViewModel.ItemData { id = i, name = name, isOn = i < 2 })];
}
