using Engine;
using Game;
using GameData;
using Package;
using Action = System.Action;
using STEP = Package.UpdateAcInfo.AcStep.STEP;

namespace ViewGallery;

/// <summary>What the views show here. A view that shows nothing by itself has its line among the openers.</summary>
internal static class Samples
{
    private const string Title = "强 化";
    private const string Question = "本次强化需要消耗<color=#e9c46f>强化石×20</color>，当前拥有<color=#d64a3a>12</color>个，是否前往购买并继续强化？";

    /// <summary>Those that players meet before they have a role.</summary>
    public static readonly string[] AtLogin = ["AccountUI", "ServerUI", "AnnouncementUI", "NoticeUI", "PreloadingUI", "DialogUpdateUI", "UpdateGiftUI"];

    /// <summary>Roots, and views that the road itself passes.</summary>
    public static readonly HashSet<string> Elsewhere = ["UICanvasNoEvents", "UICanvasEvents", "RoleListUI"];

    /// <summary>Those that leave the screen black around them.</summary>
    public static readonly HashSet<string> Dark = ["FadeUI", "MultiCheckUI"];

    private static readonly Dictionary<string, Action> Openers = new()
    {
        ["CloseServerTips"] = static () => CloseServerUI.Open().SetTime(299, null),
        ["DialogBoxUI"] = static () => DialogBoxUIViewModel.Instance.ShowAsOKCancel(Title, Question, null, null),
        ["DialogConsumeBoxUI"] = static () => DialogConsumeBoxUI.OpenDialogConsumeUI(50, 401001, 3, null),
        ["DialogExitUI"] = static () => DialogExitUIViewModel.Instance.ShowAsOKCancel("", "少侠，确定要离开江湖吗？", null, null),
        ["DialogUpdateUI"] = static () =>
        {
            DialogUpdateUIViewModel.Instance.ShowAsOKCancel();
            DialogUpdateUIViewModel.Instance.Enabled = false; // it would see at once that there is nothing to download
        },
        ["GlobalBattleDialogUI"] = static () => GlobalBattleDialogUIViewModel.Instance.ShowAsOKCancel("退出副本", "现在离开将失去本次奖励，是否离开？", null, null),
        ["MultiCheckUI"] = static () => MultiCheckUIViewModel.Instance.ShowAsConfirm("批量分解", Checks("白色装备", "绿色装备", "蓝色装备", "紫色装备"), null, contentTip: "选择要分解的品质"),
        ["NetworkDialogUI"] = static () => NetworkDialogUIViewModel.Instance.ShowAsOKCancel("", "网络连接已断开，是否重新连接？", null, null),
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
        ["RewardUI"] = static () => RewardUI.OpenRewardUI([Reward(1, 2000), Reward(2, 50), Reward(401001, 1), Reward(701001, 1)], UINodesManager.TopUIRoot, ""),
        ["ServerUI"] = static () =>
        {
            LoginManager.Instance.OpenServerUI();
            ServerPanel.Instance.UpdateList();
        },
        ["ServerTipDialogUI"] = static () => ServerTipDialogUIViewModel.Instance.ShowAsConfirm("", "您的账号在另一台设备上登录。", null),
        ["TimeCountBackUI"] = static () => ((TimeCountBackUI)UIManagerControl.Instance.OpenUI("TimeCountBackUI")).StartTimeCountBack(5),
        ["TipsUI"] = static () => TipsUI.Instance.ShowTip("暴击", "攻击时有几率造成一倍半的伤害，暴击越高，几率越大。", Vector3.Zero),
        ["ToastUI"] = static () =>
        {
            UIManagerControl.Instance.ShowToastText("强化成功，战斗力提升120", 9, 1);
            UIManagerControl.Instance.ShowToastText("背包已满，请先整理背包", 9, 1);
        },
        ["UpdateGiftUI"] = static () =>
        {
            Game.Tests.Tables.Fill(Enumerable.Range(1, 4).Select(id => new ResourceSplit { ID = id, LvLimit = id * 10, SizeMbit = 30 * id }).ToArray());
            Game.Tests.Tables.Fill(Gift(11, 2), Gift(12, 3), Gift(13, 4));
            var push = new UpdateAwardPush();
            push.ac.AddRange([new() { acId = 11, status = STEP.Finish }, new() { acId = 12, status = STEP.Start }, new() { acId = 13, status = STEP.Ready }]);
            OperateActivityManager.Instance.OnUpdateAwardPush(push);
            UIManagerControl.Instance.OpenUI("UpdateGiftUI");
        },
        ["WaitingConnect"] = static () => ((WaitingConnectUI)UIManagerControl.Instance.OpenUI("WaitingConnect")).SetLineName(2),
    };

    public static void Open(string view)
    {
        if (Openers.TryGetValue(view, out var open))
        {
            open();
            return;
        }
        var row = DataReader<UINameTable>.DataList.Find(row => row.name == view);
        UIManagerControl.Instance.OpenUI(view, WidgetSystem.GetRoot(row.parent));
    }

    private static List<ButtonInfoData> Buttons(params string[] names) => [.. names.Select(static name => new ButtonInfoData { buttonName = name })];

    private static List<MultiCheckUIViewModel.ItemData> Checks(params string[] names) =>
        [.. names.Select(static (name, i) => new MultiCheckUIViewModel.ItemData { id = i, name = name, isOn = i < 2 })];

    private static DownLoadItemInfo Reward(int id, int count) => new() { itemID = id, itemNum = count };

    private static GengXinYouLi Gift(int id, int package) => new() { Id = id, FinishPar = package, ItemId = { 1, 2 }, ItemNum = { 1000, 20 } };
}
