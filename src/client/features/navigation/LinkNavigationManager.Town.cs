namespace Game;

/// <summary>What the town's interface opens.</summary>
public static partial class LinkNavigationManager
{
    public static void OpenTeamBasicUI() => OpenInFrontOfTown("TeamBasicUI");

    /// <summary>Above everything: the team waits for an answer.</summary>
    public static TeamStartFightReplyUI? OpenTeamStartFightReplyUI() => OpenInFront(0, "TeamStartFightReplyUI", UINodesManager.TopUIRoot, false, UIType.NonPush)
        ? TeamStartFightReplyUI.Instance
        : null;

    public static void OpenUpdateGiftUI() => Open(0, "UpdateGiftUI", UINodesManager.TopUIRoot, false, UIType.NonPush);

    /// <summary>Above the town and what lies over it, until the player closes it.</summary>
    public static UIBase? OpenInFrontOfTown(string view) => OpenInFront(0, view, UINodesManager.MiddleUIRoot, false, UIType.NonPush)
        ? UIManagerControl.Instance.GetUIIfExist(view)
        : null;
}
